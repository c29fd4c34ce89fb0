import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { colors, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Props = { sportsId?: number; showName?: boolean; style?: StyleProp<ViewStyle> };

export function SportsIconAndName({ sportsId, showName = true, style }: Props) {
  const { icon, sportsName } = ContestUIUtils.getSportsIconAndName(sportsId);
  return (
    <View style={[styles.row, style]}>
      {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
      {showName ? <Text style={styles.name}>{sportsName}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(12) },
  icon: { width: ws(30), height: ws(30) },
  name: { ...text.small, color: colors.dark.text },
});
