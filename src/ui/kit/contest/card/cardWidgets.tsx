/*
 * Supplies the small pieces that card bodies draw: text tags, the start time, the full mark and
 * the checkbox. `enhanceContestItemWithWidgets` bundles them into an object that `contestItemHoc`
 * spreads into the view model, so bodies call them as props. Most are independent of the contest
 * until called, but the checkbox is bound to its title, selection and handler when the bundle is
 * made.
 */
import type { ReactElement } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getHourDiff } from '@/foundation/dates';
import type { ContestDto } from '@/foundation/records';
import { SvgIcons } from '@/ui/icons';
import { Touchable } from '../../buttons/Touchable';
import { Selector } from '../../forms/Selector';
import { useClock } from '../../hooks/useClock';
import { DateTime } from '../../text/DateTime';
import { colors, fonts } from '../../theme';
import { onPhone, ws } from '../../units';
import { TimeCounter } from '../labels/TimeCounter';
import { TextTag } from '../tags/TextTag';

/** A card shows a countdown when its contest starts within this many hours. */
const HOURS_OF_COUNTDOWN = 12;

/**
 * The element carries its own key, so it can be placed in an array of tags. With `showDot` false a
 * given `dotColor` is dropped, and without a `fontSize` the size is left to `TextTag`.
 */
function renderTextTag(
  key: string,
  text: string | undefined,
  dotColor?: string,
  containerStyle: StyleProp<ViewStyle> = {},
  showDot = true,
  textColor = colors.greys.tag,
  fontSize?: number,
): ReactElement {
  return (
    <TextTag
      key={key}
      text={text}
      dotColor={showDot ? dotColor : undefined}
      style={containerStyle}
      textStyle={[{ color: textColor }, fontSize ? { fontSize } : null]}
    />
  );
}

type TimeTagProps = { startTime: string; isFull: boolean; textStyle?: StyleProp<TextStyle> };

/**
 * A component and not a plain render function, because it calls the hook `useClock`.
 */
function TimeTag({ startTime, isFull, textStyle }: TimeTagProps) {
  // The bound is exclusive: a difference of 11 counts as soon, 12 does not. A negative difference
  // counts as soon too.
  const isSoon = useClock(() => getHourDiff(startTime) < HOURS_OF_COUNTDOWN);
  // A full contest shows its date even when it starts soon. `textStyle` applies to the date, not
  // to the countdown.
  if (isSoon && !isFull) return <TimeCounter lite comingTime={startTime} style={styles.time} />;
  return (
    <Text style={[styles.time, styles.start, textStyle]}>
      <DateTime time={startTime} />
      开赛
    </Text>
  );
}

function renderTimeTag(contest: ContestDto, textStyle?: StyleProp<TextStyle>): ReactElement | null {
  const { startTime, curParticipant = 0, maxParticipant = 0 } = contest;
  if (!startTime) return null;
  // A missing maximum counts as 0, so such a contest is treated as full and shows a date, never a
  // countdown.
  const isFull = curParticipant >= maxParticipant;
  return <TimeTag key="time" startTime={startTime} isFull={isFull} textStyle={textStyle} />;
}

const renderOneVsOneTag = () =>
  renderTextTag('1v1tag', '1v1 单挑', undefined, styles.oneVsOne, false, colors.white);

const renderFullIcon = () => <View style={styles.full}>{SvgIcons.getFullTagIcon()}</View>;

/**
 * A subset of the view model's fields, which lets `contestItemHoc` pass the whole model.
 */
type Choice = {
  title: string;
  isSelected?: boolean;
  onSelect?: (isSelected: boolean) => void;
};

/**
 * Keeps no state: a press reports the opposite of the current `isSelected`, and the tick changes
 * once the list passes the new value back. Without `onSelect` there is no checkbox at all.
 */
function renderSelectBox({ title, isSelected = false, onSelect }: Choice) {
  if (!onSelect) return null;
  return (
    <View style={styles.selectColumn}>
      <Touchable
        role="checkbox"
        aria-checked={isSelected}
        aria-label={`选择${title}`}
        hitSlop={{ left: 8, right: 8 }}
        style={styles.selectArea}
        onPress={() => onSelect(!isSelected)}
      >
        <Selector
          isSelected={isSelected}
          checkIconRadius={ws(23)}
          iconSize={12}
          style={styles.check}
        />
      </Touchable>
    </View>
  );
}

/** The render functions that the card bodies share. */
export const enhanceContestItemWithWidgets = (choice: Choice) => ({
  renderTextTag,
  renderTimeTag,
  renderOneVsOneTag,
  renderFullIcon,
  renderSelectBox: () => renderSelectBox(choice),
});

/**
 * Derived from the returned object, so a widget added there also appears in
 * `ContestItemViewModel`.
 */
export type ContestItemWidgets = ReturnType<typeof enhanceContestItemWithWidgets>;

const styles = StyleSheet.create({
  time: { marginRight: ws(30) },
  start: { ...fonts.semibold, fontSize: onPhone(11, 12), color: colors.greys.silver },
  oneVsOne: {
    minWidth: ws(140),
    justifyContent: 'center',
    paddingLeft: 5,
    backgroundColor: '#5941FF',
  },
  full: { position: 'absolute', top: 0, right: 0 },
  selectColumn: { width: ws(80) },
  selectArea: { width: ws(80), height: ws(90), paddingTop: 10, alignItems: 'center' },
  check: { borderWidth: 2, borderColor: 'white' },
});
