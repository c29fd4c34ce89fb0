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
  // The share picture lies beside the page, and a browser must not scroll to it.
  page: { flex: 1, overflow: 'hidden', backgroundColor: lottoColors.ground },
});
