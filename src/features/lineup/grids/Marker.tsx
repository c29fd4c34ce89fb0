import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { getSimplifiedName } from '@/foundation/helpers';
import { colors, fonts } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { isTeam, PlayerPhoto } from '../players/labels/PlayerPhoto';
import type { PlayerRecord } from '../players/types';

type Props = {
  player: PlayerRecord;
  name?: string;
  /** The name is truncated at this width; a Chinese character counts as 2. */
  nameWidth: number;
  badge?: ReactNode;
  diameter: number;
  /** Crops the photo to fill the disc, instead of fitting it on white. */
  isFilled?: boolean;
  /** An image around the disc, `extra` points larger than it. */
  frame?: { source: ImageSourcePropType; extra: number };
  /** A negative margin that pulls the frame towards the badge and the name towards the photo. */
  raisedBy?: number;
  tournament?: string;
  showScore?: boolean;
  /** Renders the score after the name instead of below it. */
  scoreBesideName?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const DISC = ws(120);
/** The backing that keeps text legible on any court, pitch or map. */
export const PLATE_COLOR = 'rgba(25,28,39,0.7)';

/** One player on a field or map. */
export function Marker({ player, name, frame, diameter, ...props }: Props) {
  const side = isTeam(player) ? diameter * 0.8 : diameter;
  const disc = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  const framed = diameter + (frame?.extra ?? 0);
  const score = props.showScore ? (player.fantasyPoints ?? 0) : undefined;
  return (
    <View style={[styles.marker, props.style]}>
      {props.badge}
      <View
        style={[
          styles.centre,
          { width: framed, height: framed, marginTop: -(props.raisedBy ?? 0) },
        ]}
      >
        {frame ? (
          <Image source={frame.source} style={[styles.frame, { width: framed, height: framed }]} />
        ) : null}
        <View style={[styles.centre, styles.disc, disc, !props.isFilled && styles.white]}>
          <PlayerPhoto
            player={player}
            url={player.player?.photoUrl}
            resizeMode={props.isFilled && !isTeam(player) ? 'cover' : 'contain'}
            style={{ width: side, height: side }}
          />
        </View>
      </View>
      <View style={[styles.plate, { marginTop: -(props.raisedBy ?? 0) }]}>
        <Text numberOfLines={1} style={styles.name}>
          {getSimplifiedName(name, props.nameWidth)}
          {props.scoreBesideName && score !== undefined ? (
            <Text style={styles.score}> {score}</Text>
          ) : null}
        </Text>
      </View>
      {props.tournament ? (
        <Text numberOfLines={1} style={styles.tournament}>
          {props.tournament}
        </Text>
      ) : null}
      {props.scoreBesideName || score === undefined ? null : (
        <View style={styles.plate}>
          <Text style={styles.score}>{score}</Text>
        </View>
      )}
    </View>
  );
}

export const getShownName = ({ player, nameZhCn, name }: PlayerRecord) =>
  player?.displayName || nameZhCn || name;

const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  centre: { alignItems: 'center', justifyContent: 'center' },
  frame: { position: 'absolute' },
  disc: { overflow: 'hidden' },
  white: { backgroundColor: 'white' },
  plate: {
    maxWidth: '100%',
    paddingHorizontal: 4,
    borderRadius: 3,
    backgroundColor: PLATE_COLOR,
  },
  name: { ...fonts.medium, fontSize: 10, lineHeight: 14, color: 'white' },
  score: { ...fonts.numberBold, fontSize: 12, lineHeight: 14, color: colors.prize },
  tournament: {
    ...fonts.regular,
    maxWidth: '88%',
    marginTop: 2,
    paddingHorizontal: 3,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'white',
    fontSize: 9,
    lineHeight: 12,
    color: 'white',
  },
});
