import { copyText } from '@/platform/clipboard';
import { eplLogos, lckLogos } from '@/ui/kit/registries/teamLogos';
import {
  checkCurrentAppIsReviewVersion,
  copyToClipboard,
  getChatRoomName,
  getContestNoDataImage,
  getContestRuleInfoByType,
  getSportsTypeLogo,
  getTeamLogoCreator,
} from './appUtils';
import { type ClientConfig, init } from './config';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn() }));
jest.mock('@/platform/device', () => ({ device: { appVersion: '1.2.3', isAndroid: false } }));

beforeAll(() => init({ staticMediaDomain: 'https://media' } as ClientConfig));

test.each([
  ['1.2.3', true],
  ['1.2.4', false],
  ['1.2', false],
  [undefined, false],
])('in review when the store reviews %s: %s', (inReviewVersion, expected) => {
  expect(checkCurrentAppIsReviewVersion({ platforms: { IOS: { inReviewVersion } } })).toBe(
    expected,
  );
  expect(checkCurrentAppIsReviewVersion({ platforms: { ANDROID: { inReviewVersion } } })).toBe(
    false,
  );
});

test.each([
  [true, '复制成功'],
  [false, '复制失败'],
])('the toast reports whether copying succeeded', async (isTaken, text) => {
  jest.mocked(copyText).mockResolvedValueOnce(isTaken);
  const showToast = jest.fn();
  await copyToClipboard('code', showToast);
  expect(showToast).toHaveBeenCalledWith({ text, visible: true });
});

test('an empty text is not copied', async () => {
  jest.mocked(copyText).mockClear();
  const showToast = jest.fn();
  await copyToClipboard('', showToast);
  expect(copyText).not.toHaveBeenCalled();
  expect(showToast).not.toHaveBeenCalled();
});

test('a logo is bundled, or else loaded from the media host', () => {
  expect(getTeamLogoCreator(11)('ARS')).toBe(eplLogos.ARS);
  const [korean] = Object.keys(lckLogos);
  expect(getTeamLogoCreator(21)(korean)).toBe(lckLogos[korean]);
  const logosOf = (path: string) => ({
    uri: `https://media/webcontent/sports/${path}`,
  });
  expect(getTeamLogoCreator(11)('NEW!')).toEqual(logosOf('2/teams/logos/custom/NEW!'));
  expect(getTeamLogoCreator(2, true)('NEW!')).toEqual(logosOf('1/teams/logos/custom/NEW!-dark'));
  expect(getTeamLogoCreator(23)('NEW!')).toEqual(logosOf('23/teams/logos/custom/NEW!'));
});

test('unknown types and sports have no picture or chat room', () => {
  expect(getContestRuleInfoByType(1)).toBeTruthy();
  expect(getContestRuleInfoByType(4)).toEqual({});
  expect(getContestRuleInfoByType(6)).toBe('');
  expect(getSportsTypeLogo(1)).toBeUndefined();
  expect(getSportsTypeLogo(21, true)).toBeTruthy();
  expect(getContestNoDataImage(15)).toBeTruthy();
  expect(getContestNoDataImage(99)).toBeUndefined();
  expect([1, 5, 21, 2].map(getChatRoomName)).toEqual(['bball', 'soccer', 'esports', undefined]);
});
