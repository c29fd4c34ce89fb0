import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { GENERAL_STATUS_BAR_HEIGHT, IsLargePhone } from '@/foundation/constants';
import { getCountDownToNow } from '@/foundation/dates';
import type { PictureSource } from '@/foundation/records';
import type { Navigator } from '@/platform/navigation/types';
import { NavBar } from '@/shell/navigation/navBars';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { TimeCounter } from '@/ui/kit/contest/labels/TimeCounter';
import { ContestRule } from '@/ui/kit/contest/rules/ContestRule';
import { onPhone, ws } from '@/ui/kit/contest/units';
import { colors, radius, space, text } from '@/ui/kit/theme';
import type { ContestInfoContext } from './context';

type Props = {
  navigator: Navigator;
  sportsId?: number;
  /** In place of the sport's picture. */
  tbg?: PictureSource;
  /** Without a start time only the picture and the way back are there. */
  context: ContestInfoContext;
  createRightButton?: () => ReactNode;
};

/** When a contest begins, and what it is in four figures. */
export function InfoHeader({ navigator, sportsId, tbg, context, createRightButton }: Props) {
  const isThere = !!context.startTime;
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
        renderRightButton={() => isThere && createRightButton?.()}
      />
      {isThere ? (
        <View style={styles.content}>
          {/* After the start it would show three empty cards. */}
          {getCountDownToNow(context.startTime ?? '') ? (
            <View style={styles.counter}>
              <TimeCounter
                useCardBackground
                comingTime={context.startTime}
                numberStyle={styles.figure}
              />
            </View>
          ) : null}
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

/** Where the status bar is higher, under a notch, the header is too. */
const NOTCH = Math.max(0, GENERAL_STATUS_BAR_HEIGHT - 20);
const HEIGHT = ws(IsLargePhone ? 340 : onPhone(400, 365)) + NOTCH;

const styles = StyleSheet.create({
  header: { height: HEIGHT, backgroundColor: '#8d8f9a' },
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
