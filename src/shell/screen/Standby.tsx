import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigator, PassProps } from '@/platform/navigation';
import { RoundButton } from '@/ui/kit/buttons/RoundButton';
import { NavBar } from '../navigation/navBars';
import { handleAndroidBack, useNavigatorEvent } from '../navigation/navigatorEvents';
import type { RouteName } from '../navigation/routes';
import { entryOf } from '../navigation/screenTree';

/** Such a screen closes itself, since there is nothing beneath it in its stack. */
const isShownAsModal = (route: RouteName, passProps: PassProps) =>
  route.startsWith('Modal.') || passProps.shownInModal === true;

type Props = {
  route: RouteName;
  navigator: Navigator;
  passProps: PassProps;
  /** False for what is over in a moment: only the back key works then. */
  offersWayOut?: boolean;
  children: ReactNode;
};

/**
 * Stands where a screen is not there yet, has crashed or isn't built. Whatever way back the screen
 * would have offered itself is offered here.
 */
export function Standby({ offersWayOut = true, children, ...screen }: Props) {
  const { route, navigator, passProps } = screen;
  const { title, nav, style, isTab } = entryOf(route);
  const isModal = isShownAsModal(route, passProps);
  const leave = () => {
    if (!isModal) navigator.pop();
    // What waits for the end of the intro or of an ad would wait for ever.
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
