import { serviceProtocol, userProtocol } from './legalTexts';

const numerals = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'];

test.each([
  ['terms', serviceProtocol, 11],
  ['agreement', userProtocol, 12],
])('the sections of the %s are numbered without a gap', (_, text, count) => {
  const [start, ...sections] = text.trimEnd().split(/\n(?=[一二三四五六七八九十]+、)/);
  expect(start).toBe('');
  expect(sections.map(section => section.split('、')[0])).toEqual(numerals.slice(0, count));
  // Sections are separated by a blank line and contain none.
  expect(text.match(/\n\n/g)).toHaveLength(count - 1);
});
