/*
 * Draws a menu of help topics as a column of cards, each with an icon, a title and a chevron. The
 * two exported screens differ just in the list they hand to `TopicMenu`, and a press goes through
 * `openTopic` with the screen's own `jump`.
 */
import { Image, StyleSheet, Text } from 'react-native';
import type { BaseScreenProps, Jump } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { hs, ws } from '@/ui/kit/units';
import { helpStyles } from '../helpTheme';
import { esportsScoring, type MenuTopic, openTopic, questions } from './topics';

/**
 * The topic's text is key, accessible name and title at once, so two topics of one menu must not
 * share it. The tint is applied after the icon's size and recolours just the icons marked for it.
 */
const TopicMenu = ({ topics, jump }: { topics: MenuTopic[]; jump: Jump }) => (
  <ScrollPage style={helpStyles.page} contentContainerStyle={[helpStyles.menu, styles.rows]}>
    {topics.map(topic => (
      <Touchable
        key={topic.text}
        aria-label={topic.text}
        style={styles.row}
        onPress={() => openTopic(jump, topic)}
      >
        <Image
          source={topic.icon}
          resizeMode="contain"
          style={[styles.icon, topic.isTinted && helpStyles.tinted]}
        />
        <Text style={styles.title}>{topic.text}</Text>
        <Icon name="chevron-right" size={14} color="#454a5f80" />
      </Touchable>
    ))}
  </ScrollPage>
);

export const QuestionList = ({ jump }: BaseScreenProps) => (
  <TopicMenu topics={questions} jump={jump} />
);
export const HowToPlaySubMenu = ({ jump }: BaseScreenProps) => (
  <TopicMenu topics={esportsScoring} jump={jump} />
);

/**
 * `flex: 1` on the title takes up the free width and so pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  rows: { gap: hs(25), paddingHorizontal: ws(25) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: hs(115),
    paddingHorizontal: space.l,
    borderRadius: 5,
    backgroundColor: colors.light.card,
  },
  icon: { width: 20, height: 20 },
  title: { ...text.body, ...fonts.semibold, flex: 1, color: colors.light.text },
});
