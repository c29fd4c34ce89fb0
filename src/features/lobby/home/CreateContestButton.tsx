import { Image, StyleSheet } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { renderGradientBkg } from './look';
import { SeparatedText } from './SeparatedText';

/** The lobby button for creating a custom contest. */
export const CreateContestButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable aria-label="创建自由竞赛" style={styles.button} onPress={onPress}>
    {renderGradientBkg()}
    <Image source={icons.createContest} style={styles.icon} />
    <SeparatedText text="创建自由竞赛" />
    <Image source={icons.createContestButtonIcon} style={styles.icon} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: ws(112),
    columnGap: space.m,
    overflow: 'hidden',
  },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
});
