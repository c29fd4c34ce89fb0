/** What the screens of the points mall hand to each other. */
import type { ReactNode } from 'react';
import type { PurchasableItemDto, PurchaseOrderDto } from '@/foundation/records';
import type { ApiFailure } from '@/service/httpAction';
import type { FormFieldSpec, FormValue } from '@/ui/kit/forms/Form';

export type MallFormField = FormFieldSpec & {
  /** Shown beside the value on the confirmation; the form itself shows the placeholder. */
  label: string;
  error: string;
  /** An optional field has none. */
  validation?: (text?: string) => boolean;
};

export type MallConfirmParams = {
  /** Of red pockets the chosen one, never their group. */
  item: PurchasableItemDto;
  form?: readonly MallFormField[];
  formValues?: FormValue;
};

/** Makes the mall's form the one that a kind of item needs. */
export type FormEnhance = {
  form: readonly MallFormField[];
  formTitle: string;
  /** Returns the message of the first invalid field. */
  onValidateForm: (
    form: readonly MallFormField[] | undefined,
    value: FormValue,
  ) => string | undefined;
  onSubmit: (submitted: {
    item: PurchasableItemDto;
    value: FormValue;
    form: readonly MallFormField[];
    jump: (route: 'Setting.PointsMall.MallConfirm', params: MallConfirmParams) => void;
  }) => void;
  renderHeader: (item: PurchasableItemDto) => ReactNode;
};

export type MallResultContext =
  | { success: true; successPayload?: PurchaseOrderDto }
  | { success: false; failurePayload?: ApiFailure };
