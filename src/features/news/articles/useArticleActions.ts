import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { NewsArticleDto } from '@/foundation/records';
import { askToConfirm } from '@/platform/askToConfirm';
import { adminNewsHide } from '@/service/endpoints/community';
import type { Id } from '@/service/endpoints/fields';
import { shareGeneralLink } from '@/service/sagaActions';
import { selectAppConfig, selectIsForumAdmin } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { showPlayerProfile } from '@/service/state/popupUI';
import { DialogType, fullDialogId } from '@/shell/modals/modalTypes';
import type { Jump } from '@/shell/navigation/routes';
import { useSubmit } from '@/shell/screen/useSubmit';
import { socialHandlers } from '@/shell/sharing/shareTargets';
import { buildNewsShare, type SharedArticle, toSharedArticle } from './sharing';

const SHARE_SHEET = 'ShareNewsDialog';

/**
 * The handlers of `NewsCard`, the props of the `ModalSharing` that they open, and the articles that
 * they have hidden. The list skips these: loading it again would cost an administrator their place.
 */
export function useArticleActions(jump: Jump) {
  const dispatch = useDispatch();
  const config = useSelector(selectAppConfig);
  const linkTemplate = config?.general?.sharedNewsLink;
  const userIsAdmin = useSelector(selectIsForumAdmin);
  const [hiddenIds, setHiddenIds] = useState<readonly Id[]>([]);
  const { send: hide } = useSubmit(adminNewsHide, {
    doneText: '成功',
    onDone: (_reply, { uniqueId }) => setHiddenIds(ids => [...ids, uniqueId]),
  });
  const [shared, setShared] = useState<SharedArticle>();

  const cardHandlers = useMemo(() => {
    const share = (article: NewsArticleDto) => {
      setShared(toSharedArticle(article, linkTemplate ?? ''));
      dispatch(toggleModal(fullDialogId(DialogType.Sharing, SHARE_SHEET)));
    };
    const confirmHiding = async (uniqueId: string) => {
      if (await askToConfirm('确认删除?')) hide({ uniqueId });
    };
    return {
      onPlayerPress: (sportsId: number, playerUniqueId: string) =>
        dispatch(showPlayerProfile({ visible: true, sportsId, playerUniqueId })),
      onSourceUrlPress: (page: { source: string; title: string }) =>
        jump('Community.WebViewContainer', page),
      onSharePress: linkTemplate ? share : undefined,
      onAdminMenuPress: userIsAdmin ? confirmHiding : undefined,
    };
  }, [dispatch, jump, hide, linkTemplate, userIsAdmin]);

  const shareSheet = {
    subType: SHARE_SHEET,
    getShareItemData: () => shared,
    ...socialHandlers(target => {
      const link = shared && buildNewsShare(shared, target, config);
      if (link) dispatch(shareGeneralLink(link));
    }),
  };
  return { cardHandlers, hiddenIds, shareSheet };
}
