import { type Ref, useImperativeHandle, useRef, useState } from 'react';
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

/** A page that is too heavy for the phone would end its process again and again. */
const MOST_RESTARTS_A_MINUTE = 3;
const MINUTE = 60_000;

/** Where the user is, and the address from which the page was opened. */
type Place = { url: string; address?: string };

/** A web view. A page posts to the app with `ReactNativeWebView.postMessage(text)`. */
export function WebPage({ ref, source, label, isEditor, onNavigate, style, ...on }: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const address = 'uri' in source ? source.uri : undefined;
  const place = useRef<Place>(undefined);
  const restarts = useRef<number[]>([]).current;
  const [reopened, setReopened] = useState<{ key: number; place?: Place }>({ key: 0 });
  // The system may end a page's process, mostly in the background, and leaves its view blank. A new
  // view opens the page where the user was: the first one may be a sign-in link that has expired.
  const restart = () => {
    const now = Date.now();
    if (now - (restarts.at(-MOST_RESTARTS_A_MINUTE) ?? 0) < MINUTE) return;
    setReopened({ key: restarts.push(now), place: place.current });
  };
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      postMessage: text => view.current?.postMessage(text),
    }),
    [],
  );
  return (
    <WebView<object>
      key={reopened.key}
      ref={view}
      onContentProcessDidTerminate={restart}
      onRenderProcessGone={restart}
      source={address && reopened.place?.address === address ? { uri: reopened.place.url } : source}
      aria-label={label}
      hideKeyboardAccessoryView={isEditor}
      keyboardDisplayRequiresUserAction={!isEditor}
      style={[styles.fill, style]}
      // Safari's rate. On iOS the package's default stops a swipe five times sooner, and its constant
      // 'normal' works only there.
      decelerationRate={0.998}
      // Whatever this list lacks never reaches the handler below: the package takes it, and opens
      // only apps that the build declares.
      originWhitelist={['*']}
      onMessage={event => on.onMessage?.(event.nativeEvent.data)}
      onNavigationStateChange={({ url, canGoBack }) => {
        place.current = { url, address };
        onNavigate?.({ url, canGoBack });
      }}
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
