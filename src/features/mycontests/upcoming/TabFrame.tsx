import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UserContestDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, radius } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { CONTEST_TAB_HEIGHT, type RowContext } from './rowContext';
import { SportsMark } from './SportsMark';

export type TabProps = {
  entry: UserContestDto;
  /** The tab is a card's header, not a row in an expanded group. */
  isHeader?: boolean;
  context: RowContext;
  /** Must set the height when the tab is in an expandable group. */
  style?: StyleProp<ViewStyle>;
};

type Props = {
  sportsId?: number;
  isHeader?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  /** The tags or the creator, shown in the top line. */
  marks: ReactNode;
  children: ReactNode;
};

/** The frame that `ContestTab` and `PendingTab` share: size, top line and press handler. */
export const TabFrame = ({ sportsId, isHeader, style, onPress, marks, children }: Props) => (
  <View style={[styles.place, style]}>
    <Touchable style={[styles.tab, isHeader ? styles.header : styles.inGroup]} onPress={onPress}>
      <View style={styles.top}>
        {isHeader ? <SportsMark sportsId={sportsId} /> : null}
        {marks}
      </View>
      {children}
    </Touchable>
  </View>
);

export const tagLook = StyleSheet.create({
  tag: { height: 16, backgroundColor: colors.dark.line },
  text: { fontSize: 10, color: 'white' },
});

const styles = StyleSheet.create({
  place: { height: CONTEST_TAB_HEIGHT, justifyContent: 'center' },
  tab: { justifyContent: 'space-evenly', paddingVertical: 4 },
  header: { width: ws(650), height: CONTEST_TAB_HEIGHT, paddingLeft: 10 },
  inGroup: {
    width: ws(490),
    height: CONTEST_TAB_HEIGHT - 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.dark.line,
    borderRadius: radius.m,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
