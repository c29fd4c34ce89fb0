import { ScrollView, StyleSheet } from 'react-native';
import { height, NAVBAR_HEIGHT } from '@/foundation/constants';
import { onPhone } from '@/ui/kit/contest/units';
import { space, TOUCH_TARGET } from '@/ui/kit/theme';
import { SportsSectionPicker } from '../sportPicker/SportsSectionPicker';
import { withStartTimes } from '../sportPicker/startTimes';

type Props = {
  sportsId: number;
  slates: Parameters<typeof withStartTimes>[0];
  onSelect: (sportsId?: number) => void;
};

/** The leagues to change to. */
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
  // A strip of the list stays to be touched.
  section: { flexGrow: 0, maxHeight: height - NAVBAR_HEIGHT - TOUCH_TARGET },
  content: { paddingTop: onPhone(space.s, space.l) },
});
