import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fonts, space } from '../../theme';
import { ws } from '../../units';
import { JoinedLabel } from '../labels/JoinedLabel';
import { labels } from '../labels/labels';
import type { ContestItemViewModel } from './viewModel';

type Props = Pick<ContestItemViewModel, 'contest' | 'joinedTimes' | 'totalAvailableTimes'> & {
  participants: ReactNode;
  fee: ReactNode;
  colors: { notJoined?: string; joined?: string; caption?: string; winRate?: string };
};

/** The lower strip of a card: participants, the user's entries and the entry fee. */
export function CardStrip({ contest, participants, fee, colors, ...entries }: Props) {
  const { winningPercentage = 0 } = contest;
  return (
    <View style={styles.row}>
      <View style={styles.participants}>{participants}</View>
      <View style={styles.user}>
        <View style={styles.joined}>
          <JoinedLabel
            {...entries}
            textColor={colors.notJoined}
            textStyle={[labels.strong, colors.joined ? { color: colors.joined } : null]}
          />
        </View>
        {winningPercentage > 0 ? (
          <Text numberOfLines={1} style={[labels.strong, { color: colors.caption }]}>
            {'胜率 '}
            <Text style={[styles.winRate, { color: colors.winRate }]}>{winningPercentage}%</Text>
          </Text>
        ) : null}
      </View>
      <View style={styles.fee}>{fee}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: ws(30),
    paddingRight: ws(36),
  },
  // A quarter of the strip. Those of a large contest need more.
  participants: { minWidth: ws(160), flexDirection: 'row', paddingRight: space.xs },
  user: { flex: 2, flexDirection: 'row', alignItems: 'center' },
  joined: { minWidth: ws(180) },
  winRate: { ...fonts.number, fontSize: 13 },
  fee: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
