import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { GENERAL_STATUS_BAR_HEIGHT } from '@/foundation/constants';
import { HomeIcons } from '@/ui/icons/home';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, TOUCH_TARGET } from '@/ui/kit/theme';

type Props = { onLottery: () => void; onTutorial: () => void };

/** The lobby's top bar: lottery button, wordmark and tutorial button. */
export const TitleRow = memo(function TitleRow({ onLottery, onTutorial }: Props) {
  return (
    <View style={styles.row}>
      <View pointerEvents="none" role="heading" aria-label="Zembrix" style={styles.wordmark}>
        {HomeIcons.zxTitle()}
      </View>
      <Touchable aria-label="超级乐透" style={styles.button} onPress={onLottery}>
        <Image source={icons.lobby.lotto['lotto-logo-home']} style={styles.lottery} />
      </Touchable>
      <Touchable style={styles.button} onPress={onTutorial}>
        <Image source={icons.home.lightningRod} style={styles.lightning} />
        <Text style={styles.text}>教程</Text>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: TOUCH_TARGET + GENERAL_STATUS_BAR_HEIGHT,
    paddingTop: GENERAL_STATUS_BAR_HEIGHT,
    paddingHorizontal: space.m,
  },
  wordmark: {
    position: 'absolute',
    top: GENERAL_STATUS_BAR_HEIGHT,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: TOUCH_TARGET,
    height: TOUCH_TARGET,
  },
  lottery: { width: 75, height: 40, resizeMode: 'contain' },
  lightning: { width: 12, height: 17, marginRight: 4, resizeMode: 'contain' },
  text: { ...fonts.medium, fontSize: 13, color: colors.dark.text },
});
