import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { HomeIcons } from '@/ui/icons/home';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { space } from '@/ui/kit/theme';
import { lottoColors, lottoText } from '../look';

type Props = {
  info: string;
  iconName: 'chevron-right' | 'chevron-up';
  onPressHandler: () => void;
  showNewTag?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const ActionBar = ({ info, iconName, onPressHandler, showNewTag, style }: Props) => (
  <Touchable aria-label={info} style={[styles.bar, style]} onPress={onPressHandler}>
    <View style={styles.label}>
      <Text style={styles.info}>{info}</Text>
      {showNewTag ? <View testID="new-tag">{HomeIcons.newTag()}</View> : null}
    </View>
    <Icon name={iconName} size={14} color={lottoColors.text} />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    height: 45,
    paddingHorizontal: space.l,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: lottoColors.line,
    backgroundColor: lottoColors.bar,
  },
  label: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: space.xs },
  info: { ...lottoText.body, fontSize: 13 },
});
