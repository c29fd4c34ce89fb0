import { useSelector } from 'react-redux';
import { selectGuessGameSession } from '@/service/selectors';
import { dismissShareGuessGameDialog } from '@/shell/modals/show';
import type { ScreenProps } from '@/shell/navigation/routes';
import { SharePictureDialog } from '@/shell/sharing/SharePictureDialog';
import { AnswerSheetPicture, SHEET_BACKGROUND } from './AnswerSheetPicture';

const ROUTE = 'Modal.ShareGuessGameDialog';

/** Shows the user's answers to a combination as a picture and shares that. */
export function ShareGuessGameDialog(props: ScreenProps<typeof ROUTE>) {
  const { predictionId, nick = '', onClose } = props;
  const session = useSelector(selectGuessGameSession(predictionId)) ?? {};
  return (
    <SharePictureDialog
      subType={ROUTE}
      modalTitle="分享阵容"
      backgroundColor={SHEET_BACKGROUND}
      onClose={onClose ?? dismissShareGuessGameDialog}
    >
      <AnswerSheetPicture nick={nick} session={session} />
    </SharePictureDialog>
  );
}
