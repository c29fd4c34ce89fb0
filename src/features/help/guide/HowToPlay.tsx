/*
 * Draws the user guide: a card of popular questions above a card that lists topics by category.
 * Both take their entries from `./topics` and draw them with `renderTopics`, whose rows navigate
 * through `openTopic`. The button in the navigation bar leaves navigation alone and opens the
 * intro tutorial through the store instead.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { showIntroTutorial } from '@/service/state/popupUI';
import { RenderNavRightBtn } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { hs, ws } from '@/ui/kit/units';
import { helpStyles } from '../helpTheme';
import { categoryList, hotQuestions, openTopic, type Topic } from './topics';

/**
 * `jump` serves the topics and categories, while `navigator` is just handed to the bar.
 */
export function HowToPlay({ jump, navigator }: ScreenProps<'Setting.HowToPlay'>) {
  const dispatch = useDispatch();
  // The action that shows the tutorial also carries the callback that hides it. Without that
  // callback, whoever ends the tutorial would have to know how to clear the visible flag.
  const openTutorial = () => {
    const onTutorialEnd = () => dispatch(showIntroTutorial({ visible: false }));
    dispatch(showIntroTutorial({ visible: true, onTutorialEnd }));
  };

  // Serves both cards: with dots for the popular questions, without dots but indented for the
  // categories. The line between rows is the top border of each row after the first, so three
  // topics get two lines and none touches the card's title or the category's edge. The text is the
  // React key, so it must be unique within a list.
  const renderTopics = (topics: Topic[], hasDots: boolean) =>
    topics.map((topic, index) => (
      <Touchable
        key={topic.text}
        style={[styles.topic, !hasDots && styles.indented, index > 0 && styles.divided]}
        onPress={() => openTopic(jump, topic)}
      >
        {hasDots ? <View style={helpStyles.dot} /> : null}
        <Text style={styles.topicText}>{topic.text}</Text>
      </Touchable>
    ));

  // Pressing the left cell of a category opens the same full question list whichever category it
  // is. The topics on the right lead to their own pages.
  return (
    <View style={helpStyles.page}>
      <NavBar
        navigator={navigator}
        title="用户指南"
        renderRightButton={() => (
          <RenderNavRightBtn
            icon={icons.home.lightningRod}
            iconStyle={styles.rod}
            text="教程"
            onPress={openTutorial}
          />
        )}
      />
      <ScrollPage contentContainerStyle={[helpStyles.menu, styles.cards]}>
        <Card icon={icons.settings.hotQuestion} title="热门问题">
          {renderTopics(hotQuestions, true)}
        </Card>
        <Card icon={icons.settings.category} title="分类指南">
          <View style={styles.table}>
            {categoryList.map(({ leftText, leftIcon, iconStyle, rightList }) => (
              <View key={leftText} style={styles.category}>
                <Touchable
                  style={styles.left}
                  onPress={() => jump('Setting.HowToPlay.QuestionList')}
                >
                  <Image source={leftIcon} resizeMode="contain" style={iconStyle} />
                  <Text style={styles.name}>{leftText}</Text>
                </Touchable>
                <View style={styles.right}>{renderTopics(rightList, false)}</View>
              </View>
            ))}
          </View>
        </Card>
      </ScrollPage>
    </View>
  );
}

type CardProps = { icon: ImageSourcePropType; title: string; children: ReactNode };

/**
 * Gives both cards the same title row and side padding. The children bring their own spacing below
 * it.
 */
const Card = ({ icon, title, children }: CardProps) => (
  <View style={styles.card}>
    <View style={styles.titleRow}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

/**
 * The thinnest line the platform can draw, so its width differs with the screen's density.
 */
const { hairlineWidth } = StyleSheet;
/**
 * The light line parts topics within a category and the two columns.
 */
const HAIRLINE = '#e6e3e3';
/**
 * The darker line parts the categories and closes the table at the bottom.
 */
const RULE = '#8f8f8f';

/**
 * Each category draws its top border and the table adds the last bottom one, so no line is
 * doubled. The columns share the width 1 to 3. A topic is 40 high, so a category of three topics
 * is about 120 high, and its left cell stretches to match and centres its icon and name.
 */
const styles = StyleSheet.create({
  rod: { width: ws(30), height: ws(30) },
  cards: { gap: hs(10) },
  card: { paddingHorizontal: 20, backgroundColor: colors.light.card },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: space.s, height: 52 },
  icon: { width: 24, height: 27 },
  title: { ...text.body, ...fonts.semibold, color: colors.light.text },
  topic: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 40 },
  indented: { paddingLeft: space.l },
  divided: { borderTopWidth: hairlineWidth, borderTopColor: HAIRLINE },
  topicText: { ...text.body, color: '#6E7182' },
  table: { marginBottom: 20, borderBottomWidth: hairlineWidth, borderBottomColor: RULE },
  category: { flexDirection: 'row', borderTopWidth: hairlineWidth, borderTopColor: RULE },
  left: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.xs },
  name: {
    ...fonts.semibold,
    maxWidth: 60,
    fontSize: 13,
    lineHeight: 18,
    color: colors.light.text,
    textAlign: 'center',
  },
  right: { flex: 3, borderLeftWidth: hairlineWidth, borderLeftColor: HAIRLINE },
});
