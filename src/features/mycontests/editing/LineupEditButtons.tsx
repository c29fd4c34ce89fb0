import { StyleSheet } from 'react-native';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { colors } from '@/ui/kit/theme';
import { type SaveChoices, SaveDialog } from './SaveDialog';

type Props = SaveChoices & {
  /** The lineup can be changed now. */
  inActiveEdit: boolean;
  disabledEdit: boolean;
  disabledSubmit: boolean;
  onCancel: () => void;
  onEdit: () => void;
  onShare: () => void;
  onSubmit: () => void;
};

/** What can be done with the lineup of an entry. */
export function LineupEditButtons(props: Props) {
  const { inActiveEdit, disabledEdit, disabledSubmit, ...choices } = props;
  const outlined = { style: styles.outlined, textStyle: styles.blue };
  return (
    <>
      {inActiveEdit ? (
        <SubmitFooter>
          <Button {...outlined} onPress={props.onCancel}>
            取消
          </Button>
          <Button disabled={disabledSubmit} onPress={props.onSubmit}>
            保存
          </Button>
        </SubmitFooter>
      ) : (
        <SubmitFooter>
          <Button {...outlined} onPress={props.onShare}>
            分享阵容
          </Button>
          <Button disabled={disabledEdit} onPress={props.onEdit}>
            调整阵容
          </Button>
        </SubmitFooter>
      )}
      <SaveDialog {...choices} />
    </>
  );
}

const styles = StyleSheet.create({
  outlined: { backgroundColor: 'white', borderWidth: 1, borderColor: colors.action },
  blue: { color: colors.action },
});
