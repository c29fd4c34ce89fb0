/** Lists, forms and messages for the screens. */

export { LineChart } from './charts/LineChart';
export { ErrorInfo } from './feedback/ErrorInfo';
export { ButtonVCode } from './forms/ButtonVCode';
export { FieldSecureText } from './forms/FieldSecureText';
export { BasicNonEmptyValidator, FORM_LABEL_PADDING, FORM_ROW_HEIGHT, Form } from './forms/Form';
export { ListViewAddons } from './list/ListViewAddons';
export { ListViewWithAddons } from './list/ListViewWithAddons';
export { CopyableText } from './text/CopyableText';
