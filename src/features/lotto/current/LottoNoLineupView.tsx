import { Image, StyleSheet, Text, View } from 'react-native';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { icons } from '@/ui/kit/registries/icons';
import { space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { lottoColors, lottoText } from '../look';
import { LottoLogo } from '../widgets/LottoLogo';
import { NbaPositionsPanel } from '../widgets/NbaPositionsPanel';
import { PillButton } from './PillButton';

type Props = { closeHandler: () => void; onPressHandler: () => void };

/** Tells a user without a lineup for the period's games where to build one. */
export const LottoNoLineupView = ({ closeHandler, onPressHandler }: Props) => (
  <View style={styles.screen}>
    <Backdrop color="rgba(11,11,11,0.5)" onPress={closeHandler} />
    <View pointerEvents="none" style={styles.panel}>
      <Image source={icons.lobby.lotto['player-position-bg']} style={styles.picture} />
      <LottoLogo units={396} style={styles.logo} />
      <NbaPositionsPanel />
      <Text style={styles.text}>{'今天您还没有阵容可参加\n进入房间创建阵容即可参赛'}</Text>
    </View>
    <PillButton label="立即创建" style={styles.button} onPress={onPressHandler} />
  </View>
);

const PANEL = { width: ws(600), height: ws(640) };

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l },
  panel: { ...PANEL, alignItems: 'center', justifyContent: 'space-evenly', paddingTop: ws(150) },
  picture: { ...PANEL, position: 'absolute', top: 0, left: 0 },
  logo: { position: 'absolute', top: ws(-90) },
  text: { ...lottoText.bold, fontSize: 14, lineHeight: 20, color: '#262626', textAlign: 'center' },
  button: { width: ws(594), height: ws(90), backgroundColor: lottoColors.blue },
});
