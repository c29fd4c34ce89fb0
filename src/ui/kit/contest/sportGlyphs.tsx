import type { ReactElement } from 'react';
import { Image, StyleSheet } from 'react-native';
import { IonIcon } from '../IonIcon';
import { icons } from '../registries/icons';

/** A small sign of a sport in the colour of the text beside it. */
export type SportGlyph = (color?: string) => ReactElement | undefined;

export const basketballGlyph: SportGlyph = color => (
  <IonIcon name="ios-basketball-outline" size={16} color={color} />
);

export const footballGlyph: SportGlyph = color => (
  <IonIcon name="ios-football-outline" size={16} color={color} />
);

export const esportsGlyph: SportGlyph = color => (
  <Image source={icons['esports-mouse']} style={[styles.mouse, { tintColor: color }]} />
);

export const noGlyph: SportGlyph = () => undefined;

const styles = StyleSheet.create({ mouse: { width: 11, height: 16, resizeMode: 'contain' } });
