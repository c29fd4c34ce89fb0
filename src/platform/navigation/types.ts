import type { ComponentType, ReactElement } from 'react';
import type { ImageSourcePropType } from 'react-native';

/** Properties of a screen. They may hold functions, elements and pictures of megabytes. */
export type PassProps = Record<string, unknown>;

export type NavBarButton = {
  id: string;
  title?: string;
  icon?: ImageSourcePropType | ReactElement;
  /** What a screen reader says of a button that shows no text. */
  label?: string;
  testID?: string;
  disabled?: boolean;
  /** Draws the icon in its own colours instead of the bar's. */
  disableIconTint?: boolean;
  buttonColor?: string;
  buttonFontSize?: number;
  buttonFontWeight?: 'normal' | 'bold';
};

export type NavigatorButtons = {
  rightButtons?: NavBarButton[];
  leftButtons?: NavBarButton[];
  animated?: boolean;
};

/** How the platform draws the frame of a screen: its bars, status text and back gesture. */
export type NavigatorStyle = {
  navBarHidden?: boolean;
  tabBarHidden?: boolean;
  drawUnderTabBar?: boolean;
  statusBarHidden?: boolean;
  statusBarTextColorScheme?: 'light' | 'dark';
  statusBarColor?: string;
  navigationBarColor?: string;
  disabledBackGesture?: boolean;
  screenBackgroundColor?: string;
  navBarBackgroundColor?: string;
  navBarTextColor?: string;
  navBarButtonColor?: string;
  navBarTextFontSize?: number;
  navBarTitleTextCentered?: boolean;
  navBarNoBorder?: boolean;
  topBarElevationShadowEnabled?: boolean;
  /** The screen beneath a modal stays in view behind a translucent ground. */
  modalPresentationStyle?: 'fullScreen' | 'overFullScreen';
};

export type NavigatorEvent = {
  type?: string;
  id?: string;
  selectedTabIndex?: number;
  unselectedTabIndex?: number;
  link?: string;
  payload?: unknown;
};

export type NavigatorEventHandler = (event: NavigatorEvent) => void;

export type ScreenRequest = {
  screen: string;
  title?: string;
  passProps?: PassProps;
  navigatorStyle?: NavigatorStyle;
  navigatorButtons?: NavigatorButtons;
};

export type PushRequest = ScreenRequest & {
  animated?: boolean;
  backButtonTitle?: string;
  backButtonHidden?: boolean;
  /** The Android back key reaches the screen as the button "backPress" instead of closing it. */
  overrideBackPress?: boolean;
};

export type ModalAnimation = 'slide-up' | 'fade' | 'none';

export type ModalRequest = ScreenRequest & {
  animationType?: ModalAnimation;
  overrideBackPress?: boolean;
};

/** A screen's handle of its stack. Once the screen has gone it pushes and closes nothing. */
export type Navigator = {
  push(request: PushRequest): void;
  /** Closes this very screen, even when another lies over it. A stack's first screen stays. */
  pop(options?: { animated?: boolean }): void;
  popToRoot(options?: { animated?: boolean }): void;
  /** Closes the modal in which this screen lies, even when another lies over it. */
  dismissModal(): void;
  /** Whether the screen has unmounted. */
  isGone(): boolean;
  switchToTab(options: { tabIndex: number }): void;
  setTitle(options: { title: string }): void;
  setButtons(buttons: NavigatorButtons): void;
  setStyle(style: NavigatorStyle): void;
  /** A badge of null clears it. */
  setTabBadge(options: { tabIndex: number; badge: number | string | null }): void;
  /** Delivers an event of type "DeepLink" to every mounted screen, in every tab and modal. */
  handleDeepLink(options: { link: string; payload?: unknown }): void;
  /** Tells this screen's events to the handler, until the given function is called. */
  setOnNavigatorEvent(handler: NavigatorEventHandler): () => void;
};

/** One component may serve several screens: it is told which one it draws. */
export type ScreenComponentProps = { screen: string; navigator: Navigator; passProps: PassProps };

/** A screen with what the platform must know before it draws it. */
export type RegisteredScreen = {
  component: ComponentType<ScreenComponentProps>;
  navigatorStyle?: NavigatorStyle;
  navigatorButtons?: NavigatorButtons;
};

export type TabDefinition = {
  screen: string;
  label: string;
  title?: string;
  icon?: ImageSourcePropType;
  selectedIcon?: ImageSourcePropType;
  navigatorStyle?: NavigatorStyle;
};

export type TabsStyle = {
  tabBarButtonColor: string;
  tabBarSelectedButtonColor: string;
  tabBarBackgroundColor: string;
};

export type Appearance = { screen: string; kind: 'single' | 'tab' | 'modal' };
