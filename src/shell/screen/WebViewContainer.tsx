import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { BOTTOM_INSET, IsAndroid } from '@/foundation/constants';
import type { Navigator } from '@/platform/navigation/types';
import { WebPage, type WebPageHandle, type WebPageState } from '@/platform/WebPage';
import { Spinner } from '@/ui/kit/feedback/Spinner';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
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

/** Android lays its bottom bar and the keyboard over a web view, and most pages don't know. */
const Page = IsAndroid ? KeyboardAvoidingWrapper : View;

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
        <Page behavior="padding" style={styles.page}>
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
        </Page>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.light.card },
  page: { flex: 1, marginBottom: IsAndroid ? BOTTOM_INSET : 0 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  error: { ...text.body, color: colors.light.quiet },
});
