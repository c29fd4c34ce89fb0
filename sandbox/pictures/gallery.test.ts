import { join } from 'node:path';
import sharp from 'sharp';
import { badgeOf } from './gallery';

const pixels = (picture: Buffer | string) => sharp(picture).flatten().raw().toBuffer();

/** The average difference of the colour channels, of 255. */
async function difference(one: Buffer, other: string) {
  const [a, b] = await Promise.all([pixels(one), pixels(other)]);
  return a.reduce((sum, value, i) => sum + Math.abs(value - b[i]), 0) / a.length;
}

test.each([
  ['1', 'POR', true, 'nbaLogo/POR'],
  ['2', 'POR', true, 'uclLogo/POR'],
  ['2', 'I_POL', true, 'fwcLogo/I_POL'],
  ['21', 'IG', true, 'lolLogo/lpl/IG'],
  ['22', 'IG', true, 'dota2Logo/IG-dark'],
])("folder %s's badge of %s is the logo that the app ships", async (folder, alias, dark, file) => {
  const shipped = join(__dirname, '../../src/assets', `${file}.png`);
  expect(await difference(badgeOf(folder, alias, dark), shipped)).toBeLessThan(1);
});
