/*
 * Puts the sport picker into a scroll view of limited height and labels its buttons with start
 * times. It holds no selection of its own: a press passes the button's value to `onSelect`, and
 * the owner decides what changes.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { height, NAVBAR_HEIGHT } from '@/foundation/constants';
import { space, TOUCH_TARGET } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { SportsSectionPicker } from '../sportPicker/SportsSectionPicker';
import { withStartTimes } from '../sportPicker/startTimes';

type Props = {
  sportsId: number;
  /**
   * Typed from the function that consumes it. The panel passes undefined until the start times
   * have loaded.
   */
  slates: Parameters<typeof withStartTimes>[0];
  onSelect: (sportsId?: number) => void;
};

/** The league picker inside the contest list's drop-down panel. */
export const LeagueSection = ({ sportsId, slates, onSelect }: Props) => (
  <ScrollView
    style={styles.section}
    contentContainerStyle={styles.content}
    alwaysBounceVertical={false}
  >
    <SportsSectionPicker
      autoChangeSequence
      sportsId={sportsId}
      transformButtonFunc={withStartTimes(slates)}
      onPressHandler={({ value }) => onSelect(value)}
    />
  </ScrollView>
);

const styles = StyleSheet.create({
  // Leaves room below the panel, so a tap outside can close it.
  section: { flexGrow: 0, maxHeight: height - NAVBAR_HEIGHT - TOUCH_TARGET },
  content: { paddingTop: onPhone(space.s, space.l) },
});
