import { StyleSheet } from 'react-native';
import type { UserSummaryDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { Author } from '../Author';

type Props = { user?: UserSummaryDto; onPress?: (userId?: number) => void };

export const AuthorLink = ({ user, onPress }: Props) => (
  <Touchable disabled={!onPress} onPress={() => onPress?.(user?.id)} style={styles.link}>
    <Author user={user} size={30} nickStyle={styles.nick} />
  </Touchable>
);

const styles = StyleSheet.create({
  link: { flexShrink: 1, minHeight: TOUCH_TARGET, justifyContent: 'center' },
  nick: { ...text.body, color: colors.light.text },
});
