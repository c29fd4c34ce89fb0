import { withAllKeys, withoutKeys } from '../scripts/madeUpRelease';
import { sdkPackages, unusedPackages } from './sdks';
import { developmentSettings, findReleaseProblems } from './settings';

test.each([
  ['AUTH_SERVER', undefined, 'is missing'],
  ['API_ROOT_PATH', ' ', 'is missing'],
  ['API_SERVER', 'http://api.example', 'is not an https address'],
  ['API_SERVER', 'https://api.example/', 'must not end in "/"'],
  ['PRIVACY_PAGE_URL', 'www.example/privacy', 'is not an https address'],
  ['SERVICE_TOKEN_EXPIRES_MS', '30d', 'is not a positive number'],
  ['CHATROOM_ROOM_PREFIX', 'development-', 'has its development value'],
  ['STAND_INS', 'on', 'is on'],
  ['DEMO', 'on', 'is on'],
  ['APPLE_IAP', 'true', 'must be "on" or "off"'],
  ['Admob_IOS_RVAD_UID', '', 'is missing'],
  ['WEIXIN_UNIVERSAL_LINK', '', 'is missing'],
])('a release is refused when %s is %p', (name, value, problem) => {
  const key = `EXPO_PUBLIC_${name}`;
  expect(findReleaseProblems({ ...withAllKeys, [key]: value }, 'ios')).toEqual([
    `${key} ${problem}`,
  ]);
});

test('a release needs no SDK, and Android no universal link', () => {
  expect(findReleaseProblems(withoutKeys, 'ios')).toEqual([]);
  const settings = { ...withAllKeys, EXPO_PUBLIC_WEIXIN_UNIVERSAL_LINK: '' };
  expect(findReleaseProblems(settings, 'android')).toEqual([]);
});

test.each(['android', 'ios'])('the development values turn no SDK on for %s', platform => {
  expect(unusedPackages(platform, developmentSettings)).toEqual(sdkPackages);
});
