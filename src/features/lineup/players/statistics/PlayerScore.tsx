import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';

type Props = { score?: number; style?: StyleProp<ViewStyle> };

const plate = require('@/assets/Score_bg.png');

const Score = ({ score }: Pick<Props, 'score'>) => (
  <Text numberOfLines={1} style={[styles.score, shrink(score)]}>
    {score || 0}
  </Text>
);

/** Long scores get a smaller font, so that they fit the plate. */
function shrink(score = 0) {
  const { length } = String(score);
  return length > 5 ? styles.longScore : length === 5 && styles.mediumScore;
}

/** A player's points on a plate. */
export const PlayerScore = ({ score, style }: Props) => (
  <ImageBackground source={plate} resizeMode="stretch" style={[styles.plate, style]}>
    <Score score={score} />
  </ImageBackground>
);

type ToggleProps = Props & {
  /** The initial state only; afterwards the arrow toggles itself on each press. */
  isToggled?: boolean;
  onPress?: (isToggled: boolean) => void;
};

/** A `PlayerScore` with an arrow that expands the breakdown of the points. */
export function PlayerScoreWithToggleArrow({ score, isToggled = false, ...props }: ToggleProps) {
  const [isUp, setIsUp] = useState(isToggled);
  const press = () => {
    setIsUp(!isUp);
    if (typeof props.onPress === 'function') props.onPress(!isUp);
  };
  return (
    <Touchable aria-label={`得分 ${score || 0}`} aria-expanded={isUp} onPress={press}>
      <ImageBackground source={plate} resizeMode="stretch" style={[styles.spread, props.style]}>
        <View />
        <Score score={score} />
        <Icon
          name={isUp ? 'angle-up' : 'angle-down'}
          size={onPhone(15, 18)}
          color={colors.disabled}
        />
      </ImageBackground>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // The padding keeps the score off the bottom edge of the plate image.
  plate: { alignItems: 'center', justifyContent: 'center', paddingBottom: 8 },
  spread: { alignItems: 'center', justifyContent: 'space-between' },
  score: {
    ...fonts.numberBold,
    fontSize: onPhone(21, 23),
    lineHeight: 26,
    color: colors.hues.crimson,
  },
  mediumScore: { fontSize: onPhone(17, 20) },
  longScore: { fontSize: onPhone(14, 16) },
});
