import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts } from '@/ui/kit/theme';
import { PlayerListDisplayMode } from '../codes';

type Props = {
  injuryLabel?: string;
  type: PlayerListDisplayMode;
  didNotPlay?: boolean;
  onPress?: () => void;
};

/** Shows a player's injury status, or that they didn't play in a completed game. */
export function PlayerWarningTag({ injuryLabel, type, didNotPlay, onPress }: Props) {
  if (injuryLabel) {
    const content = (
      <>
        <Icon name="info-circle" size={10} color="white" />
        <Text style={styles.label}>{injuryLabel}</Text>
      </>
    );
    return onPress ? (
      <Touchable hitSlop={slop} style={[styles.tag, styles.injured]} onPress={onPress}>
        {content}
      </Touchable>
    ) : (
      <View style={[styles.tag, styles.injured]}>{content}</View>
    );
  }
  if (type !== PlayerListDisplayMode.Completed || !didNotPlay) return null;
  return (
    <View style={[styles.tag, styles.absent]}>
      <Icon name="minus-circle" size={10} color="white" />
      <Text style={styles.label}>未上场</Text>
    </View>
  );
}

// The hit area may overlap the name below, which has the same press handler.
const slop = { top: 14, bottom: 14, left: 4, right: 14 };

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    // Two points taller than its line, so that glyphs don't touch the tag's edge in any font.
    height: 14,
    marginTop: -2,
    gap: 2,
    paddingLeft: 2,
    paddingRight: 5,
    borderRadius: 7,
  },
  injured: { backgroundColor: colors.hues.injury },
  absent: { backgroundColor: '#0695ff' },
  label: { ...fonts.medium, top: 0.5, fontSize: 10, lineHeight: 14, color: 'white' },
});
