import { StyleSheet, Text, View } from 'react-native';
import { IsSmallPhone } from '@/foundation/constants';
import { buildSettings } from '@/platform/buildSettings';
import type { Jump } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts } from '@/ui/kit/theme';

export function TermsLine({ jump }: { jump: Jump }) {
  const showPrivacyTerms = () =>
    jump('Community.WebViewContainer', {
      source: buildSettings.PRIVACY_PAGE_URL ?? '',
      title: '隐私条款',
    });
  return (
    <View style={styles.row}>
      <Text style={styles.text}>注册即代表你同意</Text>
      <Touchable role="link" hitSlop={SLOP} onPress={() => jump('Setting.UserProtocol')}>
        <Text style={[styles.text, styles.link]}>《服务条款》</Text>
      </Touchable>
      <Text style={styles.text}>和</Text>
      <Touchable role="link" hitSlop={SLOP} onPress={showPrivacyTerms}>
        <Text style={[styles.text, styles.link]}>《隐私条款》</Text>
      </Touchable>
    </View>
  );
}

const SLOP = { top: 14, bottom: 14 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 24 },
  text: { ...fonts.regular, fontSize: IsSmallPhone ? 10 : 11, color: colors.light.quiet },
  link: { color: colors.good },
});
