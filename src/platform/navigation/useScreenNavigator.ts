import { useNavigation } from '@react-navigation/native';
import { createContext, useContext, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { createNavigator, type ScreenParams, type StackState } from './commands';
import { dismissModalByKey } from './modals';
import { getScreen } from './screens';
import type { NavigatorButtons, NavigatorStyle } from './types';

/** The key of the modal route that contains the screen. */
export const ModalKeyContext = createContext<string | undefined>(undefined);

/**
 * Creates a screen's navigator, and holds the title, style and buttons that were set through it.
 */
export function useScreenNavigator(key: string, params: ScreenParams) {
  const navigation = useNavigation();
  const modalKey = useContext(ModalKeyContext);
  const [title, setTitle] = useState(params.title);
  const [changedStyle, setStyle] = useState<NavigatorStyle>();
  const [buttons, setButtons] = useState<NavigatorButtons>(
    params.navigatorButtons ?? getScreen(params.id).navigatorButtons ?? {},
  );

  const isGone = useRef(false);
  useLayoutEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  const navigator = useMemo(
    () =>
      createNavigator(key, () => navigation.getState() as StackState, {
        isGone: () => isGone.current,
        dismissModal: () => {
          if (modalKey && !isGone.current) dismissModalByKey(modalKey);
        },
        setTitle: change => setTitle(change.title),
        setButtons: change => setButtons(old => ({ ...old, ...change })),
        setStyle: change => setStyle(old => ({ ...old, ...change })),
      }),
    [key, modalKey, navigation],
  );
  return { navigator, title, changedStyle, buttons };
}
