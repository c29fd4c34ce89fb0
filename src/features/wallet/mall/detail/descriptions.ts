import { PurchasableItemType as Type } from '@/foundation/constants';
import { buildSettings } from '@/platform/buildSettings';
import { kindOf, type MallItem } from '../itemKinds';

/** A line may end in a URL that a tap copies. */
export type Line = string | { text: string; address?: string };

export type Block = { heading?: string; lines: Line[]; isNumbered?: boolean };

const numbered = (heading: string, ...lines: Line[]): Block => ({
  heading,
  lines,
  isNumbered: true,
});
const plain = (heading: string | undefined, ...lines: Line[]): Block => ({ heading, lines });

/**
 * Returns the label followed by the setting's value, or an empty string if the setting is unset.
 */
const labelled = (label: string, value?: string) => (value ? `${label}${value}` : '');

export const limitText = (limit?: number) => String(limit ?? '－');

const NO_RETURN = '本商品不可转让、不可退换；如充值失败，金币将全额返还，可在【明细】中查看。';

export const redPocketHowTo = plain('如何兑换?', '支付宝: 首次兑换需要填写支付宝账号和姓名。');

export const redPocketQuestions = numbered(
  '常见问题',
  '红包会兑换到哪里？\n支付宝红包存入您的支付宝余额，微信红包存入您的微信零钱。',
  `兑换后多久能到账？\n通常在1至5个工作日内到账。超过5个工作日仍未到账，请联系官方客服QQ群${labelled('：', buildSettings.SUPPORT_QQ_GROUP)}。`,
  '为什么我的微信不能兑换？\n未完成实名认证的微信账号无法领取红包，详情可咨询微信客服。红包24小时内未领取将会失效，金币将退回您的账户。',
);

const ticket = [
  numbered(
    '商品简介',
    '点券可用于参加本应用内的所有竞赛。',
    '点券永久有效，不会过期。',
    '如兑换失败，金币将全额返还，可在【明细】中查看。',
    'Zembrix拥有对该商品的最终解释权。',
  ),
];

const jdCard = [
  plain(
    '兑换流程',
    '在确认页面点击［确认兑换］后，您将获得京东E卡密钥，请前往京东激活使用。密钥也可以在兑换记录的详情中再次查看。',
  ),
  numbered(
    '注：',
    '本卡为不记名京东E卡。',
    '本卡仅可购买京东自营商品。',
    '具体使用方法请咨询京东客服。',
    '兑换即表示您已了解本卡的使用方法。',
  ),
];

const phoneTopUp = [
  numbered(
    '商品简介',
    '受运营商限制，同一号码每天最多充值5次，每月最多充值20次。',
    '充值时请保持手机处于开机状态。',
    '智能网号码、集团号段、虚拟运营商号码、空号，以及停机、关机、欠费、无服务、被锁定、携号转网、家庭副号、未实名登记的号码无法充值。',
    '如充值失败，金币将全额返还，可在［明细］中查看。',
  ),
  plain(undefined, '话费即时到账；月初、月末运营商结算期间，到账可能会有延迟。'),
];

const delivery = numbered(
  '兑换注意事项',
  '请正确填写收货人姓名、电话和地址，因信息有误造成的损失由用户自行承担。',
  '商品将在兑换后7个工作日内发出，如遇节假日顺延。',
  '商品由默认快递配送，如需其它快递请联系客服；港澳台及海外地区不予配送。',
  'Zembrix运营团队在发货前会检查每一件商品，请您在签收时当面验货。',
  '商品不退不换，订单提交后不可修改，且不提供发票。',
);

const dataPackage = [
  numbered(
    '商品简介：',
    '流量在充值当月有效，未用完的部分不结转、不折算、不退还；同一号码每月最多充值同一流量包5次；仅限中国大陆地区使用。',
    '请保持手机畅通；停机、关机、欠费、空号、无服务、未实名登记或被列入黑名单的号码无法充值，奖品作废。',
    '月初、月末或运营商系统维护期间，充值可能延迟或失败，延迟通常为4至6个工作日。',
    NO_RETURN,
  ),
];

const qqCoin = (limit?: number) => [
  plain('注意事项：', `单日兑换Q币仅限${limitText(limit)}次`),
  numbered(
    '商品简介：',
    'Q币仅可充入4至10位数字的QQ号，不支持邮箱账号和手机账号；同一QQ号每天在腾讯全部虚拟产品上的充值总额不超过5000元。',
    {
      text: '到账延迟属于正常现象，到账情况可在腾讯充值中心的交易记录中查询。',
      address: buildSettings.QQ_COIN_RECORD_PAGE,
    },
    '请确保QQ号填写正确；仅支持中国大陆地区（不含港澳台）。',
    NO_RETURN,
  ),
];

type VideoService = { name: string; page?: string; phone?: string; steps: string; use: string };

const membership = ({ name, page, phone, steps, use }: VideoService) => [
  plain('激活流程', { text: '打开激活地址：', address: page }, steps),
  numbered(
    '注意事项：',
    `${use}激活前请先登录您自己的${name}账号，没有账号请先注册。`,
    `本商品的最终解释权归${name}所有，如有疑问请拨打${name}客服电话${labelled('：', phone)}。`,
    '本奖品不可找零，不得转让，不能兑换现金。',
  ),
];

const fixedBlocks: Partial<Record<Type, Block[]>> = {
  [Type.Ticket]: ticket,
  [Type.JDCard]: jdCard,
  [Type.PhoneTopUp]: phoneTopUp,
  [Type.ChinaMobileDataUsagePackage]: dataPackage,
  [Type.ChinaUnicomDataUsagePackage]: dataPackage,
  [Type.ChinaTelecomDataUsagePackage]: dataPackage,
  [Type.YouKuMembershipCard]: membership({
    name: '优酷',
    page: buildSettings.YOUKU_ACTIVATION_PAGE,
    phone: buildSettings.YOUKU_SERVICE_PHONE,
    steps: '登录账号→选择会员卡激活→输入激活码/兑换码→输入验证码，点击立即激活→激活成功！',
    use: '每个激活码仅可使用一次，请在购买当天使用，过期不予退款。',
  }),
  [Type.IQiYiMembershipCard]: membership({
    name: '爱奇艺',
    page: buildSettings.IQIYI_ACTIVATION_PAGE,
    phone: buildSettings.IQIYI_SERVICE_PHONE,
    steps: '登录账号→输入激活码/兑换码→输入验证码，点击立即激活→开启VIP会员之旅！',
    use: '同一账号的激活次数不限。',
  }),
  [Type.TencentVideoMembershipCard]: membership({
    name: '腾讯视频',
    page: buildSettings.TENCENT_VIDEO_ACTIVATION_PAGE,
    phone: buildSettings.TENCENT_VIDEO_SERVICE_PHONE,
    steps: '输入激活码/兑换码→输入验证码，点击立即激活→激活成功！',
    use: '每个激活码仅可使用一次。',
  }),
};

/** The description blocks of an item. Red pockets use `RedPocketDescription` instead. */
export function describe(item: MallItem, qqCoinLimit?: number): Block[] {
  const kind = kindOf(item);
  const own = item.description ? [plain('商品简介', item.description)] : [];
  if (kind === Type.KogSkin) return own;
  if (kind === Type.Physical) return [...own, delivery];
  if (kind === Type.QQCoin) return qqCoin(qqCoinLimit);
  return (kind && fixedBlocks[kind]) ?? [];
}
