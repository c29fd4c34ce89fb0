import { useEffect, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { links } from './links';
import type { WebPageProps } from './WebPage';

export type { WebPageHandle, WebPageProps, WebPageState } from './WebPage';

/**
 * An iframe. Many sites refuse to be framed, which can't be detected, so a link opens the page
 * outside.
 */
export function WebPage(props: WebPageProps) {
  const { ref, source, onMessage, onLoadEnd, onNavigate, onError, style } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  // An iframe doesn't expose its history, so the depth is counted from its loads.
  const depth = useRef(0);
  const isGoingBack = useRef(false);

  useImperativeHandle(ref, () => ({
    goBack: () => {
      isGoingBack.current = true;
      window.history.back();
    },
    // A sandboxed page has an opaque origin, so the target must be "*".
    postMessage: text => frame.current?.contentWindow?.postMessage(text, '*'),
  }));

  const load = () => {
    depth.current += isGoingBack.current ? -1 : 1;
    isGoingBack.current = false;
    onLoadEnd?.();
    onNavigate?.({ url: 'uri' in source ? source.uri : '', canGoBack: depth.current > 1 });
  };

  useEffect(() => {
    const listen = (event: MessageEvent) => {
      if (event.source === frame.current?.contentWindow && typeof event.data === 'string') {
        onMessage?.(event.data);
      }
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage]);

  const address = 'uri' in source ? { src: source.uri } : { srcDoc: source.html };
  return (
    <View style={[styles.fill, style]}>
      <iframe
        ref={frame}
        title={props.label ?? '网页'}
        {...address}
        onLoad={load}
        onError={onError}
        // Never add `allow-same-origin`: a `srcDoc` page could then read the app's storage.
        sandbox="allow-scripts allow-forms allow-popups"
        style={{ border: 0, flex: 1, width: '100%' }}
      />
      {'uri' in source && (
        <Pressable
          accessibilityRole="link"
          style={styles.outside}
          onPress={() => links.open(source.uri)}
        >
          <Text style={styles.outsideText}>在浏览器中打开</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  outside: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  outsideText: { color: '#2A6EFF', fontSize: 14 },
});
