import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { addTagsIcon, hideKeyboardIcon, insertImageIcon } from '@/ui/icons/editor';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useBottomInset } from '@/ui/kit/insets/bottomEdge';
import { colors } from '@/ui/kit/theme';

type Props = {
  /** Pictures are inserted at the caret, so the body must have the focus. */
  canInsertImage: boolean;
  onHideKeyboard: () => void;
  onAddTags: () => void;
  onInsertImage: () => void;
};

const ICON_HEIGHT = 30;

export const EditorToolbar = memo(function EditorToolbar({ canInsertImage, ...on }: Props) {
  return (
    <View style={[styles.bar, { paddingBottom: useBottomInset() }]}>
      <Touchable
        testID="hide_keyboard"
        aria-label="收起键盘"
        style={[styles.button, styles.first]}
        onPress={on.onHideKeyboard}
      >
        {hideKeyboardIcon(ICON_HEIGHT)}
      </Touchable>
      <Touchable
        testID="add_tags"
        aria-label="添加标签"
        style={styles.button}
        onPress={on.onAddTags}
      >
        {addTagsIcon(ICON_HEIGHT)}
      </Touchable>
      <Touchable
        testID="INST_IMAGE"
        aria-label="添加图片"
        disabled={!canInsertImage}
        style={[styles.button, !canInsertImage && styles.faded]}
        onPress={on.onInsertImage}
      >
        {insertImageIcon(ICON_HEIGHT)}
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.light.ground },
  button: {
    width: '25%',
    height: 50,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  first: { width: '50%', alignItems: 'flex-start' },
  faded: { opacity: 0.35 },
});
