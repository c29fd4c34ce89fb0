import { LayoutAnimation, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, radius } from '@/ui/kit/theme';
import { palette } from '../palette';

type Props = {
  isOpen: boolean;
  onChange: (isOpen: boolean) => void;
  /** What the toggle expands: "全文" gives the labels "展开全文" and "收起全文". */
  subject: string;
  /** Sizes the touch area and aligns the square in it. */
  style: StyleProp<ViewStyle>;
};

export function FoldToggle({ isOpen, onChange, subject, style }: Props) {
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    onChange(!isOpen);
  };
  return (
    <Touchable
      aria-label={`${isOpen ? '收起' : '展开'}${subject}`}
      aria-expanded={isOpen}
      style={style}
      onPress={toggle}
    >
      <View style={[styles.square, isOpen && styles.open]}>
        <Icon
          name={isOpen ? 'angle-up' : 'angle-down'}
          size={16}
          color={isOpen ? colors.onAction : colors.dark.quiet}
        />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  square: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.s,
    backgroundColor: palette.inset,
  },
  open: { backgroundColor: colors.action },
});
