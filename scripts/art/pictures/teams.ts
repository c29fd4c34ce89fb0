import { type Crest, crest, flagCrest, type Outline, type PatternName } from '../crest.ts';
import { flags } from '../data/flags.ts';
import { type Folder, leagues, ownDarkArt, twoLines } from '../data/teams.ts';
import { isMotif } from '../motifs.ts';
import { picture } from '../picture.ts';
import { at } from '../svg.ts';

/** Emblems stand in lists at 24 to 48 points. */
const SIZE = [144, 144] as const;
const emblem = (path: string, draw: () => string) =>
  picture(path, SIZE, () => at(50, 50, 1, draw()), { box: [100, 100] });

const classic = ['shield', 'round', 'plate', 'hexagon', 'badge'] as const;
const sharp = ['blade', 'hexagon', 'wedge', 'badge'] as const;
const fields = ['plain', 'chevron', 'rays', 'split', 'chief', 'hoops', 'sash'] as const;

function parse(folder: Folder): { alias: string; item: Crest }[] {
  const esports = /lol|dota|kpl/.test(folder);
  const outlines: readonly Outline[] = esports ? sharp : classic;
  return leagues[folder].split(';').map((line, i) => {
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
    return { alias, item };
  });
}

const folders = Object.keys(leagues) as Folder[];

export const teams = [
  ...folders.flatMap(folder =>
    parse(folder).flatMap(({ alias, item }) => {
      const name = alias.replace("'", '');
      const type = folder === 'afcLogo' && alias === 'JSU' ? 'jpg' : 'png';
      const plain = emblem(`${folder}/${name}.${type}`, () => crest(item));
      const dark = ownDarkArt[folder];
      if (!dark?.aliases.includes(alias)) return [plain];
      return [
        plain,
        emblem(`${dark.folder}/${name}-dark.png`, () =>
          crest({ ...item, colors: [item.colors[1], '#FFFFFF'] }),
        ),
      ];
    }),
  ),
  ...Object.entries(flags).map(([code, [ring, flag]]) =>
    emblem(`fwcLogo/I_${code}.png`, () => flagCrest(code, flag, ring)),
  ),
];
