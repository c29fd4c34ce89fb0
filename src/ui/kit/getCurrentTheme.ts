import type { ViewStyle } from 'react-native';
import { navBarButtonMargin } from '@/foundation/constants';
import { colors } from './theme';

const { card, text } = colors.dark;

const button: ViewStyle = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: 5,
};

const theme = {
  leftButtonStyle: {
    ...button,
    justifyContent: 'flex-start',
    paddingLeft: navBarButtonMargin,
    paddingRight: 40,
  } satisfies ViewStyle as ViewStyle,
  rightButtonStyle: {
    ...button,
    justifyContent: 'flex-end',
    paddingRight: navBarButtonMargin,
    paddingLeft: 30,
    right: 0,
  } satisfies ViewStyle as ViewStyle,
  navBarStyle: {
    navBarBackgroundColor: card,
    navBarTextColor: text,
    navBarButtonColor: text,
    navigationBarColor: card,
    statusBarColor: card,
  },
};

export type NavBarTheme = typeof theme;

/** The colours and button styles of all navigation bars. */
export const getCurrentTheme = (): NavBarTheme => theme;
