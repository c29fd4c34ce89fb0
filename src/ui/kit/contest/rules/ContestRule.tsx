import { memo, type ReactNode } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { shortenNumber } from '@/foundation/contestRules';
import { createDateTimeString } from '@/foundation/dates';
import type { CodeDto } from '@/foundation/records';
import { useClock } from '../../hooks/useClock';
import { icons } from '../../registries/icons';
import { fonts } from '../../theme';
import { onPhone } from '../../units';
import { getFeeMark } from '../tables/feeMark';

type Props = {
  startTime?: string | number;
  entryFee?: number | string;
  entryFeeTypesSet?: CodeDto[];
  curParticipant?: number;
  /** Absent for a contest without a limit. */
  maxParticipant?: number;
  totalPrize?: number | string;
  rewardTypeName?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** More digits than this need a smaller font, or the figures run into each other on narrow phones. */
const MOST_LARGE_DIGITS = 16;

/** A strip of four figures: entry fee, participants, prize and start time. */
export const ContestRule = memo(function ContestRule(props: Props) {
  const { startTime, curParticipant, maxParticipant, textColor: color = '#1f222f' } = props;
  const places = onPhone(shortenNumber(maxParticipant), maxParticipant);
  const digits = [props.entryFee, curParticipant, places, props.totalPrize].join('');
  const look = { color, isSmall: digits.length > MOST_LARGE_DIGITS };
  return (
    <View style={[styles.strip, props.style]}>
      <Column
        {...look}
        picture={getFeeMark(props).icon}
        pictureStyle={styles.narrow}
        caption="入场费"
      >
        {props.entryFee}
      </Column>
      <Column {...look} picture={icons.participant} pictureStyle={styles.narrow} caption="人数">
        {curParticipant}
        {maxParticipant ? `/${places}` : ''}
      </Column>
      <Column {...look} picture={icons.trophy} caption={props.rewardTypeName || '奖池'}>
        {props.totalPrize}
      </Column>
      <StartColumn {...look} startTime={startTime} />
    </View>
  );
});

/** Shows a near day ("今天") beside the time, and a later date instead of the time. */
function StartColumn({ startTime, ...look }: Look & { startTime?: string | number }) {
  const [day = '', time = ''] = useClock(() => createDateTimeString(startTime)).split(' ');
  const isDate = day.includes('/');
  return (
    <Column
      {...look}
      picture={icons.clock}
      caption="开赛时间"
      besideFigure={isDate ? undefined : day}
    >
      {isDate ? day : time}
    </Column>
  );
}

type Look = { color: string; isSmall: boolean };

type ColumnProps = Look & {
  picture: (typeof icons)['clock'];
  pictureStyle?: StyleProp<ImageStyle>;
  caption: string;
  /** A short word, written from top to bottom. */
  besideFigure?: string;
  children: ReactNode;
};

/**
 * The figures fill narrow phones already, so they don't grow with the system's fonts, and the captions
 * only a little.
 */
const Column = ({ color, isSmall, picture, pictureStyle, caption, ...props }: ColumnProps) => (
  <View style={styles.column}>
    <View>
      <Text
        numberOfLines={1}
        allowFontScaling={false}
        style={[styles.figure, isSmall && styles.small, { color }]}
      >
        {props.children}
      </Text>
      {props.besideFigure ? (
        <Text allowFontScaling={false} style={[styles.beside, { color }]}>
          {props.besideFigure}
        </Text>
      ) : null}
    </View>
    <View style={styles.caption}>
      <Image source={picture} style={[styles.picture, pictureStyle, { tintColor: color }]} />
      <Text numberOfLines={1} maxFontSizeMultiplier={1.15} style={[styles.captionText, { color }]}>
        {caption}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    flexWrap: 'nowrap',
    alignItems: 'center',
    justifyContent: 'space-around',
    padding: 15,
    backgroundColor: 'transparent',
  },
  column: { alignItems: 'center' },
  figure: { ...fonts.number, fontSize: onPhone(21, 25), letterSpacing: -0.5 },
  small: { fontSize: 21 },
  beside: { position: 'absolute', width: 12, right: -16, top: 5, fontSize: 12, lineHeight: 13 },
  caption: { flexDirection: 'row', alignItems: 'center', height: 20, marginTop: 7 },
  picture: { width: 14, height: 14, marginRight: 3, resizeMode: 'contain' },
  narrow: { width: 12 },
  captionText: { fontSize: 13 },
});
