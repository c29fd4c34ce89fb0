import { StyleSheet } from 'react-native';
import { TabStyleMenu } from '@/ui/kit/tabs/TabStyleMenu';
import { colors } from '@/ui/kit/theme';
import { RedDot } from './RedDot';

export enum GameMode {
  Contests = 0,
  GuessGames = 1,
}

type Props = { mode: GameMode; hasNewGuessGame: boolean; onChange: (mode: GameMode) => void };

/** Switches between the user's contests and guess games. */
export function ModeSwitch({ mode, hasNewGuessGame, onChange }: Props) {
  const look = { activeBtnStyle: styles.active, inactiveBtnStyle: styles.inactive };
  const items = [
    { ...look, key: GameMode.Contests, textLabel: '竞赛' },
    {
      ...look,
      key: GameMode.GuessGames,
      textLabel: '竞猜',
      renderRedDot: () => (hasNewGuessGame ? <RedDot style={styles.dot} /> : null),
    },
  ];
  return (
    <TabStyleMenu
      screenName="MyContests"
      items={items}
      activeKey={mode}
      onPress={key => onChange(Number(key))}
    />
  );
}

const styles = StyleSheet.create({
  active: { borderWidth: 1, borderColor: colors.action, backgroundColor: colors.dark.ground },
  inactive: { borderWidth: 1, borderColor: 'transparent' },
  dot: { top: 3, right: 3 },
});
