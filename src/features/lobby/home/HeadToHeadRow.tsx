import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { width } from '@/foundation/constants';
import { type RootState, selectUserInfo } from '@/service/selectors';
import { goldCoin } from '@/ui/icons/currency';
import { Gradients } from '@/ui/icons/gradients';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { renderHeadToHead } from '@/ui/kit/contest/card/headToHead';
import { colors, fonts, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { SeparatedText } from './SeparatedText';

type Props = { onPress: () => void };

const HEIGHT = ws(115);

/** The lobby row that starts a head-to-head match against a random opponent. */
export const HeadToHeadRow = memo(function HeadToHeadRow({ onPress }: Props) {
  const avatarUrl = useSelector((state: RootState) => selectUserInfo(state).avatarUrl);
  return (
    <Touchable aria-label="随机挑战" style={styles.row} onPress={onPress}>
      <View style={styles.background}>{Gradients.lobbyHeadToHeadBkgGradient(width, HEIGHT)}</View>
      {renderHeadToHead({ widthScaleAmount: 75, userAvatarUrl: avatarUrl })}
      <View style={styles.texts}>
        <SeparatedText text="随机挑战" />
        <View style={styles.prize}>
          <Text style={styles.prizeText}>最高赢</Text>
          <Text style={styles.prizeFigure}>180</Text>
          {goldCoin({ width: 12, height: 12 })}
        </View>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: HEIGHT,
    columnGap: space.l,
  },
  background: { position: 'absolute', top: 0, left: 0 },
  texts: { rowGap: 4 },
  prize: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  prizeText: { fontSize: 12, color: colors.dark.quiet },
  prizeFigure: { ...fonts.numberBold, fontSize: 14, color: colors.prize },
});
