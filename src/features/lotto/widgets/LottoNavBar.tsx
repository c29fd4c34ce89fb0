import { Image, StyleSheet } from 'react-native';
import type { Navigator } from '@/platform/navigation';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import { icons } from '@/ui/kit/registries/icons';
import { LOTTO_TITLE } from '../period';

type Props = {
  navigator: Navigator;
  title?: string;
  /** When omitted, the bar has no share button. */
  onShare?: () => void;
  canShare?: boolean;
};

export function LottoNavBar({ navigator, title = LOTTO_TITLE, onShare, canShare }: Props) {
  const renderShare = () => (
    <NavRightButton
      label="分享"
      disabled={!canShare}
      style={!canShare && styles.disabled}
      onPress={onShare}
    >
      <Image source={icons.navbar.share} resizeMode="contain" style={styles.share} />
    </NavRightButton>
  );
  return (
    <NavBar
      navigator={navigator}
      title={title}
      style={styles.bar}
      renderRightButton={onShare && renderShare}
    />
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent' },
  share: { width: 22, height: 22 },
  disabled: { opacity: 0.3 },
});
