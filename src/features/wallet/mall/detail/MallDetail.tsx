import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PurchasableItemType as Type } from '@/foundation/constants';
import { RedPocketItemTypes } from '@/foundation/helpers';
import { selectUserInfo } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { Disclaimer } from '@/ui/kit/text/Disclaimer';
import { colors, space } from '@/ui/kit/theme';
import { PhysicalItemFormEnhance, QQCoinFormEnhance } from '../form/formEnhance';
import { canAfford, isSoldOut, kindOf } from '../itemKinds';
import { mallColors } from '../look';
import { Coins } from '../parts/Coins';
import { MallButton } from '../parts/MallButton';
import { useDailyLimits } from '../useDailyLimits';
import { DetailHeader } from './DetailHeader';
import { describe } from './descriptions';
import { RedPocketDescription } from './RedPocketDescription';
import { firstChoiceOf, redPocketOptionsOf } from './redPocketOptions';
import { TextBlock } from './TextBlock';
import { useWechatBinding } from './useWechatBinding';

/** Describes a mall item and starts its redemption. */
export function MallDetail({
  item,
  jump,
  navigator,
}: ScreenProps<'Setting.PointsMall.MallDetail'>) {
  const kind = kindOf(item);
  const isRedPocket = RedPocketItemTypes.has(kind);
  const coins = useSelector(selectUserInfo).currentRedeemablePoint;
  const limits = useDailyLimits();
  const signInFirst = useSignInGate();
  const options = useMemo(() => redPocketOptionsOf(item), [item]);
  const [chosen, setChosen] = useState(() => firstChoiceOf(options));

  const jumpToMallConfirm = () => {
    const ordered = isRedPocket ? chosen?.member : item;
    if (ordered) jump('Setting.PointsMall.MallConfirm', { item: ordered });
  };
  const bindWechatFirst = useWechatBinding(jumpToMallConfirm);
  const submit = useStableCallback(() => {
    if (chosen?.type === Type.WxRedPocket) bindWechatFirst();
    else if (kind === Type.QQCoin)
      jump('Setting.PointsMall.MallForm', { item, ...QQCoinFormEnhance });
    else if (kind === Type.Physical)
      jump('Setting.PointsMall.MallForm', { item, ...PhysicalItemFormEnhance });
    else if (kind) jumpToMallConfirm();
  });

  const soldOut = isSoldOut(item) ? '已售罄' : undefined;
  const warning = canAfford(coins, item) ? soldOut : '金币不足';
  return (
    <View style={styles.screen}>
      <DetailHeader item={item} navigator={navigator} />
      <ScrollPage contentContainerStyle={styles.sheet}>
        <View style={styles.title}>
          <Text role="heading" style={styles.name}>
            {item.name}
          </Text>
          <Coins amount={item.points} textStyle={styles.price} />
        </View>
        {isRedPocket ? (
          <RedPocketDescription
            options={options}
            dailyLimit={limits.redPackWithdrawPerDayLimit}
            onChoose={setChosen}
          />
        ) : (
          describe(item, limits.qqCoinWithdrawPerDayLimit).map(block => (
            <TextBlock key={block.heading ?? ''} {...block} />
          ))
        )}
        <Disclaimer style={styles.disclaimer} />
      </ScrollPage>
      <SubmitFooter>
        <MallButton
          label={warning ?? '立即兑换'}
          disabled={Boolean(warning)}
          onPress={() => signInFirst(submit)}
        />
      </SubmitFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.light.card },
  sheet: { paddingHorizontal: 20 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.l,
    borderBottomWidth: 1,
    borderBottomColor: mallColors.line,
  },
  name: { flex: 1, fontSize: 16, color: colors.light.text },
  price: { fontSize: 22 },
  disclaimer: { marginBottom: space.xl, paddingHorizontal: 0 },
});
