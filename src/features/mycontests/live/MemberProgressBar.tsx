import { Image, StyleSheet, Text, View } from 'react-native';
import type { CodeDto } from '@/foundation/records';
import { celebProgressBg } from '@/ui/icons/ornaments';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { FLAG_HEIGHT, RaceFlag } from './RaceFlag';
import { BAR_WIDTH, placeFlagAndRunner, type Reference } from './race';

type Props = Reference & {
  userId?: number;
  fantasyPoint?: number;
  maxFantasyPoint?: number;
  contestStatus?: number;
  contestRewardType?: CodeDto;
  onPressAvatarHandler?: () => void;
};

const BAR_HEIGHT = ws(39);
const trackColors = { ahead: colors.hues.orange, behind: colors.hues.peach };

/** A track with a flag at the score to beat, and the user as a runner before or behind it. */
export function MemberProgressBar(props: Props) {
  const { referenceUserId, referenceUserFantasyPoint: reference, fantasyPoint: own } = props;
  const isCelebrityRoom = props.showReferenceUserAtFlag;
  const { flag, runner } = placeFlagAndRunner({ reference, own, top: props.maxFantasyPoint });
  const hasRunner =
    referenceUserId !== undefined && !(isCelebrityRoom && props.userId === referenceUserId);
  const hasMarker = hasRunner && isCelebrityRoom;
  return (
    <View style={styles.race}>
      <RaceFlag {...props} left={flag + ws(19)} />
      <View style={styles.bar}>
        {celebProgressBg({ width: BAR_WIDTH, height: BAR_HEIGHT, color: trackColors.ahead })}
        <View style={styles.behind}>
          {celebProgressBg({ width: flag + 15, height: BAR_HEIGHT, color: trackColors.behind })}
        </View>
        <Image source={icons.celebRoom.crossing} style={[styles.crossing, { left: flag }]} />
        {hasMarker ? (
          <Image source={icons.celebRoom.line} style={[styles.marker, { left: runner }]} />
        ) : null}
      </View>
      {hasRunner ? (
        <Image
          source={icons.celebRoom.runner}
          aria-label="我的位置"
          style={[styles.runner, { left: runner - ws(18) }]}
        />
      ) : null}
      <View style={styles.scores}>
        <Text style={[styles.score, { left: flag + 5 }]}>{reference ?? '－'} 分</Text>
        {/* The labels of two equal scores would overlap. */}
        {hasMarker && own !== reference ? (
          <Text style={[styles.score, styles.own, { left: runner + 5 }]}>{own ?? 0} 分</Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  race: { alignSelf: 'center', width: BAR_WIDTH },
  bar: { height: BAR_HEIGHT },
  behind: { position: 'absolute' },
  crossing: { position: 'absolute', width: ws(76), height: BAR_HEIGHT },
  marker: { position: 'absolute', bottom: -ws(24), width: ws(6), height: ws(24) },
  runner: { position: 'absolute', top: FLAG_HEIGHT - ws(16), width: ws(34), height: ws(50) },
  scores: { height: 24 },
  score: {
    ...fonts.number,
    position: 'absolute',
    top: 3,
    width: ws(120),
    fontSize: ws(22),
    color: colors.dark.text,
  },
  own: { color: colors.accent },
});
