import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Navigator } from '@/platform/navigation/types';
import { WebPage, type WebPageHandle, type WebPageState } from '@/platform/WebPage';
import { Spinner } from '@/ui/kit/feedback/Spinner';
import { colors, text } from '@/ui/kit/theme';
import { NavBar } from '../navigation/navBars';
import type { RouteParams } from '../navigation/routes';

type Props = Partial<RouteParams['Community.WebViewContainer']> & {
  navigator: Navigator;
  style?: StyleProp<ViewStyle>;
};

// The URL may come from an external link, so schemes such as javascript: and file: are refused.
const isWebAddress = (source: unknown): source is string =>
  typeof source === 'string' && /^https?:\/\//i.test(source);

/** A web view under a nav bar, whose back arrow first goes back in the page's own history. */
export function WebViewContainer(props: Props) {
  const { source, title, navigator, style, handleCanGoBackUrl, onBeforePop } = props;
  const page = useRef<WebPageHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(!isWebAddress(source));

  const onNavigationStateChange = (state: WebPageState) => {
    const isAllowed =
      typeof handleCanGoBackUrl !== 'function' || handleCanGoBackUrl(state.url) === true;
    setCanGoBack(state.canGoBack && isAllowed);
  };

  const backConfirm = () => {
    if (canGoBack && page.current) page.current.goBack();
    else if (typeof onBeforePop !== 'function' || onBeforePop() !== true) navigator.pop();
  };

  return (
    <View style={[styles.screen, style]}>
      <NavBar navigator={navigator} title={title} backConfirm={backConfirm} />
      {hasFailed || !isWebAddress(source) ? (
        <View style={styles.middle}>
          <Text style={styles.error}>加载失败了...</Text>
        </View>
      ) : (
        <View style={styles.page}>
          <WebPage
            ref={page}
            source={{ uri: source }}
            onNavigate={onNavigationStateChange}
            onLoadEnd={() => setIsLoading(false)}
            onError={() => setHasFailed(true)}
          />
          {isLoading ? (
            <View style={[StyleSheet.absoluteFill, styles.middle]} pointerEvents="none">
              <Spinner />
            </View>
          ) : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.light.card },
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  error: { ...text.body, color: colors.light.quiet },
});
