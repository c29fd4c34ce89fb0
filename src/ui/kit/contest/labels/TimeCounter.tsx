import { Fragment, memo } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { type TimeLeft, useCountdown } from '../../hooks/useCountdown';
import { icons } from '../../registries/icons';
import { colors, fonts } from '../../theme';
import { onPhone } from '../../units';

type Props = {
  /** ISO 8601, or seconds since 1970. */
  comingTime?: string | number;
  /** Uses the short form ("02:05:09") when less than a day is left. */
  lite?: boolean;
  /** Puts each figure of the full form on a small white card. */
  useCardBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  numberStyle?: StyleProp<TextStyle>;
  /** The style of the unit words, and of the colons in the short form. */
  unitStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  cardStyle?: StyleProp<ViewStyle>;
};

/** A countdown to `comingTime`. */
export const TimeCounter = memo(function TimeCounter(props: Props) {
  const left = useCountdown(props.comingTime);
  return props.lite && left.days === 0 ? (
    <ShortForm {...props} left={left} />
  ) : (
    <FullForm {...props} left={left} />
  );
});

type FormProps = Props & { left: TimeLeft };

const isOver = ({ days, hours, minutes, seconds }: TimeLeft) =>
  !(days || hours || minutes || seconds);

const twoDigits = (value: number) => String(value).padStart(2, '0');

function ShortForm({ left, ...props }: FormProps) {
  if (isOver(left)) return null;
  const { hours, minutes, seconds } = left;
  const figures = hours ? [hours, minutes, seconds] : [minutes, seconds];
  const isSoon = hours < 1;
  return (
    <View role="timer" style={props.style}>
      <View style={styles.row}>
        <Image
          source={icons.sandlass}
          style={[styles.hourglass, styles.greyGlass, props.imageStyle, isSoon && styles.redGlass]}
        />
        {figures.map((figure, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the figures never change order
          <Fragment key={index}>
            {index ? (
              <Text style={[styles.shortFigure, props.unitStyle, isSoon && styles.red]}>:</Text>
            ) : null}
            <Text style={[styles.shortFigure, props.numberStyle, isSoon && styles.red]}>
              {twoDigits(figure)}
            </Text>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

function FullForm({ left, ...props }: FormProps) {
  const { days, hours, minutes, seconds } = left;
  const parts: [number, string][] = days
    ? [
        [days, '天'],
        [hours, '时'],
        [minutes, '分'],
      ]
    : [
        [hours, '时'],
        [minutes, '分'],
        [seconds, '秒'],
      ];
  return (
    <View role="timer" style={[styles.full, props.style]}>
      <View style={[styles.row, styles.atEnd]}>
        <Image source={icons.sandlass} style={[styles.hourglass, props.imageStyle]} />
        {parts.map(([value, unit]) => (
          <Fragment key={unit}>
            <View style={props.useCardBackground && [styles.card, props.cardStyle]}>
              <Text style={[styles.figure, props.numberStyle]}>{isOver(left) ? '' : value}</Text>
            </View>
            <Text style={[styles.unit, props.unitStyle]}>{unit}</Text>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  atEnd: { justifyContent: 'flex-end' },
  hourglass: { width: 8.25, height: 11, marginRight: 2.5 },
  greyGlass: { tintColor: colors.greys.silver },
  redGlass: { tintColor: colors.hues.urgent },
  red: { color: colors.hues.urgent },
  figure: { ...fonts.number, fontSize: onPhone(19, 25), color: 'white', letterSpacing: 1.25 },
  shortFigure: {
    ...fonts.numberBold,
    fontSize: 15,
    letterSpacing: 1.25,
    color: colors.greys.silver,
  },
  unit: {
    ...fonts.medium,
    fontSize: 11,
    color: 'white',
    letterSpacing: 0.27,
    textAlign: 'center',
    alignSelf: 'flex-end',
    marginBottom: 3,
  },
  card: {
    width: 34,
    height: 34,
    marginHorizontal: 3,
    borderRadius: 2,
    backgroundColor: 'rgb(255,255,255)',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
