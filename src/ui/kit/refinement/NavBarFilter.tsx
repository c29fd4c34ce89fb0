import { Children, type ReactNode, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { height, NAVBAR_HEIGHT, width } from '@/foundation/constants';
import { FadeIn } from '../appearing/FadeIn';
import { Touchable } from '../buttons/Touchable';

type Props = {
  /** An empty option leaves its grid cell empty. */
  options?: readonly (string | null | undefined)[];
  columnCount?: number;
  activeIndex?: number;
  onPress?: (option: string, index: number) => void;
  renderButton?: (option: string, index: number) => ReactNode;
  children?: ReactNode;
  showAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
  filterContainerStyle?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  outsideFilterStyle?: StyleProp<ViewStyle>;
  onOutsideFilterPress: () => void;
};

/** A panel that drops down under the navigation bar. A tap below it closes it. */
export function NavBarFilter(props: Props) {
  const Panel = props.showAnimation ? FadeIn : View;
  return (
    <View accessibilityViewIsModal style={[styles.place, props.style]}>
      <Panel duration={200} style={[styles.panel, props.filterContainerStyle]}>
        {Children.count(props.children) ? props.children : <Options {...props} />}
      </Panel>
      <Touchable
        aria-label="关闭"
        style={[styles.outside, props.outsideFilterStyle]}
        onPress={props.onOutsideFilterPress}
        // VoiceOver would otherwise tap the middle, which can lie below the screen.
        onAccessibilityTap={props.onOutsideFilterPress}
      />
    </View>
  );
}

function Options(props: Props) {
  const { options = [], columnCount = options.length, renderButton, onPress } = props;
  const [active, setActive] = useState(props.activeIndex ?? 0);
  const buttonWidth = { width: width / columnCount - 20 };
  const rows = Array.from({ length: Math.ceil(options.length / columnCount) || 0 }, (_, row) =>
    options.slice(row * columnCount, (row + 1) * columnCount),
  );

  const renderOption = (option: string | null | undefined, index: number) => {
    if (!option) return <View key={index} style={buttonWidth} />;
    if (renderButton) return <View key={index}>{renderButton(option, index)}</View>;
    const isActive = index === active;
    return (
      <Touchable
        key={index}
        aria-selected={isActive}
        style={[buttonWidth, styles.button, props.buttonStyle, isActive && styles.active]}
        onPress={() => {
          setActive(index);
          onPress?.(option, index);
        }}
      >
        <Text
          numberOfLines={1}
          style={[styles.label, props.buttonTextStyle, isActive && styles.activeLabel]}
        >
          {option}
        </Text>
      </Touchable>
    );
  };

  return rows.map((row, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the grid's rows have no id and never move
    <View key={place} style={[styles.row, props.rowStyle]}>
      {row.map((option, column) => renderOption(option, place * columnCount + column))}
    </View>
  ));
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0 },
  panel: { width, paddingHorizontal: 10, backgroundColor: 'white' },
  outside: { width, height: height - NAVBAR_HEIGHT },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  button: {
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 4,
    marginVertical: 20,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: '#202333',
  },
  active: { backgroundColor: '#202333' },
  label: { fontSize: 12 },
  activeLabel: { color: 'white' },
});
