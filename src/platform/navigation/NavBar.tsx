import { isValidElement, type ReactNode, useContext } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { BackArrowGuard } from './BackArrowGuard';
import { SizesContext } from './barSizes';
import type { NavBarButton, NavigatorStyle } from './types';

function BarButton({ button, color, onPress }: BarButtonProps) {
  const { id, title, icon, disabled = false, testID, disableIconTint, label } = button;
  const tint = button.buttonColor ?? color;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label ?? title ?? id}
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={() => onPress(id)}
      testID={testID}
      style={({ pressed }) => [styles.button, (pressed || disabled) && styles.faded]}
    >
      {icon === undefined || isValidElement(icon) ? (
        icon
      ) : (
        <Image
          source={icon}
          resizeMode="contain"
          tintColor={disableIconTint ? undefined : tint}
          style={styles.buttonIcon}
        />
      )}
      {title ? (
        <Text
          style={{
            color: tint,
            fontSize: button.buttonFontSize ?? 14,
            fontWeight: button.buttonFontWeight ?? 'normal',
          }}
        >
          {title}
        </Text>
      ) : null}
    </Pressable>
  );
}

type BarButtonProps = { button: NavBarButton; color: string; onPress: (id: string) => void };

type NavBarProps = {
  title?: string;
  style: NavigatorStyle;
  leftButtons?: NavBarButton[];
  rightButtons?: NavBarButton[];
  onBack?: () => void;
  onButton: (id: string) => void;
};

/** The navigation bar at the top of a screen. The title shrinks to leave room for the buttons. */
export function NavBar(props: NavBarProps) {
  const { title, style, leftButtons = [], rightButtons = [], onBack, onButton } = props;
  const { statusBar, navBar } = useContext(SizesContext);
  const color = style.navBarButtonColor ?? '#ffffff';
  const renderButton = (button: NavBarButton): ReactNode => (
    <BarButton key={button.id} button={button} color={color} onPress={onButton} />
  );
  return (
    <View
      style={[
        styles.navBar,
        { height: navBar, paddingTop: statusBar, backgroundColor: style.navBarBackgroundColor },
        style.navBarNoBorder ? null : styles.border,
      ]}
    >
      <View style={styles.side}>
        {onBack ? (
          <BackArrowGuard onBack={onBack}>
            {onPress => (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="返回"
                onPress={onPress}
                style={({ pressed }) => [styles.button, pressed && styles.faded]}
              >
                <View style={[styles.arrow, { borderColor: color }]} />
              </Pressable>
            )}
          </BackArrowGuard>
        ) : null}
        {leftButtons.map(renderButton)}
      </View>
      <Text
        numberOfLines={1}
        accessibilityRole="header"
        style={[
          styles.title,
          { color: style.navBarTextColor ?? '#ffffff', fontSize: style.navBarTextFontSize ?? 16 },
        ]}
      >
        {title}
      </Text>
      <View style={[styles.side, styles.right]}>{rightButtons.map(renderButton)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  navBar: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#000000' },
  border: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: 'rgba(0,0,0,0.3)' },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  right: { justifyContent: 'flex-end' },
  title: { flexShrink: 1, maxWidth: '64%', textAlign: 'center', fontWeight: '600' },
  button: {
    minWidth: 44,
    height: 44,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonIcon: { width: 22, height: 22 },
  faded: { opacity: 0.5 },
  arrow: {
    width: 12,
    height: 12,
    marginLeft: 4,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
});
