/*
 * Shows a league's icon beside its name, both looked up from the sports id in one call.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { SportsIdMap } from '@/foundation/codes/sports';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { colors, fonts } from '@/ui/kit/theme';

/** The league's icon and short name, for the corner of a card. */
export function SportsMark({ sportsId }: { sportsId?: number }) {
  // The icon may be missing, in which case the name stands alone at the left edge.
  const { icon, sportsName } = ContestUIUtils.getSportsIconAndName(sportsId);
  return (
    <View style={styles.row}>
      {icon ? <Image source={icon} style={styles.icon} /> : null}
      <Text
        numberOfLines={1}
        style={[
          styles.name,
          sportsId === SportsIdMap.NBA && styles.tight,
          sportsId === SportsIdMap.KOG && styles.long,
        ]}
      >
        {sportsName}
      </Text>
    </View>
  );
}

/**
 * `tight` and `long` adjust single leagues on top of `name`: NBA gets closer letters, and KOG goes
 * from size 10 to 9.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  icon: { width: 20, height: 21, resizeMode: 'contain' },
  name: { ...fonts.semibold, fontSize: 10, color: colors.dark.text },
  tight: { letterSpacing: -0.5 },
  long: { fontSize: 9 },
});
