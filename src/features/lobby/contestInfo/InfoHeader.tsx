import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GENERAL_STATUS_BAR_HEIGHT, IsLargePhone, NAVBAR_HEIGHT } from '@/foundation/constants';
import { getCountDownToNow } from '@/foundation/dates';
import type { PictureSource } from '@/foundation/records';
import type { Navigator } from '@/platform/navigation/types';
import { NavBar } from '@/shell/navigation/navBars';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { TimeCounter } from '@/ui/kit/contest/labels/TimeCounter';
import { ContestRule } from '@/ui/kit/contest/rules/ContestRule';
import { useClock } from '@/ui/kit/hooks/useClock';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { colors, radius, space, text } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import type { ContestInfoContext } from './context';

type Props = {
  navigator: Navigator;
  sportsId?: number;
  /** Overrides the sport's background image. */
  tbg?: PictureSource;
  /** Until it has a start time, only the background and the back button render. */
  context: ContestInfoContext;
  createRightButton?: () => ReactNode;
};

/** A contest's header: the countdown, then fee, participants, prize and start time. */
export function InfoHeader({ navigator, sportsId, tbg, context, createRightButton }: Props) {
  const isLoaded = !!context.startTime;
  const hasStarted = useClock(() => !getCountDownToNow(context.startTime));
  return (
    <ImageBackground
      source={tbg ?? ContestUIUtils.getContestInfoBg(sportsId)}
      resizeMode="cover"
      style={styles.header}
    >
      <NavBar
        navigator={navigator}
        style={styles.bar}
        renderMiddleButton={() => <Tournament name={context.singleTournamentName} />}
        renderRightButton={() => isLoaded && createRightButton?.()}
      />
      {isLoaded ? (
        <View style={styles.content}>
          {/* After the start the countdown would render three empty cards. */}
          {hasStarted ? null : (
            <View style={styles.counter}>
              <TimeCounter
                useCardBackground
                comingTime={context.startTime}
                numberStyle={styles.figure}
              />
            </View>
          )}
          <ContestRule {...context} textColor={colors.dark.text} style={styles.summary} />
        </View>
      ) : null}
    </ImageBackground>
  );
}

const Tournament = ({ name }: { name?: string }) =>
  name ? (
    <View style={styles.tournament}>
      <Text numberOfLines={1} style={styles.tournamentName}>
        {name}
      </Text>
    </View>
  ) : (
    <View />
  );

/** The header grows by the extra height of a status bar with a notch. */
const NOTCH = Math.max(0, GENERAL_STATUS_BAR_HEIGHT - 20);
/** The countdown and the summary need this much below the nav bar, even on the smallest phones. */
const MIN_HEIGHT = NAVBAR_HEIGHT + 116;
const HEIGHT = Math.max(ws(IsLargePhone ? 340 : onPhone(400, 365)) + NOTCH, MIN_HEIGHT);

const styles = StyleSheet.create({
  header: { width: '100%', height: HEIGHT, backgroundColor: '#8d8f9a' },
  bar: { backgroundColor: 'transparent' },
  content: { flex: 1, justifyContent: 'space-evenly' },
  counter: { height: 34, alignItems: 'center' },
  figure: { color: colors.light.text },
  summary: { paddingVertical: 0 },
  tournament: {
    maxWidth: '50%',
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.dark.text,
  },
  tournamentName: { ...text.small, color: colors.dark.text },
});
