import { Platform } from 'react-native';
import { getConfig } from '@/foundation/config';
import { IsAndroid, navBarMiddleTextFontSize } from '@/foundation/constants';
import { observeStore } from '@/foundation/handlers';
import { AnalyticsInstance } from '@/foundation/startup';
import { uiState } from '@/foundation/storage';
import { onAppStateChange } from '@/platform/appState';
import { device } from '@/platform/device';
import {
  endVisit,
  onScreenAppearance,
  startTabBasedApp,
  type TabDefinition,
} from '@/platform/navigation';
import { getCarousel } from '@/service/endpoints/configFiles';
import { getLobbySchedule } from '@/service/endpoints/schedules';
import { appStateChange, forceRefreshAuthToken } from '@/service/sagaActions';
import { selectAppConfig, selectStorage, selectUserId } from '@/service/selectors';
import { syncCurrentRoute } from '@/service/state/commonUI';
import { showPageSwiper, showSplashAd } from '@/service/state/popupUI';
import type { configureStore } from '@/service/store';
import { colors } from '@/ui/kit/theme';
import { appIntroPages } from '../modals/introPages';
import { entryOf, tabNames } from '../navigation/screenTree';
import { requestEarly } from '../screen/earlyRequests';
import { preloadScreens } from '../screen/screenLoader';

export type AppStore = ReturnType<typeof configureStore>['store'];

const tabs = tabNames.map((screen): TabDefinition => {
  const { tabLabel = '', title, inactivePng, activePng, nav } = entryOf(screen);
  return {
    screen,
    label: tabLabel,
    title,
    icon: inactivePng,
    selectedIcon: activePng,
    navigatorStyle: {
      tabBarHidden: false,
      // Tab roots add their own bottom padding for the tab bar.
      drawUnderTabBar: true,
      disabledBackGesture: false,
      screenBackgroundColor: nav?.screenBackgroundColor,
      statusBarTextColorScheme: 'light',
      navBarNoBorder: !IsAndroid,
      navBarTextFontSize: navBarMiddleTextFontSize,
      navBarTitleTextCentered: true,
      navBarBackgroundColor: colors.dark.card,
      navBarTextColor: colors.dark.text,
      navBarButtonColor: colors.dark.text,
    },
  };
});

const IOS_START_DELAY_MS = 500;

export const startTabs = () =>
  startTabBasedApp({
    tabs,
    style: {
      tabBarButtonColor: '#878998',
      tabBarSelectedButtonColor: colors.dark.text,
      tabBarBackgroundColor: 'rgb(30,34,50)',
    },
  });

export function startApp(): void {
  // iOS ignores a new root while the previous screen is still closing.
  if (Platform.OS === 'ios') setTimeout(startTabs, IOS_START_DELAY_MS);
  else startTabs();
}

async function captureIdfa(): Promise<void> {
  if (IsAndroid) return;
  try {
    getConfig().device.iosIDFA = await device.getAdvertisingId();
  } catch {
    // The user may deny tracking; the id then stays empty.
  }
}

/** Dispatches "appInit", and every foreground or background change after it. */
function lifecycleEventAppInitAndSubscribe(store: AppStore): void {
  onAppStateChange(state => store.dispatch(appStateChange(state)));
  store.dispatch(appStateChange('appInit'));
}

/**
 * Reports each screen appearance to the store and analytics. The first one also finishes start-up.
 */
function registerScreenVisibility(store: AppStore): void {
  let isInitialised = false;
  onScreenAppearance(({ screen, kind }) => {
    // The intro and the splash ad don't count as screen views.
    if (kind === 'single') return;
    const name = screen.slice(screen.lastIndexOf('.') + 1);
    store.dispatch(syncCurrentRoute({ name, fullPath: screen }));
    AnalyticsInstance.trackScreenView(name);
    if (isInitialised) return;
    isInitialised = true;
    lifecycleEventAppInitAndSubscribe(store);
    captureIdfa();
    preloadScreens();
  });
}

/** Keeps what one user has entered from coming back through the browser's history for the next. */
function endVisits(store: AppStore): void {
  let lastUserId: number | undefined;
  observeStore(store, selectUserId, userId => {
    if (lastUserId !== undefined) endVisit();
    lastUserId = userId;
  });
}

/**
 * Waits for the persisted state, shows the intro or a splash ad if one is due, then starts the
 * tabs.
 */
export function startWhenLoaded(store: AppStore): void {
  let hasEntered = false;
  const enterApp = () => {
    if (hasEntered) return;
    hasEntered = true;
    uiState.setIntroShownFlag().catch(() => {}); // The next start then shows the intro again.
    registerScreenVisibility(store);
    // The lobby's scoreboard adopts this request when it mounts.
    requestEarly(store, getLobbySchedule, { disableLoadingMask: true });
    startApp();
  };
  endVisits(store);

  const stop = observeStore(
    store,
    state => selectStorage(state).isLoaded,
    isLoaded => {
      if (!isLoaded) return;
      // Deferred, because `stop` isn't assigned yet if the state was already loaded.
      queueMicrotask(() => stop());
      const state = store.getState();
      const { tutor, auth } = selectStorage(state);
      const ads = selectAppConfig(state)?.ads?.startApp;
      if (!tutor.introAppShown) {
        store.dispatch(
          showPageSwiper({ visible: true, asNewApp: true, pages: appIntroPages, onEnd: enterApp }),
        );
        // An iPhone from mainland China fails the app's first requests and asks whether it may go
        // online. It must ask over the intro, or the lobby finds no connection.
        store.dispatch(getCarousel());
      } else if (ads?.length) {
        store.dispatch(showSplashAd({ visible: true, ads, onEnd: enterApp }));
      } else {
        if (!auth.authToken) store.dispatch(forceRefreshAuthToken());
        enterApp();
      }
    },
  );
}
