import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { icons } from '@/ui/kit/registries/icons';
import { ws } from '@/ui/kit/units';

type Props = {
  /** The width in design units. */
  units?: number;
  style?: StyleProp<ImageStyle>;
};

export const LottoLogo = ({ units = 602, style }: Props) => (
  <Image
    aria-label="超级乐透"
    source={icons.lobby.lotto['lotto-logo']}
    style={[{ width: ws(units), height: ws((units * 320) / 602) }, style]}
  />
);
