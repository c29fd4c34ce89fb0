/** Lists, forms and messages for the screens. */
export { ButtonVCode } from './ButtonVCode';
export { CopyableText } from './CopyableText';
export { ErrorInfo } from './ErrorInfo';
export { FieldSecureText } from './FieldSecureText';
export { BasicNonEmptyValidator, FORM_LABEL_PADDING, FORM_ROW_HEIGHT, Form } from './Form';
export { LineChart } from './LineChart';
export { ListViewAddons } from './ListViewAddons';
export { ListViewWithAddons } from './ListViewWithAddons';
