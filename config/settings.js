const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');
const { parseEnv } = require('node:util');
const { keyOf, sdks } = require('./sdks');

/** @typedef {import('./sdks').Env} Env */

/** @type {(name: string) => Env} */
function readSettingsFile(name) {
  const file = path.resolve(__dirname, '..', name);
  return existsSync(file) ? { ...parseEnv(readFileSync(file, 'utf8')) } : {};
}

/** The file isn't named `.env`, because Expo reads that for releases too. */
const developmentSettings = readSettingsFile('development.env');

const hosts = ['AUTH_SERVER', 'API_SERVER', 'STATIC_MEDIA_SERVER', 'CHATROOM_SERVER'];
const neededAddresses = [...hosts, 'SHARE_WEB_APP', 'SHARE_WEB_APP_LOGIN'];
const optionalAddresses = [
  'PRODUCT_HOME_PAGE',
  'DOWNLOAD_SHORT_LINK',
  'PRIVACY_PAGE_URL',
  'OUTSIDE_MALL_HOME',
  'INVITATION_PAGE',
  'YOUKU_ACTIVATION_PAGE',
  'IQIYI_ACTIVATION_PAGE',
  'TENCENT_VIDEO_ACTIVATION_PAGE',
  'QQ_COIN_RECORD_PAGE',
  'WEIXIN_UNIVERSAL_LINK',
  'SENTRY_DSN',
];
const neededValues = [
  'AUTH_SERVER_ROOT_PATH',
  'USERCENTER_ROOT_PATH',
  'MESSAGE_ROOT_PATH',
  'API_ROOT_PATH',
  'COMMUNITY_ROOT_PATH',
  'CLIENT_ASSERTION_JWT',
  'SERVICE_TOKEN_EXPIRES_MS',
  'WEIXIN_OFFICIAL_ACCOUNT_APP_NAME',
];
/** Keys that must differ from their development value in a release. The root paths may be equal. */
const mustDifferInRelease = [
  'CLIENT_ASSERTION_JWT',
  'CHATROOM_ROOM_PREFIX',
  'SUBMISSION_ADDRESS',
  'SUPPORT_QQ_GROUP',
  'YOUKU_SERVICE_PHONE',
  'IQIYI_SERVICE_PHONE',
  'TENCENT_VIDEO_SERVICE_PHONE',
  'Admob_Android_RVAD_UID',
  'Admob_IOS_RVAD_UID',
];

/** @type {(env: Env, platform?: string) => string[]} */
function neededKeys(env, platform) {
  const keys = [...neededAddresses, ...neededValues];
  if (keyOf(sdks.admob, 'android', env)) keys.push('Admob_Android_RVAD_UID');
  if (keyOf(sdks.admob, 'ios', env)) keys.push('Admob_IOS_RVAD_UID');
  if (platform === 'ios' && keyOf(sdks.wechat, 'ios', env)) keys.push('WEIXIN_UNIVERSAL_LINK');
  return keys;
}

/**
 * Lists what makes these settings unfit for a release, one line per problem.
 *
 * @type {(env: Env, platform?: string) => string[]}
 */
function findReleaseProblems(env, platform) {
  /** @type {[keys: string[], problem: string, isWrong: (value: string, key: string) => unknown][]} */
  const rules = [
    [neededKeys(env, platform), 'is missing', value => !value.trim()],
    [
      [...neededAddresses, ...optionalAddresses],
      'is not an https address',
      value => value && !(value.startsWith('https://') && URL.canParse(value)),
    ],
    [hosts, 'must not end in "/"', value => value.endsWith('/')],
    [['SERVICE_TOKEN_EXPIRES_MS'], 'is not a positive number', value => value && !(+value > 0)],
    [
      mustDifferInRelease,
      'has its development value',
      (value, key) => value === developmentSettings[key],
    ],
    [['STAND_INS', 'DEMO'], 'is on', value => value === 'on'],
    [['ALIPAY', 'APPLE_IAP'], 'must be "on" or "off"', value => !/^(on|off|)$/.test(value)],
  ];
  return rules.flatMap(([names, problem, isWrong]) =>
    names
      .map(name => `EXPO_PUBLIC_${name}`)
      .filter(key => isWrong(env[key] ?? '', key))
      .map(key => `${key} ${problem}`),
  );
}

/** @type {(env: Env, platform?: string) => void} */
function requireReleaseSettings(env, platform) {
  const problems = findReleaseProblems(env, platform);
  if (problems.length === 0) return;
  const heading = 'These settings make no release (see docs/releasing.md):';
  throw new Error([heading, ...problems].join('\n  '));
}

module.exports = {
  developmentSettings,
  findReleaseProblems,
  readSettingsFile,
  requireReleaseSettings,
};
