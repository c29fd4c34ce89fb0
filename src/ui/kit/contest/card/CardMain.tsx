import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContestItemViewModel } from './viewModel';

type Props = Pick<
  ContestItemViewModel,
  'enableSelect' | 'isFull' | 'renderFullIcon' | 'renderSelectBox'
> & { children: ReactNode };

/** The upper part of a card: its content, plus the "full" ribbon or the checkbox. */
export function CardMain({ enableSelect, isFull, children, ...widgets }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.content}>{children}</View>
      {enableSelect ? widgets.renderSelectBox() : isFull && widgets.renderFullIcon()}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  content: { flex: 1 },
});
