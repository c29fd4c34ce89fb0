import { Touchable, type TouchableProps } from '@/ui/kit/buttons/Touchable';
import { getCurrentTheme } from '@/ui/kit/getCurrentTheme';

/** A button at the left end of a screen's own bar, in place of the back arrow. */
export const NavBarLeftButton = ({ style, ...button }: TouchableProps) => (
  <Touchable {...button} style={[getCurrentTheme().leftButtonStyle, style]} />
);
