/*
 * Draws round pictures in a row, where a negative right margin pulls each following circle over
 * the one before. Once the row is full, a last circle shows the count. Pictures and count are
 * derived separately: the pictures from the items that have a URL, the count from `totalCount` or
 * from all items. Screen readers get the whole row as one element with the count as its label.
 */
import { memo } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { IsSmallPhone } from '@/foundation/constants';
import { colors, fonts } from '../theme';
import { ws } from '../units';
import { pictureSource } from './pictureSource';

type Props = {
  items?: readonly { avatarUrl?: string }[];
  maxShowCount?: number;
  diameter?: number;
  /** The total, when `items` holds only some of the participants. */
  totalCount?: number;
  avatarStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
};

/**
 * Also lifts the dots from the bottom edge of the last circle.
 */
const overlap = ws(8);

/** Overlapping avatars of the first participants, followed by the total. */
export const AvatarDrawer = memo(function AvatarDrawer(props: Props) {
  const { items, maxShowCount = 4, diameter = ws(64) } = props;
  if (!items?.length) return null;
  // Items without a picture are dropped before the cut, so later ones take their places: of 6
  // items with 2 lacking a URL, 4 pictures remain.
  const pictures = items.flatMap(({ avatarUrl }) => (avatarUrl ? [avatarUrl] : []));
  // The count circle depends on this length. With the default of 4 it appears from four pictures
  // on, and three pictures stand alone.
  const shown = pictures.slice(0, maxShowCount);
  // Items without a picture count as well. The circle shows 100 as it is and 101 as "100+", while
  // the label keeps the exact number.
  const count = props.totalCount ?? items.length;
  const round = { width: diameter, height: diameter, borderRadius: diameter / 2 };

  return (
    <View style={props.style} accessible aria-label={`${count}人参加`}>
      <View style={styles.row}>
        {shown.map((uri, place) => (
          <Image
            // biome-ignore lint/suspicious/noArrayIndexKey: two users may have one picture
            key={place}
            source={pictureSource(uri)}
            resizeMode="cover"
            style={[styles.circle, round, { marginRight: -overlap }, props.avatarStyle]}
          />
        ))}
        {shown.length === maxShowCount ? (
          <View style={[styles.circle, styles.rest, round]}>
            <Text style={styles.count}>{count > 100 ? '100+' : count}</Text>
            <Text style={styles.dots}>...</Text>
          </View>
        ) : null}
      </View>
    </View>
  );
});

/**
 * Shared by the count and the dots, which both have to fit into one circle.
 */
const small = { ...fonts.semibold, fontSize: IsSmallPhone ? 9 : 11, letterSpacing: 0 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: 10 },
  circle: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#eeeeee',
    backgroundColor: colors.light.card,
  },
  rest: { alignItems: 'center', justifyContent: 'center' },
  count: { ...small, color: '#454545' },
  dots: {
    ...small,
    position: 'absolute',
    bottom: overlap,
    lineHeight: 11,
    color: colors.hues.azure,
  },
});
