import { Alert } from 'react-native';

export type AskButton = { text: string; style?: 'cancel' | 'destructive' };

/**
 * Shows an alert. Resolves to the index of the pressed button, or -1 if the alert was dismissed.
 * Android shows only the first three buttons.
 */
export function ask(title: string, text: string | undefined, buttons: AskButton[]) {
  return new Promise<number>(resolve => {
    const answers = buttons.map((button, index) => ({ ...button, onPress: () => resolve(index) }));
    Alert.alert(title, text, answers, { cancelable: true, onDismiss: () => resolve(-1) });
  });
}

/** Phones show a native alert above the whole app, so there is nothing to render. */
export const AskHost = () => null;
