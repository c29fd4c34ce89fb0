import { SocialPlatform } from '@/foundation/codes/account';
import { buildSettings } from '@/platform/buildSettings';
import { getImageUrls, isLatinText, toImageRows } from './article';
import { buildNewsShare, toSharedArticle } from './sharing';

test.each([
  [0, []],
  [3, [3]],
  [4, [2, 2]],
  [5, [2, 3]],
  [7, [1, 3, 3]],
  [9, [3, 3, 3]],
  [10, []],
])('%i images make rows of %j', (count, lengths) => {
  const urls = Array.from({ length: count }, (_, index) => `${index}`);
  expect(toImageRows(urls).map(row => row.length)).toEqual(lengths);
});

test('the grid prefers small images, a share the middle size or the photo', () => {
  const medias = [
    { mediaType: 2, smallImageUrl: 'video' },
    { mediaType: 1, smallImageUrl: 'small', midImageUrl: 'middle' },
    { mediaType: 1, midImageUrl: 'only' },
    { mediaType: 1 },
  ];
  expect(getImageUrls({ coverUrl: 'cover', medias }, 'small')).toEqual(['cover', 'small', 'only']);
  expect(toSharedArticle({ templateId: 1, medias, photoUrl: 'photo' }, '').imageUrl).toBe('middle');
  expect(toSharedArticle({ medias, photoUrl: 'photo' }, '').imageUrl).toBe('photo');
});

test('the id replaces only the first placeholder of the link', () => {
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the configuration's placeholder
  const id = '${id}';
  expect(toSharedArticle({ uniqueId: 'a$&' }, `/${id}/${id}`).webpageUrl).toBe(`/a%24%26/${id}`);
});

test.each([
  ['', false],
  ['James out tonight', true],
  ['NBA今晚开赛', false],
  ['MVP 2026 赛', true],
])('"%s" is Latin: %s', (text, isLatin) => expect(isLatinText(text)).toBe(isLatin));

describe('sharing', () => {
  const own = 'https://cloud.example/webcontent/sports/1.png';
  const other = 'https://other.example/webcontent/sports/1.png';
  const config = { general: { shareToWeiboDefaultImageUrl: 'weibo.png' } };
  const shared = { title: '标题', description: '', webpageUrl: 'https://news/1' };
  beforeAll(() => Object.assign(buildSettings, { CLOUD_STORAGE_HOST: 'cloud.example' }));

  test.each([
    ['QQ', 'shareToQQ', own, own],
    ['Wechat', 'shareToTimeline', own, undefined],
    ['Weibo', 'share', own, 'weibo.png'],
    ['Weibo', 'share', other, other],
  ] as const)('%s %s of %s carries %s', (platform, functionName, imageUrl, expected) => {
    const target = { type: SocialPlatform[platform], functionName };
    expect(buildNewsShare({ ...shared, imageUrl }, target, config)?.imageUrl).toBe(expected);
  });

  test('an article without any text is not shared', () => {
    const target = { type: SocialPlatform.QQ, functionName: 'shareToQQ' };
    expect(buildNewsShare({ ...shared, title: '' }, target, config)).toBeUndefined();
  });
});
