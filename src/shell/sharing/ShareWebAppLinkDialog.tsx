/*
 * Connects the inline share sheet to the store for web-app links. A press on a social target
 * dispatches `shareWebAppLink` with the target, the shared item from the props and the user's
 * simplified nickname. The sheet then calls `close`, which dispatches `visible: false`; cancel and
 * a press above the sheet take the same way out.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getSimplifiedName } from '@/foundation/helpers';
import { shareWebAppLink } from '@/service/sagaActions';
import { selectAppConfig, selectUserInfo } from '@/service/selectors';
import { showShareWebAppLink } from '@/service/state/popupUI';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import type { ScreenProps } from '../navigation/routes';
import { TouchShield } from '../screen/TouchShield';
import { ModalSharing } from './ModalSharing';
import { type ShareTarget, socialHandlers } from './shareTargets';

const ROUTE = 'Modal.ShareWebAppLinkDialog';
const NICK_WIDTH = 6;

/** Shares a web-app link to a contest, a guess game or the list of guess games. */
export function ShareWebAppLinkDialog(props: ScreenProps<typeof ROUTE>) {
  const { contest, guessGame, guessGameList } = props;
  const dispatch = useDispatch();
  const { nick } = useSelector(selectUserInfo);
  const urlTemplate = useSelector(selectAppConfig)?.general?.sharedGuessGameListRoute ?? '';

  const close = () => dispatch(showShareWebAppLink({ visible: false }));
  // The target is spread first, so the fields below win over any of the same name. In
  // `guessGameList` it is the other way round: a `urlTemplate` among the list's own fields
  // replaces the configured one.
  const share = (target: ShareTarget) =>
    dispatch(
      shareWebAppLink({
        ...target,
        title: props.titleOverride,
        imageUrl: props.imageUrlOverride,
        contest,
        guessGame,
        guessGameList: guessGameList && { urlTemplate, ...guessGameList },
        nick: getSimplifiedName(nick, NICK_WIDTH),
        disableErrorInfo: true,
      }),
    );
  // An empty `modalTitle` gets the default title too, and any theme but "dark" becomes light.
  return (
    <TouchShield style={styles.screen}>
      <Touchable aria-label="关闭" style={styles.above} onPress={close} />
      <ModalSharing
        {...socialHandlers(share)}
        showAsView
        subType={ROUTE}
        theme={props.theme === 'dark' ? 'dark' : 'light'}
        modalTitle={props.modalTitle || '分享链接'}
        onClose={close}
      />
    </TouchShield>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  above: { flex: 1 },
});
