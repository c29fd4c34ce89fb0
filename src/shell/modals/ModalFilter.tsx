import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors } from '@/ui/kit/theme';
import { InScreenDialog } from './InScreenDialog';
import { DialogType, fullDialogId } from './modalTypes';

type Props = {
  subType?: string;
  children?: ReactNode;
  /** The host closes the dialog here: it never closes itself. */
  onOutsideFilterPress?: () => void;
  style?: StyleProp<ViewStyle>;
  outsideFilterStyle?: StyleProp<ViewStyle>;
  filterContainerStyle?: StyleProp<ViewStyle>;
};

/** A panel at the top of the window for a filter's form. */
export function ModalFilter({ onOutsideFilterPress, ...props }: Props) {
  const leave = () => onOutsideFilterPress?.();
  return (
    <InScreenDialog id={fullDialogId(DialogType.Filter, props.subType)} onRequestClose={leave}>
      <View style={[styles.layer, props.style]}>
        <Touchable
          aria-label="关闭"
          style={[StyleSheet.absoluteFill, props.outsideFilterStyle]}
          onPress={leave}
        />
        <View style={[styles.panel, props.filterContainerStyle]}>{props.children}</View>
      </View>
    </InScreenDialog>
  );
}

ModalFilter.Type = DialogType.Filter;

const styles = StyleSheet.create({
  layer: { flex: 1 },
  panel: { width, backgroundColor: colors.light.card },
});
