/** Route parameters of the points mall's screens. */
import type { ReactNode } from 'react';
import type { PurchasableItemDto, PurchaseOrderDto } from '@/foundation/records';
import type { ApiFailure } from '@/service/httpAction';
import type { FormFieldSpec, FormValue } from '@/ui/kit/forms/Form';

export type MallFormField = FormFieldSpec & {
  /** Shown beside the value on the confirmation; the form itself shows the placeholder. */
  label: string;
  error: string;
  /** Absent for an optional field. */
  validation?: (text?: string) => boolean;
};

export type MallConfirmParams = {
  /** For red pockets this is the chosen pocket, never the group. */
  item: PurchasableItemDto;
  form?: readonly MallFormField[];
  formValues?: FormValue;
};

/** Configures the mall's form for one kind of item. */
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
