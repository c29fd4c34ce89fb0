/*
 * Puts the prizes of the first payouts on a single line. It relies on the order of the list it
 * gets and doesn't sort by rank.
 */
import { StyleSheet, Text } from 'react-native';
import type { PrizePayoutDto } from '@/foundation/records';
import { colors, fonts, text } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';

type Props = { prizePayouts: readonly PrizePayoutDto[]; prizeUnit: string };

/**
 * The list is cut before incomplete entries are dropped, so one without a rank or amount still
 * uses up a place. With a limit of 1, three payouts show rank 1 and the ellipsis.
 */
const LIMIT = onPhone(1, 2);

/** The prizes of the top ranks, followed by an ellipsis if more ranks are paid. */
export const PrizePoolLabel = ({ prizePayouts, prizeUnit }: Props) => (
  <Text numberOfLines={1} style={styles.line}>
    {prizePayouts.slice(0, LIMIT).map(({ rank, amount }) =>
      rank && amount ? (
        <Text key={rank}>
          {`第${rank}名获 `}
          <Text style={styles.amount}>{`${amount}${prizeUnit} `}</Text>
        </Text>
      ) : null,
    )}
    {prizePayouts.length > LIMIT ? '···' : null}
  </Text>
);

const styles = StyleSheet.create({
  line: { ...text.small, fontSize: 11, color: colors.light.quiet },
  amount: { ...fonts.semibold, color: colors.prize },
});
