import { StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { colors, radius, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { HEADER_HEIGHT, viewModelStyles } from '../look';
import { RemotePicture } from '../parts/RemotePicture';

/** The WeChat account that will receive the red pocket. */
export function WechatHeader({ nick, avatarUrl }: { nick?: string; avatarUrl?: string }) {
  return (
    <View style={styles.band}>
      <RemotePicture uri={avatarUrl} style={styles.avatar} />
      <Text numberOfLines={3} style={[viewModelStyles.text, styles.account]}>
        授权微信账户：<Text style={styles.nick}>{nick}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: space.l,
    backgroundColor: colors.light.card,
  },
  avatar: {
    width: ws(140),
    height: ws(140),
    marginLeft: (70 * width) / 668,
    marginRight: 17,
    borderRadius: radius.round,
  },
  account: { flex: 1, fontWeight: 'bold' },
  nick: { color: colors.light.text },
});
