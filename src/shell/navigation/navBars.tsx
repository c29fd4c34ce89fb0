import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {
  GENERAL_STATUS_BAR_HEIGHT,
  IsSmallPhone,
  NAVBAR_HEIGHT,
  navBarMiddleTextFontSize,
} from '@/foundation/constants';
import { BackArrowGuard, type Navigator } from '@/platform/navigation';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { getCurrentTheme } from '@/ui/kit/getCurrentTheme';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts } from '@/ui/kit/theme';

type NavBarProps = {
  navigator: Navigator;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  backButtonColor?: string;
  showBackButton?: boolean;
  renderLeftButton?: () => ReactNode;
  renderMiddleButton?: () => ReactNode;
  renderRightButton?: () => ReactNode;
  /** Called by the back arrow instead of popping the screen. */
  backConfirm?: (navigator: Navigator) => void;
};

function BackButton({ color, onPress }: { color: string; onPress: () => void }) {
  return (
    <BackArrowGuard onBack={onPress}>
      {press => (
        <Touchable
          aria-label="返回"
          style={[getCurrentTheme().leftButtonStyle, styles.back]}
          onPress={press}
        >
          <Icon name="angle-left" size={IsSmallPhone ? 28 : 32} color={color} />
        </Touchable>
      )}
    </BackArrowGuard>
  );
}

/** The nav bar for a screen that hides the default one. It extends under the status bar. */
export function NavBar(props: NavBarProps) {
  const { navigator, title = '', backButtonColor = 'white', showBackButton = true } = props;
  const { renderLeftButton, renderMiddleButton, renderRightButton, backConfirm } = props;
  const goBack = () => (backConfirm ? backConfirm(navigator) : navigator.pop());
  const renderLeft = () =>
    renderLeftButton?.() ?? <BackButton color={backButtonColor} onPress={goBack} />;
  return (
    <View style={[styles.bar, props.style]}>
      <View style={styles.middle} pointerEvents="box-none">
        {renderMiddleButton?.() ?? (
          <Text role="heading" numberOfLines={1} style={[styles.title, props.titleStyle]}>
            {title}
          </Text>
        )}
      </View>
      <View style={styles.slot}>{showBackButton ? renderLeft() : null}</View>
      <View style={styles.slot}>{renderRightButton?.()}</View>
    </View>
  );
}

type RenderNavBarProps = Omit<
  NavBarProps,
  'showBackButton' | 'renderMiddleButton' | 'backConfirm'
> & { onBackHandler?: (navigator: Navigator) => void };

export const RenderNavBar = ({ onBackHandler, ...props }: RenderNavBarProps) => (
  <NavBar {...props} backConfirm={onBackHandler} />
);

type WhiteNavBarProps = Pick<
  RenderNavBarProps,
  'navigator' | 'title' | 'renderRightButton' | 'onBackHandler'
>;

export const WhiteNavBar = (props: WhiteNavBarProps) => (
  <RenderNavBar
    {...props}
    style={styles.white}
    titleStyle={styles.black}
    backButtonColor={colors.black}
  />
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: NAVBAR_HEIGHT,
    paddingTop: GENERAL_STATUS_BAR_HEIGHT,
    backgroundColor: colors.dark.card,
  },
  white: { backgroundColor: colors.white },
  black: { color: colors.black },
  middle: {
    position: 'absolute',
    top: GENERAL_STATUS_BAR_HEIGHT,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    ...fonts.semibold,
    maxWidth: '64%',
    color: colors.dark.text,
    fontSize: navBarMiddleTextFontSize,
    textAlign: 'center',
  },
  slot: { minWidth: 30, alignSelf: 'stretch', justifyContent: 'center' },
  back: { flex: 0, flexBasis: 'auto', minWidth: 44, height: 44 },
});
