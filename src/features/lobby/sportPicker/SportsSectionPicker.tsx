import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SportsIdToGroupMap } from '@/foundation/constants';
import { RadioButtonGroup, type RadioButtonItem } from '@/ui/kit/forms/RadioButtonGroup';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { type SportButton, type SportsSection, sections } from './sections';

type Props = {
  /** The league to highlight. */
  sportsId?: number;
  onPressHandler?: (item: RadioButtonItem<number>, index: number, wasActive: boolean) => void;
  /** Adds styles, the disabled state and the start time to each button. */
  transformButtonFunc?: (button: SportButton) => RadioButtonItem<number>;
  /** Puts the current league's section first, without its title. */
  autoChangeSequence?: boolean;
  /** Uses dark titles, for a light background. */
  isDarkTitle?: boolean;
  sectionContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

const ROW_WIDTH = ws(558);
const CELL_WIDTH = ROW_WIDTH / 3;
/** An id that matches no league, so that nothing is highlighted. */
const NO_LEAGUE = 0;

function inOrder(sportsId: number): readonly SportsSection[] {
  const group = SportsIdToGroupMap[sportsId];
  const current = sections.filter(section => section.group === group);
  return current.length ? [...current, ...sections.filter(other => other.group !== group)] : [];
}

/**
 * The league buttons in their three sport groups. A press doesn't move the highlight, because every
 * caller navigates away or closes the picker.
 */
export function SportsSectionPicker(props: Props) {
  const { autoChangeSequence = false, isDarkTitle = false, onPressHandler } = props;
  const [sportsId, setSportsId] = useState(props.sportsId ?? NO_LEAGUE);
  const [highlighted] = useState(sportsId);
  const { transformButtonFunc = plainButton } = props;

  const press = (item: RadioButtonItem<number>, index: number, wasActive: boolean) => {
    setSportsId(item.value ?? NO_LEAGUE);
    onPressHandler?.(item, index, wasActive);
  };

  const shown = autoChangeSequence ? inOrder(sportsId) : sections;
  return (
    <View style={[styles.picker, props.style]}>
      {shown.map((section, index) => (
        <View key={section.group} style={[styles.section, props.sectionContainerStyle]}>
          {autoChangeSequence && index === 0 ? null : (
            <SectionTitle section={section} isDark={isDarkTitle} />
          )}
          <RadioButtonGroup
            items={section.buttons.map(transformButtonFunc)}
            targetValue={highlighted}
            ignoreLocalActiveValue
            containerWidth={ROW_WIDTH}
            itemWidth={CELL_WIDTH}
            buttonContainerStyle={styles.cell}
            onPressHandler={press}
          />
        </View>
      ))}
    </View>
  );
}

const SectionTitle = ({ section, isDark }: { section: SportsSection; isDark: boolean }) => (
  <View style={[styles.title, isDark && styles.leftTitle]}>
    {isDark ? section.lightGlyph() : section.glyph()}
    <Text role="heading" style={[styles.titleText, isDark && styles.darkText]}>
      {section.title}
    </Text>
  </View>
);

const plainButton = (button: SportButton): RadioButtonItem<number> => ({
  ...button,
  buttonStyle: styles.plain,
  inactiveBtnStyle: styles.plain,
  textStyle: styles.plainText,
  inactiveTextStyle: styles.plainText,
});

const styles = StyleSheet.create({
  picker: { alignItems: 'center' },
  section: { alignItems: 'center', marginBottom: space.s },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: ROW_WIDTH,
    marginVertical: space.m,
  },
  leftTitle: { justifyContent: 'flex-start' },
  titleText: { ...text.heading, marginLeft: space.s, color: colors.dark.text },
  darkText: { color: colors.black },
  cell: { marginBottom: space.m },
  plain: {
    width: CELL_WIDTH - space.m,
    height: TOUCH_TARGET,
    borderRadius: radius.m,
    borderColor: colors.dark.line,
    backgroundColor: colors.dark.card,
  },
  plainText: { letterSpacing: 0, color: colors.dark.text },
});
