import { Fragment, memo, type ReactNode, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { bindActionCreators } from 'redux';
import { BOTTOM_INSET, height, NAVBAR_HEIGHT, TABBAR_HEIGHT, width } from '@/foundation/constants';
import { type NavigatorStyle, registerScreen, useIsCovered } from '@/platform/navigation';
import type { ScreenComponentProps } from '@/platform/navigation/types';
import { ErrorInfo } from '@/ui/kit/feedback/ErrorInfo';
import { Loading, LoadingOptions } from '@/ui/kit/feedback/Loading';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { Spinner } from '@/ui/kit/feedback/Spinner';
import { OnScreenContext } from '@/ui/kit/hooks/onScreen';
import { BottomBarsContext } from '@/ui/kit/insets/bottomEdge';
import { colors } from '@/ui/kit/theme';
import { hasNeededParams } from '../navigation/checkParams';
import { createJump } from '../navigation/jump';
import { releasePushLock } from '../navigation/pushLock';
import type { BaseScreenProps, RouteName, ScreenProps } from '../navigation/routes';
import { entryOf, routeNames, type ScreenTreeEntry } from '../navigation/screenTree';
import { LobbyWrapper } from '../start/LobbyWrapper';
import { TabRoot } from '../start/TabRoot';
import { EmptyPage } from './EmptyPage';
import { FailureReasons } from './failureReasons';
import { OnceOnTop } from './OnceOnTop';
import { ScreenBoundary } from './ScreenBoundary';
import { Standby } from './Standby';
import { screenActions } from './screenActions';
import { useScreen } from './screenLoader';
import { useScreenStore } from './useScreenStore';

const defaultNavigatorStyle: NavigatorStyle = {
  tabBarHidden: true,
  navBarTitleTextCentered: true,
  topBarElevationShadowEnabled: false,
  navBarBackgroundColor: colors.dark.card,
  navBarTextColor: colors.dark.text,
  navBarButtonColor: colors.dark.text,
  navigationBarColor: colors.dark.card,
  statusBarColor: colors.dark.card,
};

function buildNavigatorStyle({ style, nav = {} }: ScreenTreeEntry): NavigatorStyle {
  return {
    ...defaultNavigatorStyle,
    ...style,
    disabledBackGesture: nav.disabledBackGesture ?? false,
    statusBarTextColorScheme: nav.statusBarDarkColorScheme ? 'dark' : 'light',
    // Undefined overrides the style's own colour too; the frame then defaults to white.
    screenBackgroundColor: nav.screenBackgroundColor,
  };
}

const spinnerLeft = (width - LoadingOptions.size) / 2;
const spinnerTop = (height - LoadingOptions.size) / 2;

/** Countdowns and spinners stop while another screen covers theirs. */
const OnScreen = ({ children }: { children: ReactNode }) => (
  <OnScreenContext value={!useIsCovered()}>{children}</OnScreenContext>
);

/**
 * Wraps every screen with lazy loading, `jump`, the loading mask, the toast and an error boundary.
 */
const BaseScreen = memo(function BaseScreen(props: ScreenComponentProps) {
  const { screen, navigator, passProps } = props;
  const route = screen as RouteName;
  const { nav, style, isTab, isDeferred, title } = entryOf(route);
  const Mount = isDeferred ? OnceOnTop : Fragment;
  const store = useScreenStore(navigator);
  const baseProps: BaseScreenProps = useMemo(
    () => ({
      ...bindActionCreators(screenActions, store.dispatch),
      jump: createJump(store, navigator),
      navigator,
    }),
    [store, navigator],
  );
  useEffect(releasePushLock, []);

  const renderCrash = (retry: () => void) => (
    <Standby route={route} navigator={navigator} passProps={passProps}>
      <RetryView message="页面出错了" ground={groundOf(nav)} onRetry={retry} />
    </Standby>
  );
  return (
    <View style={styles.fill}>
      <Provider store={store}>
        <OnScreen>
          <ScreenBoundary renderCrash={renderCrash}>
            <BottomBarsContext value={isTab ? TABBAR_HEIGHT : BOTTOM_INSET}>
              {hasNeededParams(route, passProps) ? (
                <Mount>
                  <FailureReasons>
                    <Content route={route} baseProps={baseProps} passProps={passProps} />
                  </FailureReasons>
                </Mount>
              ) : (
                <EmptyPage
                  navigator={navigator}
                  title={typeof passProps.title === 'string' ? passProps.title : title}
                />
              )}
            </BottomBarsContext>
          </ScreenBoundary>
        </OnScreen>
      </Provider>
      {nav?.silent ? null : (
        <OnScreen>
          <Loading
            style={[
              styles.mask,
              { top: spinnerTop - (style?.navBarHidden ? 0 : NAVBAR_HEIGHT), left: spinnerLeft },
            ]}
          />
          <ErrorInfo />
        </OnScreen>
      )}
      {isTab ? <TabRoot tab={route} navigator={navigator} jump={baseProps.jump} /> : null}
      {route === 'Lobby' ? <LobbyWrapper navigator={navigator} /> : null}
    </View>
  );
});

const groundOf = (nav: ScreenTreeEntry['nav']) =>
  nav?.screenBackgroundColor === colors.dark.ground ? 'dark' : 'light';

type ContentProps = {
  route: RouteName;
  baseProps: BaseScreenProps;
  passProps: ScreenComponentProps['passProps'];
};

function Content({ route, baseProps, passProps }: ContentProps) {
  const { code: Screen, hasFailed, retry } = useScreen(route);
  const { nav } = entryOf(route);
  if (Screen) return <Screen {...(passProps as ScreenProps<RouteName>)} {...baseProps} />;
  const standby = { route, navigator: baseProps.navigator, passProps };
  if (hasFailed) {
    return (
      <Standby {...standby}>
        <RetryView ground={groundOf(nav)} onRetry={retry} />
      </Standby>
    );
  }
  return (
    <Standby {...standby} offersWayOut={false}>
      <View style={styles.waiting}>
        <Spinner size={LoadingOptions.size} color={LoadingOptions.color} />
      </View>
    </Standby>
  );
}

/** Registers every route with the navigator. Call it once, before the app starts. */
export function registerScreens(): void {
  for (const route of routeNames) {
    const entry = entryOf(route);
    registerScreen(route, {
      component: BaseScreen,
      navigatorStyle: buildNavigatorStyle(entry),
      navigatorButtons: entry.buttons,
    });
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  mask: { position: 'absolute' },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
