import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigator, PassProps } from '@/platform/navigation';
import { RoundButton } from '@/ui/kit/buttons/RoundButton';
import { NavBar } from '../navigation/navBars';
import { handleAndroidBack, useNavigatorEvent } from '../navigation/navigatorEvents';
import type { RouteName } from '../navigation/routes';
import { entryOf } from '../navigation/screenTree';

/** A modal is the first screen of its stack, so it must be dismissed rather than popped. */
const isShownAsModal = (route: RouteName, passProps: PassProps) =>
  route.startsWith('Modal.') || passProps.shownInModal === true;

type Props = {
  route: RouteName;
  navigator: Navigator;
  passProps: PassProps;
  /** False for a brief loading state: no bar or button is rendered, but the back key works. */
  offersWayOut?: boolean;
  children: ReactNode;
};

/**
 * Replaces a screen whose code is loading, has failed to load or has crashed, and provides the back
 * arrow or close button that the screen would have rendered.
 */
export function Standby({ offersWayOut = true, children, ...screen }: Props) {
  const { route, navigator, passProps } = screen;
  const { title, nav, style, isTab } = entryOf(route);
  const isModal = isShownAsModal(route, passProps);
  const leave = () => {
    if (!isModal) navigator.pop();
    // Start-up waits for `onEnd` of the intro or the splash ad before it starts the tabs.
    else if (typeof passProps.onEnd === 'function') passProps.onEnd();
    else navigator.dismissModal();
  };
  useNavigatorEvent(navigator, event => handleAndroidBack(event, leave));
  const needsBar = style?.navBarHidden || nav?.backButtonHidden;
  return (
    <View style={styles.fill}>
      {offersWayOut && needsBar && !isModal && !isTab ? (
        <NavBar navigator={navigator} title={title} />
      ) : null}
      {children}
      {offersWayOut && isModal ? (
        <RoundButton label="关闭" style={styles.close} onPress={leave} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  close: { position: 'absolute', bottom: '25%', alignSelf: 'center' },
});
