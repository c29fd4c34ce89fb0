import { isValidPhoneNumber, phoneDigits } from '@/foundation/helpers';
import { typedText } from '@/foundation/textWidth';
import type { FormEnhance, MallFormField } from '@/shell/navigation/mallParams';
import { BasicNonEmptyValidator } from '@/ui/kit/forms/Form';
import { MallFormHeader } from './MallFormHeader';

function createFormEnhance(form: readonly MallFormField[], formTitle: string): FormEnhance {
  return {
    form,
    formTitle,
    onValidateForm: (fields, value) =>
      fields
        ? fields.find(({ id, validation }) => validation && !validation(value[id]))?.error
        : 'ERROR',
    onSubmit: ({ item, value, form, jump }) => {
      const entries = Object.entries(value).map(([id, text = '']) => [
        id,
        id === 'phone' ? phoneDigits(text) : typedText(text).trim(),
      ]);
      const formValues = Object.fromEntries(entries);
      jump('Setting.PointsMall.MallConfirm', { item, form, formValues });
    },
    renderHeader: item => <MallFormHeader purchasableItem={item} />,
  };
}

export const PhysicalItemFormEnhance = createFormEnhance(
  [
    {
      id: 'name',
      label: '收货人姓名',
      placeholder: '收货人姓名(必填项)',
      error: '请填写您的姓名',
      validation: BasicNonEmptyValidator,
    },
    {
      id: 'phone',
      label: '收货人电话',
      placeholder: '收货人电话(必填项)',
      error: '电话号码格式不正确',
      validation: text => isValidPhoneNumber(phoneDigits(text)),
      keyboardType: 'phone-pad',
    },
    {
      id: 'address',
      label: '收货人地址',
      placeholder: '收货人地址(必填项)',
      error: '请填写您的收货地址',
      validation: BasicNonEmptyValidator,
      multiline: true,
    },
    { id: 'remark', label: '备注', placeholder: '备注', error: '', multiline: true },
  ],
  '填写物流信息',
);

const QQ_RULE = '限4 - 10位腾讯QQ号充值';

const isQQNumber = (text = '') => /^\s*\d{4,10}\s*$/.test(text) && Number(text) > 0;

export const QQCoinFormEnhance = createFormEnhance(
  [
    {
      id: 'qqAccountNumber',
      label: 'QQ号',
      placeholder: QQ_RULE,
      error: QQ_RULE,
      validation: isQQNumber,
      keyboardType: 'numeric',
    },
  ],
  '填写QQ号信息',
);
