import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { digestPost } from '@/ui/icons/posts';
import { colors, space, text } from '@/ui/kit/theme';

type Props = { onLayout: (event: LayoutChangeEvent) => void };

/** What scrolls away above the editors' choice. */
export const DigestHeader = ({ onLayout }: Props) => (
  <View onLayout={onLayout}>
    <View style={styles.heading}>
      {digestPost()}
      <Text role="heading" style={styles.title}>
        精 选 贴
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
    paddingTop: space.m,
    paddingBottom: space.xs,
  },
  title: { ...text.heading, color: colors.dark.text },
});
