import { DeepLinkAction } from '@/shell/navigation/deepLinks';
import { NavBar } from '@/shell/navigation/navBars';
import { isPushLocked } from '@/shell/navigation/pushLock';
import type { ScreenProps } from '@/shell/navigation/routes';
import { EmptyPage } from '@/shell/screen/EmptyPage';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { kindOf } from '../itemKinds';
import { MallButton } from '../parts/MallButton';
import { useCustomerServiceQQ } from '../useCustomerServiceQQ';
import { MallResultViewModel } from './resultViewModels';

const TITLE = '兑换结果';

/**
 * The result of a redemption. It renders its own bar, because on Android the native arrow counts as
 * the back key, which is disabled here, and the arrow must work after a failure.
 */
export function MallResult(props: ScreenProps<'Setting.PointsMall.MallResult'>) {
  const { item, resultContext, jump, navigator } = props;
  const customerServiceQQ = useCustomerServiceQQ();
  // The result may hold a card's code.
  useUserChange(() => navigator.pop());
  const kind = kindOf(item);
  if (!kind) return <EmptyPage navigator={navigator} title={TITLE} />;
  const viewModel = MallResultViewModel.create(kind, resultContext, customerServiceQQ);

  const popBackToMall = () => {
    // The second half of a double tap on the confirmation must not close the result unread.
    if (isPushLocked()) return;
    const action = DeepLinkAction.InternalJump;
    navigator.handleDeepLink({ link: action, payload: { action, path: 'Setting.PointsMall' } });
  };

  return (
    <>
      <NavBar navigator={navigator} title={TITLE} showBackButton={viewModel.showBackButton} />
      <ScrollPage>{viewModel.content}</ScrollPage>
      <SubmitFooter>
        <MallButton label="回到商城首页" isOutlined onPress={popBackToMall} />
        <MallButton label="赚更多金币" onPress={() => jump('Lobby')} />
      </SubmitFooter>
    </>
  );
}
