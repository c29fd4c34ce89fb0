/*
 * Draws a pill with the user's avatar facing a question mark, and beside them either the call to
 * play with its prize or a notice that nothing is scheduled. `renderHeadToHead` supplies the
 * avatars; it gets no opponent here, which is why it falls back to the question mark. One flag,
 * `disabled`, goes to the `Touchable` and selects the label, so the text and the press behaviour
 * change together.
 */
import { memo } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { width } from '@/foundation/constants';
import { Touchable } from '../../buttons/Touchable';
import { icons } from '../../registries/icons';
import { colors, fonts } from '../../theme';
import { hs, onPhone, ws } from '../../units';
import { renderHeadToHead } from './headToHead';

type Props = {
  /**
   * Null and undefined both give the silhouette instead of a picture.
   */
  signedInUserAvatarUrl?: string | null;
  /** Set while no games are scheduled. */
  disabled?: boolean;
  onPress?: () => void;
  /**
   * Goes to the outer view that centres the button, not to the button itself, whose size and
   * colours stay fixed.
   */
  style?: StyleProp<ViewStyle>;
};

/** The button that starts matchmaking for a one-against-one contest. */
export const MatchMakeButton = memo(function MatchMakeButton(props: Props) {
  // Leaving `disabled` out means the button is active.
  const { disabled = false } = props;
  return (
    <View style={[styles.place, props.style]}>
      <Touchable disabled={disabled} style={styles.button} onPress={props.onPress}>
        {renderHeadToHead({
          widthScaleAmount: 75,
          userAvatarUrl: props.signedInUserAvatarUrl,
          style: styles.sides,
        })}
        <View style={styles.label}>
          {disabled ? (
            <Text style={[styles.text, styles.quiet]}>暂无赛程，敬请期待</Text>
          ) : (
            <>
              <Text style={[styles.text, styles.call]}>立即挑战</Text>
              <View style={styles.prize}>
                <Text style={[styles.text, styles.amount]}>最高赢180</Text>
                <Image source={icons['coin-gold']} style={styles.coin} />
              </View>
            </>
          )}
        </View>
      </Touchable>
    </View>
  );
});

/**
 * The button is centred and `ws(136)` narrower than `width`, so half of that stays free on either
 * side. Both corner radii derive from `width`: at 375 they are 25.
 */
const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: width - ws(136),
    height: hs(120),
    borderRadius: width / 15,
    backgroundColor: '#282c3e',
  },
  sides: { marginLeft: 9 },
  label: {
    alignItems: 'center',
    justifyContent: 'center',
    width: ws(280),
    height: hs(90),
    marginRight: 9,
    borderRadius: width / 15,
    backgroundColor: '#2f3247',
  },
  text: { fontSize: 11, letterSpacing: 2, textAlign: 'center' },
  quiet: { color: '#868a99', letterSpacing: onPhone(1, 2) },
  call: { color: 'white', paddingHorizontal: 6 },
  prize: { flexDirection: 'row', alignItems: 'center' },
  amount: { ...fonts.semibold, color: colors.prize, paddingRight: 2 },
  coin: { width: 12, height: 12, resizeMode: 'contain' },
});
