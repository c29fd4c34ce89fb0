import type { ComponentType, ReactElement } from 'react';
import type { ImageSourcePropType } from 'react-native';

/** A screen's props. They may hold functions, elements and large images. */
export type PassProps = Record<string, unknown>;

export type NavBarButton = {
  id: string;
  title?: string;
  icon?: ImageSourcePropType | ReactElement;
  /** The accessibility label of a button without text. */
  label?: string;
  testID?: string;
  disabled?: boolean;
  /** Renders the icon in its own colours instead of the bar's tint. */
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

/** The style of a screen's frame: its bars, status bar text and back gesture. */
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
  /** With "overFullScreen" the screen beneath stays visible through a translucent background. */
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

/** A screen's handle on its stack. After the screen unmounts, it pushes and closes nothing. */
export type Navigator = {
  push(request: PushRequest): void;
  /** Closes this screen, even when it is covered. A stack's first screen is never popped. */
  pop(options?: { animated?: boolean }): void;
  popToRoot(options?: { animated?: boolean }): void;
  /** Closes the modal that contains this screen, even when it is covered. */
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
  /** Subscribes the handler to this screen's events. Returns the unsubscribe function. */
  setOnNavigatorEvent(handler: NavigatorEventHandler): () => void;
};

/** One component may serve several screens; `screen` says which one to render. */
export type ScreenComponentProps = { screen: string; navigator: Navigator; passProps: PassProps };

/** A screen's component, with the style and buttons that are needed before it renders. */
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
