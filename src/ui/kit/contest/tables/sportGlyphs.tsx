import type { ReactElement } from 'react';
import { Image } from 'react-native';
import { icons } from '../../registries/icons';

/** Renders a sport's small icon in the given colour. */
export type SportGlyph = (color?: string) => ReactElement | undefined;

const HEIGHT = 16;

const glyph =
  (picture: (typeof icons)['user'], width = HEIGHT): SportGlyph =>
  color => (
    <Image
      source={picture}
      resizeMode="contain"
      style={{ width, height: HEIGHT, tintColor: color }}
    />
  );

export const basketballGlyph = glyph(icons.lobby.basketball);
export const footballGlyph = glyph(icons.lobby.football);
export const esportsGlyph = glyph(icons['esports-mouse'], 11);
export const noGlyph: SportGlyph = () => undefined;
