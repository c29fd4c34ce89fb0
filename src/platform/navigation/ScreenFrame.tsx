import { useIsFocused, useNavigationState } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
} from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { emulatesAndroid } from '../emulatesAndroid';
import { onHardwareBack } from '../hardwareBack';
import { SizesContext } from './barSizes';
import { useBrowserBack } from './browserHistory';
import { propsOf, type ScreenParams } from './commands';
import { NavBar } from './NavBar';
import { ReturnShield } from './ReturnShield';
import { appear, emit, getScreen, tabs } from './screens';
import { TabBar } from './TabBar';
import type { Appearance, NavigatorStyle } from './types';
import { useScreenNavigator } from './useScreenNavigator';

const none = {};
const web = Platform.OS === 'web';

export const CoveredContext = createContext(false);

/**
 * Whether another tab or a pushed screen covers this screen. Modals don't count, because the screen
 * beneath them may still be visible.
 */
export const useIsCovered = () => useContext(CoveredContext);

const CoveredRefContext = createContext({ current: false });

/** Like `useIsCovered`, as a ref for callbacks: a change doesn't render the caller. */
export const useIsCoveredRef = () => useContext(CoveredRefContext);

const OnTopContext = createContext(true);

/** Whether nothing covers this screen, not even a modal. */
export const useIsOnTop = () => useContext(OnTopContext);

/** Provides the focus through a context, so that only its consumers render when it changes. */
const OnTop = ({ children }: { children: ReactNode }) => (
  <OnTopContext value={useIsFocused()}>{children}</OnTopContext>
);

/** Like `useIsCovered`, for one route of the enclosing navigator. */
export function useIsRouteCovered(key: string): boolean {
  const isAround = useIsCovered();
  return useNavigationState(state => state.routes[state.index].key !== key) || isAround;
}

/**
 * In a browser covered screens are hidden but stay laid out: a list that leaves the layout loses
 * its scroll position and renders all its rows when it returns.
 */
export const hiddenWhen = (isCovered: boolean) => web && isCovered && styles.hidden;

/**
 * Handles focus events, the back key and the status bar, so that a focus change doesn't render the
 * screen.
 */
function WhileOnTop({ screenKey, appearance, style, withholdBack }: WhileOnTopProps) {
  const focused = useIsFocused();
  const { screen, kind } = appearance;
  useEffect(
    () => (focused ? appear(screenKey, { screen, kind }) : undefined),
    [focused, screenKey, screen, kind],
  );
  useEffect(() => {
    if (!focused || !withholdBack) return;
    return onHardwareBack(() => {
      emit(screenKey, { type: 'NavBarButtonPress', id: 'backPress' });
      return true;
    });
  }, [focused, screenKey, withholdBack]);
  useBrowserBack(screenKey, withholdBack);
  if (!focused) return null;
  return (
    <StatusBar
      barStyle={style.statusBarTextColorScheme === 'dark' ? 'dark-content' : 'light-content'}
      hidden={style.statusBarHidden ?? false}
    />
  );
}

type WhileOnTopProps = {
  screenKey: string;
  appearance: Appearance;
  style: NavigatorStyle;
  withholdBack?: boolean;
};

type Props = {
  route: { key: string; params: ScreenParams };
  /** The kind of container that holds this screen's stack. */
  kind: Appearance['kind'];
};

/** Renders one screen with its navigation bar, tab bar and background. */
export function ScreenFrame({ route: { key, params }, kind }: Props) {
  const page = getScreen(params.id);
  const { tabBar } = useContext(SizesContext);
  const isFirst = useNavigationState(state => state.routes[0].key === key);
  const isCovered = useIsRouteCovered(key);
  const isCoveredRef = useRef(isCovered);
  isCoveredRef.current = isCovered;
  const isInOtherTab = useIsCovered();
  const { navigator, title, changedStyle, buttons } = useScreenNavigator(key, params);

  const tab = kind === 'tab' && isFirst ? tabs.list.find(t => t.screen === params.id) : undefined;
  const style = useMemo(
    () => ({
      ...page.navigatorStyle,
      ...tab?.navigatorStyle,
      ...params.navigatorStyle,
      ...changedStyle,
    }),
    [page, tab, params.navigatorStyle, changedStyle],
  );
  const press = useCallback((id: string) => emit(key, { type: 'NavBarButtonPress', id }), [key]);
  const back = () =>
    params.overrideBackPress && (Platform.OS === 'android' || emulatesAndroid)
      ? press('backPress')
      : navigator.pop();
  const showsTabBar = tab !== undefined && !style.tabBarHidden;

  return (
    <View
      style={[
        styles.fill,
        web && styles.clipped,
        { backgroundColor: style.screenBackgroundColor ?? '#ffffff' },
        hiddenWhen(isCovered),
      ]}
    >
      {style.navBarHidden ? null : (
        <NavBar
          title={title ?? tab?.title}
          style={style}
          leftButtons={buttons.leftButtons}
          rightButtons={buttons.rightButtons}
          onBack={isFirst || params.backButtonHidden ? undefined : back}
          onButton={press}
        />
      )}
      <View
        style={[styles.fill, showsTabBar && !style.drawUnderTabBar && { marginBottom: tabBar }]}
      >
        <CoveredContext value={isCovered}>
          <CoveredRefContext value={isCoveredRef}>
            <OnTop>
              <page.component
                screen={params.id}
                navigator={navigator}
                passProps={propsOf(params) ?? none}
              />
            </OnTop>
          </CoveredRefContext>
        </CoveredContext>
      </View>
      {showsTabBar ? <TabBar selected={params.id} /> : null}
      <ReturnShield isInOtherTab={isInOtherTab} />
      <WhileOnTop
        screenKey={key}
        appearance={{ screen: params.id, kind }}
        style={style}
        withholdBack={params.overrideBackPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Otherwise a browser can scroll the whole app sideways, towards pages that lie off screen.
  clipped: { overflow: 'clip' } as object,
  hidden: { visibility: 'hidden' } as object,
});
