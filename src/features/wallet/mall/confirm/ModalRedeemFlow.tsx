import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { GENERAL_STATUS_BAR_HEIGHT } from '@/foundation/constants';
import { InScreenDialog } from '@/shell/modals/InScreenDialog';
import { DialogType } from '@/shell/modals/modalTypes';
import { useCloseDialog } from '@/shell/modals/useCloseDialog';
import { colors, radius, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { mallColors } from '../look';
import { redeemSteps } from '../redeemSteps';

/** Explains how a red pocket reaches WeChat. A tap anywhere closes it. */
export function ModalRedeemFlow() {
  const close = useCloseDialog();
  return (
    <InScreenDialog id={ModalRedeemFlow.Type}>
      <Pressable accessibilityHint="点击关闭" style={styles.backdrop} onPress={close}>
        <View style={styles.card}>
          <Image source={require('@/assets/mall/red-pocket.png')} style={styles.pocket} />
          <Text role="heading" style={styles.title}>
            领取红包方法
          </Text>
          <View style={styles.steps}>
            <View style={styles.thread} />
            {redeemSteps.map(({ image, text, help }, index) => (
              <View key={text}>
                <View style={styles.step}>
                  <Text style={styles.number}>STEP {index + 1}</Text>
                  <View style={styles.dot} />
                  <Image source={image} resizeMode="contain" style={styles.picture} />
                  <Text style={styles.text}>{text}</Text>
                </View>
                {help ? <Image source={help} style={styles.help} /> : null}
              </View>
            ))}
          </View>
        </View>
      </Pressable>
    </InScreenDialog>
  );
}

ModalRedeemFlow.Type = DialogType.RedeemFlow;

const NUMBER_WIDTH = 68;
const DOT = ws(10);
const STEP_HEIGHT = ws(70);

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: colors.backdrop },
  card: {
    marginTop: Math.max(ws(128), GENERAL_STATUS_BAR_HEIGHT + space.xl),
    marginHorizontal: ws(30),
    paddingTop: ws(70),
    paddingBottom: ws(105),
    alignItems: 'center',
    borderRadius: radius.s,
    backgroundColor: colors.light.card,
  },
  pocket: { width: ws(84), height: ws(84), marginBottom: space.m },
  title: { fontSize: 14, fontWeight: 'bold', letterSpacing: 5, color: colors.light.text },
  steps: { marginTop: ws(65), gap: ws(65) },
  thread: {
    position: 'absolute',
    top: STEP_HEIGHT / 2,
    bottom: STEP_HEIGHT / 2,
    left: NUMBER_WIDTH + (DOT - 1) / 2,
    width: 1,
    opacity: 0.1,
    backgroundColor: colors.light.text,
  },
  step: { height: STEP_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  number: {
    width: NUMBER_WIDTH,
    fontSize: 14,
    fontWeight: 'bold',
    letterSpacing: 2,
    color: colors.light.text,
  },
  dot: { width: DOT, height: DOT, borderRadius: radius.round, backgroundColor: colors.light.text },
  picture: { width: ws(78), height: STEP_HEIGHT, marginLeft: ws(41), marginRight: space.s },
  text: { width: 140, fontSize: 12, color: mallColors.action },
  help: { width: 184.8, height: 76.3, marginTop: space.xs, alignSelf: 'flex-end' },
});
