import { heightScale, IsSmallPhone, widthScale } from '@/foundation/constants';

/** Convert widths and heights from design units (750 × 1334) to points. */
export const ws = (units: number) => units * widthScale;
export const hs = (units: number) => units * heightScale;

/** One value for small phones, one for all others. */
export const onPhone = <Value>(small: Value, usual: Value): Value => (IsSmallPhone ? small : usual);
