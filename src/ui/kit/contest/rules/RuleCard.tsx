import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { icons } from '../../registries/icons';
import { colors, fonts } from '../../theme';
import { onPhone, ws } from '../../units';

type Props = {
  /** "A", "B" and so on. */
  majorLabel?: string;
  /** Replaces the trophy behind the text. */
  watermark?: ReactNode;
  hideWatermark?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** One rule of a room. */
export function RuleCard({ majorLabel, watermark, hideWatermark, style, ...props }: Props) {
  return (
    <View style={[styles.card, style]}>
      {hideWatermark ? null : (
        <View style={styles.watermark}>
          {watermark ?? <Image source={icons.trophy} style={styles.trophy} />}
        </View>
      )}
      {majorLabel ? (
        <View style={styles.label}>
          <View style={styles.bar} />
          <Text style={styles.labelText}>{majorLabel}.</Text>
        </View>
      ) : null}
      <View style={[styles.content, props.contentStyle]}>{props.children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'flex-start',
    minHeight: ws(186),
    borderRadius: 4,
    borderBottomWidth: 1,
    borderColor: '#D8DDE9',
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  watermark: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: ws(72),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  trophy: {
    width: ws(119),
    height: ws(150),
    resizeMode: 'contain',
    tintColor: colors.grounds.field,
  },
  label: { flexDirection: 'row', alignItems: 'center', marginTop: ws(25) },
  bar: {
    width: 2,
    height: ws(38),
    marginLeft: ws(26),
    marginRight: ws(20),
    backgroundColor: colors.accent,
  },
  labelText: { ...fonts.thin, fontSize: onPhone(22, 28), letterSpacing: 6.8, color: 'black' },
  content: { flex: 1 },
});
