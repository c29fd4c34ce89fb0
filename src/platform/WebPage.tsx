import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { links } from './links';

export type WebPageState = { url: string; canGoBack: boolean };
export type WebPageHandle = { goBack(): void };

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  source: { uri: string } | { html: string };
  onMessage?: (text: string) => void;
  onLoadEnd?: () => void;
  /** Another page has come up, or its history has changed. */
  onNavigate?: (state: WebPageState) => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A page of the web. Pages post to us with `ReactNativeWebView.postMessage(text)`. */
export function WebPage({ ref, source, onNavigate, style, ...on }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), []);
  return (
    <WebView
      ref={view}
      source={source}
      style={[styles.fill, style]}
      originWhitelist={['http://*', 'https://*', 'about:*']}
      onMessage={event => on.onMessage?.(event.nativeEvent.data)}
      onNavigationStateChange={({ url, canGoBack }) => onNavigate?.({ url, canGoBack })}
      onLoadEnd={on.onLoadEnd}
      onError={on.onError}
      // Addresses of other apps (payment, telephone) are the system's to open.
      onShouldStartLoadWithRequest={({ url }) => {
        if (/^(https?|about|data|blob):/i.test(url)) return true;
        links.open(url);
        return false;
      }}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: 'transparent' } });
