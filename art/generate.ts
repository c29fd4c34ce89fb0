import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { write } from './picture.ts';
import { pictures } from './pictures/index.ts';
import { contactSheet } from './sheet.ts';
import { trophyAnimation } from './trophyAnimation.ts';

/**
 * Draws the pictures that the app ships. Positional arguments filter them by path. `--sheet
 * page.png` also writes a contact sheet, and `--cell 24` sets its cell size in pixels.
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { sheet: { type: 'string' }, cell: { type: 'string', default: '96' } },
});
const assets = join(__dirname, '../src/assets');
const isWanted = (path: string) =>
  !positionals.length || positionals.some(part => path.includes(part));
const wanted = pictures.filter(({ path }) => isWanted(path));

async function main() {
  let total = 0;
  for (const item of wanted) total += await write(item, assets);
  if (isWanted('trophy.json')) {
    writeFileSync(join(assets, 'trophy.json'), `${JSON.stringify(trophyAnimation)}\n`);
  }
  if (values.sheet) await contactSheet(wanted, assets, values.sheet, Number(values.cell));
  console.log(`${wanted.length} pictures, ${Math.round(total / 1024)} KB`);
}

main();
