import { StyleSheet, Text, View } from 'react-native';
import { dismissModal, type Navigator, type PassProps } from '@/platform/navigation';
import { Touchable } from '@/ui/kit/Touchable';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { handleAndroidBack, useNavigatorEvent } from './navigatorEvents';

type Props = { title?: string; isModal: boolean; navigator: Navigator; passProps: PassProps };

/** Stands in for a screen that has not been built. It can always be left. */
export function ComingSoon({ title, isModal, navigator, passProps: { onEnd } }: Props) {
  const close = () => {
    if (!isModal) navigator.pop();
    else if (typeof onEnd === 'function') onEnd();
    else dismissModal();
  };
  useNavigatorEvent(navigator, event => handleAndroidBack(event, close));
  return (
    <View style={styles.page}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <Text style={styles.line}>敬请期待</Text>
      {isModal ? (
        <Touchable style={styles.button} onPress={close}>
          <Text style={styles.label}>关闭</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    padding: space.xl,
    backgroundColor: colors.dark.ground,
  },
  title: { ...text.title, color: colors.dark.text, textAlign: 'center' },
  line: { ...text.body, color: colors.dark.quiet },
  button: {
    minWidth: 120,
    height: TOUCH_TARGET,
    marginTop: space.l,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.action,
  },
  label: { ...text.heading, color: colors.onAction },
});
