import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ModalConfirm } from '@/shell/modals/ModalConfirm';
import { Button } from '@/ui/kit/buttons/Button';
import { colors, space, text } from '@/ui/kit/theme';

type SaveScope = { isBulkEdit: boolean; isLateSwapEdit: boolean };

export type SaveChoices = SaveScope & {
  onSaveOne: () => void;
  onSaveAll: () => void;
  onReplaceAll: () => void;
};

/** A lineup that was opened from a contest can be saved for that contest alone. */
const canSaveForOne = ({ isBulkEdit, isLateSwapEdit }: SaveScope) => isBulkEdit || isLateSwapEdit;

export const getDialogId = (scope: SaveScope) =>
  canSaveForOne(scope) ? 'mycontest.livecontest.multisubmit' : 'mycontest.livecontest.submit';

/** Asks which entries the edited lineup is saved to. It stays open until the response arrives. */
export function SaveDialog(props: SaveChoices) {
  const choices = [
    canSaveForOne(props) && { label: '只更新至当前竞赛', onPress: props.onSaveOne },
    { label: '一键覆盖至所有竞赛', onPress: props.onSaveAll },
    !props.isLateSwapEdit && { label: '覆盖所有阵容', onPress: props.onReplaceAll },
  ].filter(choice => !!choice);
  return (
    <ModalConfirm
      confirmType={getDialogId(props)}
      title="请确认"
      titleTextStyle={styles.title}
      childrenContainerStyle={styles.noBody}
      contentStyle={{ height: choices.length > 2 ? 340 : 260 }}
      renderSubmit={() => (
        <View style={styles.choices}>
          {choices.map(({ label, onPress }, index) => (
            <Fragment key={label}>
              {index > 0 ? <Text style={styles.or}>或</Text> : null}
              <Button style={styles.choice} onPress={onPress}>
                {label}
              </Button>
            </Fragment>
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 14 },
  noBody: { flex: 0, padding: 0 },
  choices: { flex: 1, justifyContent: 'center', paddingHorizontal: space.l },
  choice: { flex: 0, flexBasis: 54 },
  or: { ...text.small, paddingVertical: space.m, textAlign: 'center', color: colors.light.quiet },
});
