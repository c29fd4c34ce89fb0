import { IsAndroid } from '@/foundation/constants';
import { icons } from '@/ui/kit/registries/icons';
import {
  type Block,
  bold,
  hint,
  item,
  numbered,
  type Picture,
  paragraph,
  rule,
  type Section,
} from './blocks';

export const coin: Section[] = [
  {
    icon: icons['coin-gold'],
    title: '金币的作用',
    blocks: [
      {
        kind: 'illustrated',
        source: require('@/assets/redpocket.png'),
        isBadge: true,
        blocks: [
          paragraph('金币可以在兑换商城使用，商城里有大量微信红包等你来兑换。'),
          paragraph([
            hint('＊在商城兑换的微信红包须在24小时内领取，逾期失效，不予补发，金币退回账户。'),
          ]),
        ],
      },
    ],
  },
  {
    icon: icons.get,
    title: '如何获取金币',
    blocks: [paragraph('参加竞赛后，系统会根据你的阵容在竞赛中的排名和该竞赛的规则发放金币。')],
  },
];

const poster = (picture: Picture): Block[] => [{ kind: 'picture', picture }];

export const ticket: Section[] = [
  {
    icon: icons['ticket-gold'],
    title: '点券的作用',
    blocks: poster({
      source: require('@/assets/aboutticket1.png'),
      label: '点券是入场的门票，没有有效期，可用于参加竞赛、参与竞猜、创建比赛和赢取金币。',
      width: 750,
      height: 800,
    }),
  },
  {
    icon: icons.get,
    title: '如何获取点券',
    blocks: poster({
      source: require('@/assets/aboutticket2.png'),
      label: '获取点券的六种办法：新人注册、每日登录、邀请好友、竞赛获奖、金币兑换、直接充值。',
      width: 750,
      height: 1015,
    }),
  },
];

const waysToCoupons = [
  '首次下载、注册并登录，即可获得参赛券。',
  '每天登录，可获得一定数量的参赛券。',
  ...(IsAndroid ? ['邀请好友，每有一位好友成功加入，可获得一定数量的参赛券。'] : []),
];

export const coupon: Section[] = [
  {
    icon: icons['coupon-yellow'],
    title: '参赛券的作用',
    isSmallPrint: true,
    blocks: [
      rule(
        '参赛券使用',
        paragraph([
          '各个大厅里有许多官方竞赛房间，使用房间标明数量的\u00a0',
          { picture: icons['coupon-light'] },
          '\u00a0参赛券即可参赛，赢取奖励。',
        ]),
      ),
      rule(
        '如何获取参赛券',
        ...waysToCoupons.map((way, index) => item({ label: `方法${index + 1}` }, [bold(way)])),
      ),
      rule(
        '使用说明',
        numbered(1, '参赛券仅可用于官方竞赛房间，不能用于1v1匹配、玩家自建的房间和竞猜。'),
        numbered(2, '加入竞赛房间时优先扣除参赛券；参赛券不足时，扣除相应数量的点券。'),
      ),
    ],
  },
];

export const recharge: Section[] = [
  {
    icon: icons.settings.howLong,
    title: '充值一般多久到账',
    blocks: [
      paragraph(
        '无论在应用内还是在网页上充值，都会即时到账。如遇网络问题，可能稍有延迟，请耐心等待。',
      ),
    ],
  },
];

export const mallExchange: Section[] = [
  {
    icon: icons.settings.gifts,
    title: '商城兑换注意事项',
    blocks: [
      paragraph('兑换前请仔细阅读该商品的兑换说明。兑换只消耗账户中的金币，不会产生任何其他费用。'),
    ],
  },
];
