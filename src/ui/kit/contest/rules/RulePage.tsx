import type { ReactNode } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { renderScrollPage } from '../../insets/renderScrollPage';
import { colors, fonts } from '../../theme';
import { onPhone, ws } from '../../units';
import { RuleCard } from './RuleCard';

export type RulePageProps = {
  style?: StyleProp<ViewStyle>;
  /** Applied to every card. */
  cardStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Rendered in an extra card after the rules. */
  children?: ReactNode;
};

type Props = RulePageProps & { rules: ReactNode };

/**
 * The frame of a room's rules. It is a `FlatList` because its children may be a prize list, which
 * would mount all its rows inside a plain `ScrollView`.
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

/** Styles shared by the rule pages. */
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
