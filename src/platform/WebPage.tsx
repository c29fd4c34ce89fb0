import { useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { links } from './links';

export type WebPageProps = {
  source: { uri: string } | { html: string };
  onMessage?: (text: string) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A page of the web. Pages post to us with `ReactNativeWebView.postMessage(text)`. */
export function WebPage({ source, onMessage, onLoadEnd, onError, style }: WebPageProps) {
  const view = useRef<WebView>(null);
  return (
    <WebView
      ref={view}
      source={source}
      style={[styles.fill, style]}
      originWhitelist={['http://*', 'https://*', 'about:*']}
      onMessage={event => onMessage?.(event.nativeEvent.data)}
      onLoadEnd={onLoadEnd}
      onError={onError}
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
