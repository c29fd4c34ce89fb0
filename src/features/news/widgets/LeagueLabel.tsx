import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { space } from '@/ui/kit/theme';
import { FilterText } from './FilterText';

type Props = { icon: ImageSourcePropType; title: string };

export const LeagueLabel = ({ icon, title }: Props) => (
  <View style={styles.label}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <FilterText>{title}</FilterText>
  </View>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  icon: { width: 16, height: 16 },
});
