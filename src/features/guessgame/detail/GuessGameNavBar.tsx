import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Navigator } from '@/platform/navigation';
import { showShareWebAppLink } from '@/service/state/popupUI';
import { WhiteNavBar } from '@/shell/navigation/navBars';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, TOUCH_TARGET } from '@/ui/kit/theme';

type Props = {
  navigator: Navigator;
  title?: string;
  /** The guess game to share. When omitted, there is no share button. */
  share?: { predictionId: number; title?: string };
  /** When set, adds the help button that opens a combination's rules. */
  onHelp?: () => void;
};

/** The white navigation bar of the guess-game screens. */
export function GuessGameNavBar({ navigator, title, share, onHelp }: Props) {
  const dispatch = useDispatch();
  const shareLink = () =>
    dispatch(
      showShareWebAppLink({
        visible: true,
        modalTitle: '分享竞猜',
        titleOverride: share?.title,
        guessGame: { predictionId: share?.predictionId },
      }),
    );
  const renderButtons = () => (
    <View style={styles.buttons}>
      {share ? (
        <Touchable aria-label="分享" style={styles.button} onPress={shareLink}>
          <Image source={icons.navbar.share} resizeMode="contain" style={styles.icon} />
        </Touchable>
      ) : null}
      {onHelp ? (
        <Touchable aria-label="帮助" style={styles.button} onPress={() => onHelp()}>
          <Image source={icons.help} resizeMode="contain" style={styles.icon} />
        </Touchable>
      ) : null}
    </View>
  );
  return <WhiteNavBar navigator={navigator} title={title} renderRightButton={renderButtons} />;
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', marginRight: space.xs },
  button: { width: 38, height: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20, tintColor: colors.light.text },
});
