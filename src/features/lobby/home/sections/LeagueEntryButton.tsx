import { memo } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { getCountDownToNow } from '@/foundation/dates';
import { HomeIcons } from '@/ui/icons/home';
import { SvgIconBox } from '@/ui/icons/SvgIconBox';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { useClock } from '@/ui/kit/hooks/useClock';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { ENTRY_BUTTON_GAP, ENTRY_BUTTON_HEIGHT, ENTRY_BUTTON_WIDTH } from './sizes';

const SOON_HOURS = 5;

function startsSoon(time?: string): boolean {
  const left = getCountDownToNow(time);
  return left !== undefined && left.asHours() < SOON_HOURS;
}

type Props = {
  sportsId: number;
  /** Start time of the league's next contest. Without it the button is disabled. */
  earliestTime?: string;
  onPress: (sportsId: number) => void;
};

/** Opens one league's contest list. */
export const LeagueEntryButton = memo(function LeagueEntryButton(props: Props) {
  const { sportsId, earliestTime, onPress } = props;
  const isDisabled = !earliestTime;
  const isSoon = useClock(() => startsSoon(earliestTime));
  const title = ContestUIUtils.getHomeSportsArray()[sportsId]?.title;
  return (
    <Touchable
      aria-label={title}
      disabled={isDisabled}
      style={styles.cell}
      onPress={() => onPress(sportsId)}
    >
      <SvgIconBox svgFn={HomeIcons.tabBtnBg} {...size} style={styles.button}>
        <Image
          source={ContestUIUtils.getSportsUiContextBySportsId(sportsId)?.logo}
          style={[styles.logo, isDisabled && styles.dimmed]}
        />
        <Text numberOfLines={1} style={[styles.label, isDisabled && styles.dimmedLabel]}>
          {title}
        </Text>
        {isSoon ? <Image source={icons.home.hourglass} style={styles.hourglass} /> : null}
      </SvgIconBox>
    </Touchable>
  );
});

const size = { width: ENTRY_BUTTON_WIDTH, height: ENTRY_BUTTON_HEIGHT - ENTRY_BUTTON_GAP };

const styles = StyleSheet.create({
  cell: { width: ENTRY_BUTTON_WIDTH, height: ENTRY_BUTTON_HEIGHT },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.round,
    // The border keeps the outline visible on dark parts of the background image.
    borderColor: 'rgba(255,255,255,0.12)',
  },
  logo: { width: ws(58), height: ws(58), marginRight: 8, resizeMode: 'contain' },
  dimmed: { opacity: 0.2 },
  label: { ...fonts.medium, fontSize: onPhone(11, 14), color: colors.dark.text },
  dimmedLabel: { color: colors.light.quiet },
  hourglass: { width: 12, height: 16, marginLeft: 6, resizeMode: 'contain' },
});
