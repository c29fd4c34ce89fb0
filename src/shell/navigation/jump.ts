import { IsAndroid } from '@/foundation/constants';
import { markBusy } from '@/platform/busy';
import type { Navigator, PassProps } from '@/platform/navigation/types';
import { type RootState, selectIsReviewVersion } from '@/service/selectors';
import { isPushLocked, takePushLock } from './pushLock';
import type { Jump, JumpOptions, RouteName } from './routes';
import { getRoute, tabNames } from './screenTree';

/** Time for a dialog to close, or for a stack to pop to its root. */
const SETTLE_MS = 350;

function afterSettling(navigate: () => void): void {
  setTimeout(navigate, SETTLE_MS);
  markBusy('jump', SETTLE_MS);
}

/** Routes that must stay closed while the app is in store review. */
const isRefusedInReview = (route: string) =>
  (route === 'Setting.AddFund' && IsAndroid) ||
  route === 'Setting.ShareDetail' ||
  route === 'Setting.Invite';

const isNumberedId = (name: string) =>
  name === 'id' || (/Id$/.test(name) && !/UniqueId$/.test(name));

/** Banners from the remote configuration may give ids as texts. Invalid ids and titles are dropped. */
function normalise(params: PassProps): PassProps {
  const entries = Object.entries(params).map(([name, value]) => {
    if (name === 'title' && typeof value === 'number') return [name, String(value)];
    if (name === 'title' && typeof value !== 'string') return [name, undefined];
    if (typeof value !== 'string' || !isNumberedId(name)) return [name, value];
    return [name, /^\d{1,15}$/.test(value) ? Number(value) : undefined];
  });
  return Object.fromEntries(entries);
}

type Store = { getState(): RootState };

/**
 * Creates a screen's `jump`. It ignores unknown routes, refused routes and calls under the push
 * lock.
 */
export function createJump(store: Store, ownNavigator?: Navigator): Jump {
  const jump = (
    route: string,
    params?: PassProps,
    options: JumpOptions = {},
    given?: Navigator,
  ) => {
    const navigator = ownNavigator ?? given;
    const found = getRoute(route);
    if (!navigator || !found || isPushLocked()) return;
    const [path, { title, nav = {} }] = found;
    if (selectIsReviewVersion(store.getState()) && isRefusedInReview(path)) return;

    const passProps = params && normalise(params);
    const backButtonHidden = options.backButtonHidden || nav.backButtonHidden;
    const disabledBackGesture = options.disabledBackGesture || nav.disabledBackGesture;

    const go = () => {
      if (navigator.isGone()) return;
      if (!path.includes('.')) {
        navigator.popToRoot();
        const tabIndex = tabNames.indexOf(path as RouteName);
        afterSettling(() => navigator.switchToTab({ tabIndex }));
        return;
      }
      takePushLock();
      const ownTitle = passProps?.title;
      navigator.push({
        screen: path,
        title: (typeof ownTitle === 'string' && ownTitle) || title,
        passProps,
        animated: options.animated,
        backButtonTitle: '',
        backButtonHidden,
        overrideBackPress: disabledBackGesture,
        navigatorStyle: disabledBackGesture ? { disabledBackGesture } : undefined,
      });
    };
    if (options.delay) afterSettling(go);
    else go();
  };
  return jump as Jump;
}
