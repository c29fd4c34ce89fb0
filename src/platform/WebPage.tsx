import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { links } from './links';

export type WebPageState = { url: string; canGoBack: boolean };
export type WebPageHandle = {
  goBack(): void;
  /** The page gets a "message" event: on its document on Android, elsewhere on its window. */
  postMessage(text: string): void;
};

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  source: { uri: string } | { html: string };
  /** The page's accessibility label. */
  label?: string;
  /** For our own editor page: it may open the keyboard itself, and iOS hides the accessory bar. */
  isEditor?: boolean;
  onMessage?: (text: string) => void;
  onLoadEnd?: () => void;
  /** Called when another page has loaded or the history has changed. */
  onNavigate?: (state: WebPageState) => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
};

const PAGE_URL = /^(https?|about|data|blob):/i;
/** The other apps that a page may open: payment, telephone, messages, and links to this app. */
const APP_URL = /^(alipays?|weixin|tel|sms|mailto|zembrix):/i;

/** A web view. A page posts to the app with `ReactNativeWebView.postMessage(text)`. */
export function WebPage({ ref, source, label, isEditor, onNavigate, style, ...on }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      postMessage: text => view.current?.postMessage(text),
    }),
    [],
  );
  return (
    <WebView
      ref={view}
      source={source}
      aria-label={label}
      hideKeyboardAccessoryView={isEditor}
      keyboardDisplayRequiresUserAction={!isEditor}
      style={[styles.fill, style]}
      // Whatever this list lacks never reaches the handler below: the package takes it, and opens
      // only apps that the build declares.
      originWhitelist={['*']}
      onMessage={event => on.onMessage?.(event.nativeEvent.data)}
      onNavigationStateChange={({ url, canGoBack }) => onNavigate?.({ url, canGoBack })}
      onLoadEnd={on.onLoadEnd}
      onError={on.onError}
      onShouldStartLoadWithRequest={({ url }) => {
        if (PAGE_URL.test(url)) return true;
        if (APP_URL.test(url)) links.open(url);
        return false;
      }}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: 'transparent' } });
