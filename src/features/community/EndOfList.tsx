import { StyleSheet, Text, View } from 'react-native';
import { ALL_LOADED_TEXT } from '@/foundation/constants';
import { communityAllLoadedIcon } from '@/ui/icons/posts';
import { colors, space, text } from '@/ui/kit/theme';

export const EndOfList = ({ ground }: { ground: 'dark' | 'light' }) => (
  <View style={styles.end}>
    {communityAllLoadedIcon(14, 14, colors[ground].quiet)}
    <Text style={[text.small, { color: colors[ground].quiet }]}>{ALL_LOADED_TEXT}</Text>
  </View>
);

const styles = StyleSheet.create({
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.l,
  },
});
