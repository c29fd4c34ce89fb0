import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import type { Jump } from '@/shell/navigation/routes';
import { digestPost } from '@/ui/icons/posts';
import { colors, space, text } from '@/ui/kit/theme';
import { FriendContestsCard } from '../contests/FriendContestsCard';

type Props = { jump: Jump; onLayout: (event: LayoutChangeEvent) => void };

/** The list header of the editors' choice: the friend contests and the heading. */
export const DigestHeader = ({ jump, onLayout }: Props) => (
  <View onLayout={onLayout}>
    <FriendContestsCard jump={jump} />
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
