import type { ReactNode, RefObject } from 'react';
import { PurchasableItemType as Type } from '@/foundation/constants';
import type { PurchasableItemDto, UserInfoDto } from '@/foundation/records';
import { DialogType } from '@/shell/modals/modalTypes';
import type { FormValue } from '@/ui/kit/forms/Form';
import type { SingleFieldInputHandle } from '../form/SingleFieldInput';
import { canAfford, kindOf } from '../itemKinds';
import { AlipayPayeeInput, type AlipayPayeeInputHandle } from './AlipayPayeeInput';
import { FollowCard } from './FollowCard';
import { PhoneHeader } from './PhoneHeader';
import type { Payee } from './payee';
import { WechatHeader } from './WechatHeader';

/** The parts of the confirmation screen that depend on the item's kind. */
export type ConfirmViewModel = {
  /** Rendered above the order summary. */
  header?: ReactNode;
  /** Rendered under the summary: the follow card or the payee form of a red pocket. */
  wechatFollowView?: ReactNode;
  /** The dialog that the bar's help button opens. */
  rightNavButtonType?: string;
  /** Disables the submit button and replaces its label. */
  submitWarning?: string;
  /** May mark inputs as invalid. */
  validateParameters: () => boolean;
  /** The fields of the order besides the item's id. */
  submitParameters: () => object | undefined;
  disclaimer?: string;
};

type Source = {
  item: PurchasableItemDto;
  userInfo: Partial<UserInfoDto>;
  formValues?: FormValue;
  lastPayee?: Payee;
  /** The inputs hold their own text, so it survives when the view model is rebuilt. */
  phoneInput: RefObject<SingleFieldInputHandle | null>;
  payeeInput: RefObject<AlipayPayeeInputHandle | null>;
};

type Factory = (source: Source) => ConfirmViewModel;

const base: Factory = ({ item, userInfo }) => ({
  submitWarning: canAfford(userInfo.currentRedeemablePoint, item) ? undefined : '金币不足',
  validateParameters: () => true,
  submitParameters: () => undefined,
});

const WxRedPocketConfirmViewModel: Factory = source => {
  const { wechatUser, avatarUrl } = source.userInfo;
  const hasFollowedWechat = Boolean(wechatUser?.paymentOpenId);
  const model = base(source);
  return {
    ...model,
    header: <WechatHeader nick={wechatUser?.nick} avatarUrl={wechatUser?.avatarUrl || avatarUrl} />,
    wechatFollowView: hasFollowedWechat ? undefined : <FollowCard />,
    rightNavButtonType: DialogType.RedeemFlow,
    submitWarning: model.submitWarning ?? (hasFollowedWechat ? undefined : '请先关注公众号'),
  };
};

const AlipayRedPocketConfirmViewModel: Factory = source => {
  const { lastPayee, payeeInput } = source;
  const key = `alipayRedPocketInput_${lastPayee?.payeeRealName ?? ''}`;
  return {
    ...base(source),
    wechatFollowView: <AlipayPayeeInput key={key} ref={payeeInput} lastPayee={lastPayee} />,
    validateParameters: () => payeeInput.current?.validateParameters() ?? false,
    submitParameters: () => payeeInput.current?.submitParameters(),
  };
};

const PhoneTopUpConfirmViewModel: Factory = source => {
  const { userInfo, phoneInput } = source;
  return {
    ...base(source),
    header: <PhoneHeader phone={userInfo.phone?.toString()} inputRef={phoneInput} />,
    validateParameters: () => phoneInput.current?.validate() ?? false,
    submitParameters: () => ({ phone: phoneInput.current?.getCurrentValue() }),
  };
};

const QQCoinConfirmViewModel: Factory = source => {
  const account = source.formValues?.qqAccountNumber;
  return {
    ...base(source),
    validateParameters: () => Boolean(account),
    submitParameters: () => ({ account }),
    disclaimer: '注：请核对账号信号，虚拟道具一经兑换不可退换。',
  };
};

const PhysicalItemConfirmViewModel: Factory = source => ({
  ...base(source),
  submitParameters: () => {
    if (!source.formValues) return undefined;
    const { phone, name, address, remark } = source.formValues;
    return { phone, physicalProductOrderRequest: { name, address, remark } };
  },
  disclaimer: '注：为确保配送，请核对收货人信息',
});

const factories: Record<Type, Factory> = {
  [Type.WxRedPocket]: WxRedPocketConfirmViewModel,
  [Type.AlipayRedPocket]: AlipayRedPocketConfirmViewModel,
  [Type.PhoneTopUp]: PhoneTopUpConfirmViewModel,
  [Type.ChinaMobileDataUsagePackage]: PhoneTopUpConfirmViewModel,
  [Type.ChinaUnicomDataUsagePackage]: PhoneTopUpConfirmViewModel,
  [Type.ChinaTelecomDataUsagePackage]: PhoneTopUpConfirmViewModel,
  [Type.QQCoin]: QQCoinConfirmViewModel,
  [Type.Physical]: PhysicalItemConfirmViewModel,
  [Type.JDCard]: base,
  [Type.Ticket]: base,
  [Type.KogSkin]: base,
  [Type.YouKuMembershipCard]: base,
  [Type.IQiYiMembershipCard]: base,
  [Type.TencentVideoMembershipCard]: base,
};

export function createConfirmViewModel(source: Source): ConfirmViewModel | undefined {
  const kind = kindOf(source.item);
  return kind && factories[kind](source);
}
