import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { lottoColors } from '../look';
import { LottoBackground } from './LottoBackground';

type Props = { children?: ReactNode; showLogoBg?: boolean };

export const LottoContainer = ({ children, showLogoBg }: Props) => (
  <View style={styles.page}>
    <LottoBackground showLogoBg={showLogoBg} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  // The overflow is hidden so that a browser can't scroll to the off-screen share picture.
  page: { flex: 1, overflow: 'hidden', backgroundColor: lottoColors.ground },
});
