import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { NavBarButton, Navigator } from '@/platform/navigation';
import { toggleModal } from '@/service/state/commonUI';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import { icons } from '@/ui/kit/registries/icons';
import { MODERATION_DIALOG } from './ModerationDialog';
import { SHARE_DIALOG } from './SharePostDialog';

const button = (id: string, label: string, icon: NavBarButton['icon']): NavBarButton => ({
  id,
  testID: id,
  label,
  icon,
});
const adminMenu = button('admin-menu', '管理', icons.navbar.threeDots);
const share = button('share-post', '分享', icons.navbar.share);

/** Sets the right buttons of the post screen's nav bar. Each opens a dialog. */
export function usePostButtons(navigator: Navigator, isAdmin: boolean): void {
  const dispatch = useDispatch();
  useEffect(() => {
    navigator.setButtons({ rightButtons: isAdmin ? [adminMenu, share] : [share] });
  }, [navigator, isAdmin]);
  useNavigatorEvent(
    navigator,
    event =>
      handleNavBarButtonPress(event, adminMenu.id, () =>
        dispatch(toggleModal(MODERATION_DIALOG)),
      ) || handleNavBarButtonPress(event, share.id, () => dispatch(toggleModal(SHARE_DIALOG))),
  );
}
