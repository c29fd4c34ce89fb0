import { heightScale, IsSmallPhone, widthScale } from '@/foundation/constants';

/** Widths and heights of the design sheet (750 × 1334) as they are on this phone. */
export const ws = (units: number) => units * widthScale;
export const hs = (units: number) => units * heightScale;

/** One value for small phones, one for all others. */
export const onPhone = <Value>(small: Value, usual: Value): Value => (IsSmallPhone ? small : usual);
