import { StyleSheet, Text } from 'react-native';
import { ImageBackground } from '../../pictures/ImageBackground';
import { icons } from '../../registries/icons';
import { colors } from '../../theme';
import { ws } from '../../units';

type Props = { days?: number; dark?: boolean };

/** The number of days on which a user has qualified for the week's challenge. */
export const QualifyingDays = ({ days = 0, dark = false }: Props) => (
  <ImageBackground
    source={icons.celebRoom[dark ? 'celeb-days-bg-dark' : 'celeb-days-bg-light']}
    resizeMode="contain"
    style={styles.badge}
  >
    <Text numberOfLines={1} style={[styles.days, dark && styles.onDark]}>
      {days}
      <Text style={styles.unit}>天</Text>
    </Text>
  </ImageBackground>
);

const styles = StyleSheet.create({
  badge: { width: ws(60), height: ws(60), alignItems: 'center', justifyContent: 'center' },
  days: { fontSize: 14, fontWeight: 'bold', color: colors.greys.hint },
  onDark: { color: colors.dark.text },
  unit: { fontSize: 8 },
});
