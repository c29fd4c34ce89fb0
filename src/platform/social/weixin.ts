import { loadWechat } from '../sdks';
import { bindWechat } from './bindWechat';
import { standInWechat } from './standInWechat';
import type { WechatAdapter } from './types';

const sdk = loadWechat();

export const weixin: WechatAdapter = sdk ? bindWechat(sdk) : standInWechat;
