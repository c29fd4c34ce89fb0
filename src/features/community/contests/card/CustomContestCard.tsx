/*
 * Makes the whole content of a contest row one pressable button and gives its parts their common
 * spacing and padding.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { space } from '@/ui/kit/theme';

type Props = { onPress: () => void; children: ReactNode };

export const CustomContestCard = ({ onPress, children }: Props) => (
  <Pressable role="button" style={styles.card} onPress={onPress}>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({ card: { gap: space.s, padding: space.m } });
