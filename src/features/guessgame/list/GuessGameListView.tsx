import { type ReactNode, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { GuessGameDto } from '@/foundation/records';
import { ListViewAddons } from '@/ui/kit/list/ListViewAddons';
import { ListViewWithAddons } from '@/ui/kit/list/ListViewWithAddons';
import { colors } from '@/ui/kit/theme';
import { GuessGameCard } from '../cards/GuessGameCard';
import { keyOfGuessGame } from '../rules';

type Props = {
  guessGames: readonly GuessGameDto[];
  isRefreshing?: boolean;
  onRefresh?: () => void;
  footerIconElement?: ReactNode;
  onPress?: (guessGame: GuessGameDto) => void;
};

const MIN_ROWS_FOR_FOOTER = 5;

/** A plain list of guess-game cards with pull-to-refresh. */
export function GuessGameListView({ guessGames, isRefreshing = false, onPress, ...props }: Props) {
  const renderRow = useCallback(
    (guessGame: GuessGameDto) => <GuessGameCard guessGame={guessGame} onPress={onPress} />,
    [onPress],
  );
  return (
    <ListViewWithAddons
      dataSource={guessGames}
      keyExtractor={keyOfGuessGame}
      renderRow={renderRow}
      contentContainerStyle={styles.content}
      refreshControl={
        <ListViewAddons.Refresh
          refreshing={isRefreshing}
          onRefresh={props.onRefresh}
          tintColor={colors.light.text}
        />
      }
      renderFooter={() => (
        <ListViewAddons.Footer
          enabled={guessGames.length >= MIN_ROWS_FOR_FOOTER}
          iconElement={props.footerIconElement}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { backgroundColor: colors.light.card } });
