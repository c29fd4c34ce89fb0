import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ForumContentItem } from '@/foundation/records';
import { Content } from './Content';

const small = { url: 'https://x/small.jpg', width: 200, height: 100 };
const large = { url: 'https://x/large.gif', width: 1200, height: 300, isMultiFrame: true };
const reply = { parentUserId: 7, simplifiedParentNick: '老王' };
/** JavaScript throws when it converts this to a string or a number. */
const odd = { toString: 1, valueOf: 1 };
const malformed = [
  null,
  'a',
  { text: {} },
  { text: '好', imageRef: { ...small, url: odd } },
  { text: '坏', imageRef: { ...small, width: odd } },
];

test.each([
  ['a text', [{ text: '好' }, { text: '再说' }], reply, /^回复 老王：好再说$/],
  ['a picture', [{ imageRef: small }, { text: '看' }], reply, /^回复 老王看$/],
  ['a text with a picture, once', [{ text: '好', imageRef: small }], reply, /^回复 老王：好$/],
  ['nothing without a nick', [{ text: '好' }], { parentUserId: 7 }, /^好$/],
  ['only what is well-formed', malformed, reply, /^回复 老王：好坏$/],
  ['nothing if the content is no list', { text: '好' }, reply, /^$/],
])('the reply prefix precedes %s', (_name, body, parent, shown) => {
  render(<Content body={body as ForumContentItem[]} {...parent} />);
  expect(screen.root).toHaveTextContent(shown);
});

test.each([
  ['stretched to the column', small, 'stretch', { width: 300, height: 150 }],
  ['at its own size', small, 'flex-start', { width: 200, height: 100 }],
  ['no taller than 20 widths', { ...small, height: 1e7 }, 'center', { width: 200, height: 4000 }],
  [
    'in high resolution if it has no press handler',
    { ...small, highResolution: large },
    'center',
    { width: 300, height: 75 },
  ],
] as const)('a picture is rendered %s', (_name, imageRef, align, size) => {
  render(<Content body={[{ imageRef }]} imageAlign={align} imageWidthMax={300} />);
  expect(screen.getByLabelText('查看图片')).toHaveStyle(size);
});

test('the still of an animation opens the animation, and a picture without a size is left out', () => {
  const onImagePress = jest.fn();
  const body = [
    { imageRef: { ...small, highResolution: large } },
    { text: '没有尺寸', imageRef: { url: small.url } },
  ];
  render(<Content body={body} onImagePress={onImagePress} />);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  expect(screen.getByText('没有尺寸')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('播放动图'));
  expect(onImagePress).toHaveBeenCalledWith({ url: large.url, imgWidth: 1200, imgHeight: 300 });
});
