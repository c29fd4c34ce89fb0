import { Image, StyleSheet, View } from 'react-native';
import { icons } from '@/ui/kit/registries/icons';
import { space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

const labels = { win: '获胜', tie: '平局' };

/** The banner under a side's picture. The losing side gets a spacer, so both sides stay aligned. */
export function renderBanner(outcome?: keyof typeof labels) {
  if (!outcome) return <View style={styles.banner} />;
  return (
    <Image
      aria-label={labels[outcome]}
      source={icons.guessGame[`guess-game-banner-${outcome}`]}
      resizeMode="contain"
      style={styles.banner}
    />
  );
}

const styles = StyleSheet.create({
  banner: { width: ws(120), height: ws(36), marginTop: space.xs },
});
