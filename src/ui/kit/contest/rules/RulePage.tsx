import type { ReactNode } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { renderScrollPage } from '../../insets/renderScrollPage';
import { colors, fonts } from '../../theme';
import { onPhone, ws } from '../units';
import { RuleCard } from './RuleCard';

export type RulePageProps = {
  style?: StyleProp<ViewStyle>;
  /** Laid over every card. */
  cardStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** On a last card of their own. */
  children?: ReactNode;
};

type Props = RulePageProps & { rules: ReactNode };

/**
 * The rules of a kind of room. Prize lists come as children, and a list inside a plain scroll view
 * would draw all its rows, so the page is a list itself.
 */
export function RulePage({ rules, style, cardStyle, contentContainerStyle, children }: Props) {
  return (
    <FlatList
      renderScrollComponent={renderScrollPage}
      data={null}
      renderItem={null}
      style={[styles.page, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      ListHeaderComponent={
        <View style={styles.cards}>
          {rules}
          {children ? (
            <RuleCard hideWatermark style={[styles.lastCard, cardStyle]}>
              {children}
            </RuleCard>
          ) : null}
        </View>
      }
    />
  );
}

/** Texts and distances that the rule pages share. */
export const rules = StyleSheet.create({
  card: { marginBottom: ws(26) },
  heading: { textAlign: 'center', marginVertical: ws(20) },
  text: {
    ...fonts.regular,
    fontSize: onPhone(12, 14),
    color: colors.light.text,
    letterSpacing: 2.3,
    lineHeight: 22,
  },
  highlight: { color: 'rgb(255, 115, 41)' },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.grounds.rules },
  content: { paddingTop: ws(25), paddingBottom: ws(50), paddingHorizontal: ws(36) },
  cards: { alignItems: 'center' },
  lastCard: { paddingBottom: ws(8) },
});
