/*
 * Turns team crests and national flags into 144 × 144 emblems, each drawn around the centre of a
 * 100 × 100 box. An alias gives a plain picture, plus a dark one where `ownDarkArt` lists it.
 */
import { crest, flagCrest } from '../crest.ts';
import { flags } from '../data/flags.ts';
import { ownDarkArt } from '../data/teams.ts';
import { picture } from '../picture.ts';
import { at } from '../svg.ts';
import { brightForm, crestsOf, folders } from '../teamCrests.ts';

/** Lists render emblems at 24 to 48 points. */
const SIZE = [144, 144] as const;
const emblem = (path: string, draw: () => string) =>
  picture(path, SIZE, () => at(50, 50, 1, draw()), { box: [100, 100] });

export const teams = [
  ...folders.flatMap(folder =>
    crestsOf(folder).flatMap(([alias, item]) => {
      const name = alias.replace("'", '');
      const type = folder === 'afcLogo' && alias === 'JSU' ? 'jpg' : 'png';
      const plain = emblem(`${folder}/${name}.${type}`, () => crest(item));
      const dark = ownDarkArt[folder];
      // A folder without dark art gives undefined here, which leaves the plain picture alone. The
      // check needs the raw alias, since `name` has lost its apostrophe.
      if (!dark?.aliases.includes(alias)) return [plain];
      return [plain, emblem(`${dark.folder}/${name}-dark.png`, () => crest(brightForm(item)))];
    }),
  ),
  ...Object.entries(flags).map(([code, [ring, flag]]) =>
    emblem(`fwcLogo/I_${code}.png`, () => flagCrest(code, flag, ring)),
  ),
];
