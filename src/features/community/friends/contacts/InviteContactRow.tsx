import { Image, StyleSheet, Text, View } from 'react-native';
import { getGiftBoxIcon } from '@/ui/icons/offers';
import { PillButton } from '../PillButton';
import { AVATAR_SIZE, rowStyles } from '../UserRow';

type Props = { name: string; number: string; onInvite: (number: string) => void };

/** A contact who doesn't use the app yet. */
export const InviteContactRow = ({ name, number, onInvite }: Props) => (
  <View style={rowStyles.row}>
    <View style={rowStyles.person}>
      <Image source={require('@/assets/default_avatar.png')} style={styles.avatar} />
      <Text numberOfLines={1} style={rowStyles.name}>
        {name}
      </Text>
    </View>
    <PillButton
      isFilled
      title="邀请有奖"
      icon={getGiftBoxIcon(12)}
      onPress={() => onInvite(number)}
    />
  </View>
);

const styles = StyleSheet.create({
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: AVATAR_SIZE / 2 },
});
