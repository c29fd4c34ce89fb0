import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { copyToClipboard } from '@/foundation/appUtils';
import { type CodeUpdate, codeUpdates } from '@/platform/codeUpdates';
import { device } from '@/platform/device';
import { selectAppConfig } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { icons } from '@/ui/kit/registries/icons';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

/** The app's name and version, and how to reach the operator. */
export function AboutUs({ toggleErrorInfo }: ScreenProps<'Setting.AboutUs'>) {
  const aboutUsQQ = String(useSelector(selectAppConfig)?.officialContactInfo?.aboutUs?.QQ ?? '');
  const patch = usePatch();
  return (
    <ImageBackground source={require('@/assets/about-bg.jpg')} style={styles.page}>
      <ScrollPage contentContainerStyle={styles.content}>
        <View style={styles.logoBox}>
          <Image source={icons.logo_aboutus} resizeMode="contain" style={styles.logo} />
        </View>
        <Text style={styles.name}>Zembrix</Text>
        <Text style={styles.text}>{`版本号 v${device.appVersion} (${device.buildNumber})`}</Text>
        {patch ? (
          <Touchable
            accessibilityHint="点击复制"
            style={styles.patch}
            onPress={() => copyToClipboard(patch.name, toggleErrorInfo)}
          >
            <Text style={styles.text}>
              {`${patch.name} 补丁${patch.isPending ? ' (等待补丁发布)' : ''}`}
            </Text>
          </Touchable>
        ) : null}
        <View style={styles.contact}>
          <Touchable
            accessibilityHint="点击复制"
            style={styles.group}
            onPress={() => copyToClipboard(aboutUsQQ, toggleErrorInfo)}
          >
            <Text style={styles.text}>{`QQ群：${aboutUsQQ}`}</Text>
          </Touchable>
          <View pointerEvents="none" style={styles.tag}>
            <Text style={styles.tagText}>联系我们</Text>
          </View>
        </View>
      </ScrollPage>
    </ImageBackground>
  );
}

/** The running or pending over-the-air update. If both exist, the later response wins. */
function usePatch() {
  const [patch, setPatch] = useState<{ name: string; isPending: boolean }>();
  useEffect(() => {
    const show = (lookup: Promise<CodeUpdate | null>, isPending: boolean) =>
      lookup.then(
        update => update && setPatch({ name: `${update.appVersion} ${update.label}`, isPending }),
        () => {},
      );
    show(codeUpdates.getRunning(), false);
    show(codeUpdates.getPending(), true);
  }, []);
  return patch;
}

const GROUND = '#1f2330';
const TAG_HEIGHT = 22;

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', height: '100%', backgroundColor: GROUND },
  content: { alignItems: 'center', paddingTop: ws(101), paddingHorizontal: space.xxl },
  logoBox: {
    width: ws(152),
    height: ws(152),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: space.l,
    backgroundColor: colors.dark.ground,
  },
  logo: { width: '66%', height: '66%' },
  name: { ...text.title, marginTop: space.l, marginBottom: space.xs, color: colors.dark.text },
  text: { ...text.body, textAlign: 'center', color: colors.dark.text },
  patch: { minHeight: TOUCH_TARGET, justifyContent: 'center' },
  contact: { alignSelf: 'stretch', marginTop: 2 * space.xxl },
  group: {
    paddingVertical: space.xxl,
    borderWidth: 1,
    borderColor: '#686b7d',
    borderRadius: radius.m,
  },
  tag: {
    position: 'absolute',
    top: -TAG_HEIGHT / 2,
    height: TAG_HEIGHT,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    backgroundColor: GROUND,
  },
  tagText: { ...text.small, color: colors.dark.quiet },
});
