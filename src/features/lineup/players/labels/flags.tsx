import { Image, type ImageSourcePropType } from 'react-native';
import { icons } from '@/ui/kit/registries/icons';
import { onPhone } from '@/ui/kit/units';

const flag = (source: ImageSourcePropType, label: string, height = onPhone(12, 13)) => {
  // Some flags are only outlines and need a white background on a coloured row.
  const style = { width: height, height, marginLeft: 6, borderRadius: 3, backgroundColor: 'white' };
  return () => (
    <Image accessible aria-label={label} source={source} resizeMode="contain" style={style} />
  );
};

/** The small badges after a player's name. */
export const StarterFlag = flag(icons.starterPlayer, '首发');
export const PredictedStarterFlag = flag(icons.starterPlayerPredicted, '预计首发', onPhone(13, 14));
export const MainPlayerFlag = flag(icons['main-player'], '主力');
export const SubstituteFlag = flag(icons.substitute, '替补');
export const MultiContestFlag = flag(icons['multi-contest'], '多场对战');
