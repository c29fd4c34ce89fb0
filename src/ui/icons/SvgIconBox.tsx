import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SvgIcon, SvgIconProps } from './draw';

type Style = ViewStyle & { tintColor?: string };
type Props = Omit<SvgIconProps, 'width' | 'height' | 'tintColor'> & {
  svgFn: SvgIcon;
  width?: number | null;
  height?: number | null;
  tintColor?: string | null;
  style?: StyleProp<Style>;
  children?: ReactNode;
};

/**
 * Renders an icon behind its children. The icon's size and tint come from the props, else from the
 * style. The style always wins for the size of the box itself.
 */
export const SvgIconBox = memo(function SvgIconBox(props: Props) {
  const { svgFn, style, children, ...rest } = props;
  const { tintColor, ...flat } = StyleSheet.flatten(style) ?? {};
  const width = (props.width ?? flat.width) as number | undefined;
  const height = (props.height ?? flat.height) as number | undefined;
  const icon = svgFn({ ...rest, width, height, tintColor: props.tintColor ?? tintColor });
  return (
    <View style={[styles.box, width ? { width } : null, height ? { height } : null, flat]}>
      <View style={styles.icon}>{icon}</View>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  icon: { position: 'absolute', left: 0, top: 0 },
});
