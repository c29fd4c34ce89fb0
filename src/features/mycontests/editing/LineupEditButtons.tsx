import { Button } from '@/ui/kit/buttons/Button';
import { OutlinedButton } from '@/ui/kit/buttons/OutlinedButton';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { type SaveChoices, SaveDialog } from './SaveDialog';

type Props = SaveChoices & {
  /** Edit mode is on and the player pool has loaded. */
  inActiveEdit: boolean;
  disabledEdit: boolean;
  disabledSubmit: boolean;
  onCancel: () => void;
  onEdit: () => void;
  onShare: () => void;
  onSubmit: () => void;
};

/** The editor's footer: share and edit, or cancel and save while editing. */
export function LineupEditButtons(props: Props) {
  const { inActiveEdit, disabledEdit, disabledSubmit, ...choices } = props;
  return (
    <>
      {inActiveEdit ? (
        <SubmitFooter>
          <OutlinedButton onPress={props.onCancel}>取消</OutlinedButton>
          <Button disabled={disabledSubmit} onPress={props.onSubmit}>
            保存
          </Button>
        </SubmitFooter>
      ) : (
        <SubmitFooter>
          <OutlinedButton onPress={props.onShare}>分享阵容</OutlinedButton>
          <Button disabled={disabledEdit} onPress={props.onEdit}>
            调整阵容
          </Button>
        </SubmitFooter>
      )}
      <SaveDialog {...choices} />
    </>
  );
}
