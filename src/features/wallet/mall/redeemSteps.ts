/** How a red pocket reaches WeChat: `text` in the dialog, the shorter `caption` on the item's page. */
export const redeemSteps = [
  { image: require('@/assets/mall/mall-redeem-icon1.png'), text: '微信授权', caption: '微信授权' },
  {
    image: require('@/assets/mall/mall-redeem-icon4.png'),
    text: '关注公众号并绑定账号',
    caption: '关注公众号\n并绑定账号',
    help: require('@/assets/mall/redeem-help.png'),
  },
  { image: require('@/assets/mall/mall-redeem-icon2.png'), text: '支付金币', caption: '支付金币' },
  {
    image: require('@/assets/mall/mall-redeem-icon3.png'),
    text: '微信领取红包',
    caption: '微信领红包',
  },
];
