import { StyleSheet, Text, View } from 'react-native';
import { IsSmallPhone } from '@/foundation/constants';
import { getSimplifiedNick } from '@/foundation/helpers';
import type { ContestParticipantDto } from '@/foundation/records';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Props = { own: ContestParticipantDto; other: ContestParticipantDto; places?: number };

/** The two users of a comparison, with their ranks and scores. */
export function ComparisonHeading({ own, other, places }: Props) {
  const sides = [own, other];
  const isCramped =
    IsSmallPhone && sides.some(({ user }) => getSimplifiedNick(user?.nick).length >= 8);
  return (
    <View style={styles.heading}>
      {sides.map(side => (
        <View key={side.id} style={[styles.side, side === other && styles.mirrored]}>
          <RoundPicture url={side.user?.avatarUrl} diameter={42} style={styles.avatar} />
          <View style={[styles.texts, side === other && styles.atEnd]}>
            <Text numberOfLines={1} style={[styles.nick, isCramped && styles.smallNick]}>
              {getSimplifiedNick(side.user?.nick)}
            </Text>
            <Text style={styles.quiet}>{places ? `${side.ranking || 1}/${places}` : ''}</Text>
            <Text style={styles.quiet}>
              <Text style={styles.score}>{side.fantasyPoint ?? 0}</Text>
              {'\u00a0分'}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', gap: space.s, height: ws(160), paddingHorizontal: space.m },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  mirrored: { flexDirection: 'row-reverse' },
  avatar: { backgroundColor: colors.dark.line },
  texts: { flex: 1 },
  atEnd: { alignItems: 'flex-end' },
  nick: { ...text.small, maxWidth: '100%', color: colors.dark.text },
  smallNick: { fontSize: 9 },
  quiet: { ...text.small, color: colors.dark.quiet },
  score: { ...fonts.numberBold, fontSize: 20, lineHeight: 24, color: colors.dark.text },
});
