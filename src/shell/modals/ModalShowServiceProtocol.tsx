import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { height } from '@/foundation/constants';
import { serviceProtocol } from '@/foundation/legalTexts';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { InScreenDialog } from './InScreenDialog';
import { DialogType } from './modalTypes';
import { useCloseDialog } from './useCloseDialog';

/** The service terms for entering a contest. A tap outside the card doesn't close them. */
export function ModalShowServiceProtocol() {
  const close = useCloseDialog();
  return (
    <InScreenDialog id={DialogType.ServiceProtocol}>
      <View style={styles.layer}>
        <View style={styles.card} accessibilityViewIsModal>
          <Touchable aria-label="团队服务条款，关闭" style={styles.bar} onPress={close}>
            <Text style={styles.title}>团队服务条款</Text>
            <Image source={icons['x-gray']} resizeMode="contain" style={styles.cross} />
          </Touchable>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
            <Text style={styles.text}>{serviceProtocol.trim()}</Text>
          </ScrollView>
        </View>
      </View>
    </InScreenDialog>
  );
}

ModalShowServiceProtocol.Type = DialogType.ServiceProtocol;

const TOP = 50;
const BAR = 60;

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: colors.backdrop },
  card: {
    marginTop: TOP,
    marginHorizontal: 25,
    overflow: 'hidden',
    borderRadius: radius.m,
    backgroundColor: colors.light.card,
  },
  bar: { height: BAR, alignItems: 'center', justifyContent: 'center' },
  title: { ...text.heading, color: colors.light.text },
  cross: { position: 'absolute', right: space.l, width: 20, height: 20 },
  scroll: { height: Math.min(440, height - TOP - BAR - space.l) },
  content: { paddingHorizontal: space.l, paddingBottom: space.xl },
  text: { ...fonts.regular, fontSize: 10, lineHeight: 17, color: colors.light.text },
});
