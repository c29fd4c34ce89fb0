import type { ReactNode } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';
import { IsAndroid } from '@/foundation/constants';

type Props = { children?: ReactNode; behavior?: 'padding' | 'position' };

/**
 * Keeps a dialog's fields above the keyboard. Android shrinks the window itself, except where
 * windows reach under the system's bars: there the padding makes up for what is still covered.
 */
export function KeyboardAvoidingWrapper({
  children,
  behavior = IsAndroid ? 'padding' : 'position',
}: Props) {
  if (behavior === 'position') {
    return <KeyboardAvoidingView behavior="position">{children}</KeyboardAvoidingView>;
  }
  if (behavior === 'padding') {
    return (
      <KeyboardAvoidingView behavior={IsAndroid ? 'padding' : undefined}>
        {children}
      </KeyboardAvoidingView>
    );
  }
  return <View />;
}
