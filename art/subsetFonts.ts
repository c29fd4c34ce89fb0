import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import glyphMap from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome.json';
import subsetFont from 'subset-font';
import { fontFiles } from './fonts.ts';
import { iconNames } from './iconNames.ts';

/** Subsets the app's fonts to the characters that it renders with them. */

const source = join(__dirname, '../src');

const range = (first: number, last: number) =>
  String.fromCodePoint(...Array.from({ length: last - first + 1 }, (_, i) => first + i));

/**
 * ASCII, Latin-1 (¥, ×, ·, accented names) and the punctuation used with numbers.
 * Any other character falls back to the system font, as Chinese does.
 */
const figures = `${range(0x20, 0x7e)}${range(0xa0, 0xff)}–—‘’“”•…‰′″‹›€−≈≠≤≥∞`;

const icons = Object.fromEntries(iconNames.map(name => [name, glyphMap[name]]));

const subsets = [
  ['RobotoCondensed-Regular.ttf', fontFiles.figures, figures],
  ['RobotoCondensed-Bold.ttf', fontFiles.figuresBold, figures],
  ['Icons.ttf', fontFiles.fontAwesome, String.fromCodePoint(...Object.values(icons))],
];

/** The ids of the name records that hold a font's licence and the licence's URL. */
const LICENCE_NAME_IDS = [13, 14];

async function main() {
  for (const [name, file, characters] of subsets) {
    const font = await subsetFont(readFileSync(file), characters, {
      preserveNameIds: LICENCE_NAME_IDS,
      keepFeatures: ['kern', 'lnum', 'tnum'],
    });
    writeFileSync(join(source, 'assets/fonts', name), font);
    console.log(`${name}: ${(font.length / 1000).toFixed(1)} kB`);
  }
  writeFileSync(
    join(source, 'ui/kit/pictures/iconGlyphs.json'),
    `${JSON.stringify(icons, null, 2)}\n`,
  );
}

main();
