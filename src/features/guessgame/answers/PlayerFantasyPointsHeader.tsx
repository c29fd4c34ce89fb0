import { StyleSheet, Text, View } from 'react-native';
import type { PredictionPlayerMatchDto } from '@/foundation/records';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { guessColors } from '../look';
import { playerNameOf } from '../matchUp/PlayerProfile';
import { renderPhoto } from '../matchUp/side';

type Props = { playerMatch: PredictionPlayerMatchDto; fantasyPoints?: number };

/** A player with the points of one game. */
export function PlayerFantasyPointsHeader({ playerMatch, fantasyPoints }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.player}>
        {renderPhoto(playerMatch, 40)}
        <Text numberOfLines={1} style={styles.name}>
          {playerNameOf(playerMatch.player)}
        </Text>
      </View>
      {typeof fantasyPoints === 'number' ? (
        <Text style={styles.points}>{fantasyPoints.toFixed(2)}</Text>
      ) : (
        <Text style={styles.absent}>未出场</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.s },
  player: { flex: 1, alignItems: 'center' },
  name: { ...text.small, maxWidth: '100%', color: colors.light.text },
  points: { ...fonts.numberBold, flex: 1, fontSize: 22, color: guessColors.points },
  absent: { ...text.body, flex: 1, color: colors.light.quiet },
});
