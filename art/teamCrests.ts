/*
 * Turns the compact team tables into crest descriptions. Each team's outline, and its pattern if
 * none is given, follow from its position in the league, so inserting or reordering teams changes
 * the emblems after them.
 */
import type { Crest, Outline, PatternName } from './crest.ts';
import { type Folder, leagues, twoLines } from './data/teams.ts';
import { isMotif } from './motifs.ts';

const classic = ['shield', 'round', 'plate', 'hexagon', 'badge'] as const;
const sharp = ['blade', 'hexagon', 'wedge', 'badge'] as const;
const fields = ['plain', 'chevron', 'rays', 'split', 'chief', 'hoops', 'sash'] as const;

/** The emblems of a league by the teams' aliases. */
export function crestsOf(folder: Folder): [alias: string, item: Crest][] {
  const esports = /lol|dota|kpl/.test(folder);
  const outlines: readonly Outline[] = esports ? sharp : classic;
  return leagues[folder].split(';').map((line, i) => {
    // Columns are split on whitespace, and the fifth may be absent. The team at index 4 of a
    // classic league then gets outline 4 % 5 = 4, badge, and pattern 12 % 7 = 5, hoops.
    const [alias, field, second, sign, pattern] = line.trim().split(/\s+/);
    if (!isMotif(sign)) throw new Error(`${folder} ${alias}: no sign called ${sign}`);
    const item: Crest = {
      outline: outlines[i % outlines.length],
      pattern: (pattern as PatternName | undefined) ?? fields[(i * 3) % fields.length],
      colors: [`#${field}`, `#${second}`],
      sign,
      lines: twoLines[alias] ?? [alias],
      lean: esports,
    };
    return [alias, item];
  });
}

export const folders = Object.keys(leagues) as Folder[];

/** A brighter variant of an emblem, for dark backgrounds. */
export const brightForm = (item: Crest): Crest => ({
  ...item,
  colors: [item.colors[1], '#FFFFFF'],
});
