import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { DefaultTheme, NavigationContainer, useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createContext, startTransition, useContext, useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { emulatesAndroid } from '../emulatesAndroid';
import { onHardwareBack } from '../hardwareBack';
import { type BarSizes, SizesContext } from './barSizes';
import { followsHistory, withoutEndedScreens } from './browserHistory';
import { container, getLatestRoot, onRootChange, type ScreenParams } from './commands';
import { dismissModalByKey } from './modals';
import { CoveredContext, hiddenWhen, ScreenFrame, useIsRouteCovered } from './ScreenFrame';
import { getScreen, tabs } from './screens';
import type { Appearance, ModalAnimation } from './types';
import { ModalKeyContext } from './useScreenNavigator';

const Root = createNativeStackNavigator<Record<string, object | undefined>>();
const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const Tabs = createBottomTabNavigator<Record<string, object | undefined>>();

const web = Platform.OS === 'web';
const bare = { headerShown: false } as const;

const animations = {
  'slide-up': 'slide_from_bottom',
  fade: 'fade',
  none: 'none',
} as const satisfies Record<ModalAnimation, string>;

type Route = { key: string; name: string; params?: object };

const KindContext = createContext<Appearance['kind']>('tab');

function Screen({ route }: { route: Route }) {
  const kind = useContext(KindContext);
  return <ScreenFrame route={route as { key: string; params: ScreenParams }} kind={kind} />;
}

/** A stack in which every screen can be pushed: the screen's id is a parameter. */
function Layer({ route, kind }: { route: Route; kind: Appearance['kind'] }) {
  return (
    <KindContext value={kind}>
      <Stack.Navigator
        screenOptions={({ route: { params } }) => {
          const { id, navigatorStyle, animated } = params as ScreenParams;
          const style = { ...getScreen(id).navigatorStyle, ...navigatorStyle };
          return {
            ...bare,
            // In a browser a "card" would remove covered screens from the layout and reset their
            // lists.
            presentation: web ? 'transparentModal' : 'card',
            gestureEnabled: !style.disabledBackGesture,
            animation: animated === false ? 'none' : 'default',
          };
        }}
      >
        <Stack.Screen
          name="Screen"
          component={Screen}
          initialParams={route.params ?? { id: route.name }}
        />
      </Stack.Navigator>
    </KindContext>
  );
}

const Single = ({ route }: { route: Route }) => <Layer route={route} kind="single" />;

function Modal({ route }: { route: Route }) {
  const { isDismissed } = route.params as ScreenParams;
  const isLeftOver = useIsFocused() && isDismissed;
  useEffect(() => {
    if (!isLeftOver) return;
    // The removal waits a tick, so that the browser's history has recorded the state it undoes.
    const removal = setTimeout(() => dismissModalByKey(route.key));
    return () => clearTimeout(removal);
  }, [isLeftOver, route.key]);
  if (isDismissed) return null;
  return (
    <ModalKeyContext value={route.key}>
      <Layer route={route} kind="modal" />
    </ModalKeyContext>
  );
}

function Tab({ route }: { route: Route }) {
  const isCovered = useIsRouteCovered(route.key);
  return (
    <CoveredContext value={isCovered}>
      <View style={[styles.fill, hiddenWhen(isCovered)]}>
        <Layer route={route} kind="tab" />
      </View>
    </CoveredContext>
  );
}

/** Mounts the first tab at once, and the others afterwards in a transition. */
function TabApp() {
  const [lazy, setLazy] = useState(true);
  useEffect(() => startTransition(() => setLazy(false)), []);
  return (
    <Tabs.Navigator
      backBehavior="none"
      tabBar={() => null}
      screenOptions={{ ...bare, lazy, sceneStyle: styles.clear }}
    >
      {tabs.list.map(tab => (
        <Tabs.Screen key={tab.screen} name={tab.screen} component={Tab} />
      ))}
    </Tabs.Navigator>
  );
}

// The theme is transparent: each screen sets its own background, and a modal's may be translucent.
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'transparent' },
};

// Linking is enabled only to make the browser's Back and Forward work. The URL never changes.
const linking = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: () => window.location.pathname + window.location.search,
};

/** What React Navigation does with the back key on a real Android phone. */
function goBack(): boolean {
  const canGoBack = container.isReady() && container.canGoBack();
  if (canGoBack) container.goBack();
  return canGoBack;
}

/**
 * This is state rather than `useSyncExternalStore`, whose synchronous render would run the first
 * screen's effects, and all the requests that they start, before the first paint.
 */
function useLatestRoot() {
  const [root, setRoot] = useState(getLatestRoot);
  useEffect(() => {
    const update = () => setRoot(getLatestRoot());
    update();
    return onRootChange(update);
  }, []);
  return root;
}

/**
 * Android starts a recreated activity's root before it ends the old one, which must not take the
 * container from it.
 */
function takeOver(own: typeof container.current) {
  container.current = own;
  return () => {
    if (container.current === own) container.current = null;
  };
}

/** Renders nothing until `startTabBasedApp` or `startSingleScreenApp` is called. */
export function NavigationRoot({ sizes }: { sizes: BarSizes }) {
  const latestRoot = useLatestRoot();
  useEffect(() => (emulatesAndroid ? onHardwareBack(goBack) : undefined), []);
  if (!latestRoot) return null;
  return (
    <SizesContext value={sizes}>
      <NavigationContainer
        ref={takeOver}
        theme={theme}
        linking={followsHistory ? linking : undefined}
        documentTitle={{ enabled: false }}
      >
        <Root.Navigator
          initialRouteName={latestRoot.name}
          UNSTABLE_router={followsHistory ? withoutEndedScreens : undefined}
          screenOptions={{ ...bare, animation: 'fade' }}
        >
          <Root.Screen name="Tabs" component={TabApp} />
          <Root.Screen
            name="Single"
            component={Single}
            initialParams={latestRoot.name === 'Single' ? latestRoot.params : undefined}
          />
          <Root.Screen
            name="Modal"
            component={Modal}
            options={({ route }) => {
              const { animationType, animated, navigatorStyle, overrideBackPress } =
                route.params as ScreenParams;
              const animation = animated === false ? 'none' : animationType;
              return {
                presentation: 'transparentModal',
                animation: animation ? animations[animation] : 'default',
                gestureEnabled: !overrideBackPress && !navigatorStyle?.disabledBackGesture,
              };
            }}
          />
        </Root.Navigator>
      </NavigationContainer>
    </SizesContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, clear: { backgroundColor: 'transparent' } });
