import { Image, StatusBar, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BOTTOM_INSET, GENERAL_STATUS_BAR_HEIGHT } from '@/foundation/constants';
import { createDate } from '@/foundation/dates';
import { selectPromotions } from '@/service/selectors';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, TOUCH_TARGET, text } from '@/ui/kit/theme';

const DATE_FORMAT = 'MM月DD日HH:mm';

const opening =
  '请您在参与活动前仔细阅读以下规则。点击充值按钮，即视为您已阅读本协议，并同意按照本协议参与Zembrix充值活动。';

const rules = [
  '本活动面向所有用户开放。',
  '每位用户可多次参与本活动，充值次数不限。',
  '活动期间充值及获赠的点券，自充值当日起生效，直至用完为止。',
  '活动期间充值及获赠的点券，可用于本应用内的所有竞赛。',
];

export function AddFundActivityAgreement({ closeModal }: { closeModal: () => void }) {
  const { startDate, endDate } = useSelector(selectPromotions)?.addFundActivity ?? {};
  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <Text role="heading" style={styles.title}>
        充值活动协议
      </Text>
      <ScrollPage contentContainerStyle={styles.body}>
        <Text style={styles.paragraph}>{opening}</Text>
        <Text style={styles.heading}>活动规则：</Text>
        {rules.map((rule, index) => (
          <View key={rule} style={styles.rule}>
            <Text style={[styles.paragraph, styles.number]}>{index + 1}.</Text>
            <Text style={[styles.paragraph, styles.fill]}>{rule}</Text>
          </View>
        ))}
        <Text style={styles.heading}>活动时间：</Text>
        <Text style={styles.paragraph}>
          {createDate(startDate, DATE_FORMAT)} 至 {createDate(endDate, DATE_FORMAT)}
        </Text>
      </ScrollPage>
      <Text style={styles.footer}>本活动最终解释权归Zembrix所有</Text>
      <Touchable aria-label="关闭协议" style={styles.close} onPress={closeModal}>
        <Image source={icons['x-gray']} style={styles.cross} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: GENERAL_STATUS_BAR_HEIGHT + 50,
    paddingBottom: BOTTOM_INSET,
    backgroundColor: colors.light.card,
  },
  title: { ...fonts.semibold, fontSize: 20, textAlign: 'center', color: colors.light.text },
  body: { padding: 25 },
  heading: {
    ...text.heading,
    marginTop: space.xl,
    marginBottom: space.s,
    color: colors.light.text,
  },
  paragraph: { ...text.body, lineHeight: 24, color: colors.light.text },
  rule: { flexDirection: 'row' },
  number: { minWidth: 20 },
  fill: { flex: 1 },
  footer: { ...text.small, padding: space.l, textAlign: 'center', color: colors.greys.footnote },
  close: {
    position: 'absolute',
    top: GENERAL_STATUS_BAR_HEIGHT + space.s,
    right: space.s,
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 20, height: 20 },
});
