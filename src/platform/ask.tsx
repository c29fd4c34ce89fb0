import { Alert } from 'react-native';

export type AskButton = { text: string; style?: 'cancel' | 'destructive' };

/**
 * A question with a few answers. Gives the index of the pressed button, or -1 when the user went
 * back without one. Android shows the first three.
 */
export function ask(title: string, text: string | undefined, buttons: AskButton[]) {
  return new Promise<number>(resolve => {
    const answers = buttons.map((button, index) => ({ ...button, onPress: () => resolve(index) }));
    Alert.alert(title, text, answers, { cancelable: true, onDismiss: () => resolve(-1) });
  });
}

/** Phones draw the question themselves, above every layer of the app. */
export const AskHost = () => null;
