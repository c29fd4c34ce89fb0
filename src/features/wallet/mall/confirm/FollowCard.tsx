import { Image, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { SocialPlatform } from '@/foundation/constants';
import { buildSettings } from '@/platform/buildSettings';
import { callSocialNetworkApi } from '@/service/sagaActions';
import { selectSocialNetwork } from '@/service/selectors';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useCopy } from '@/ui/kit/hooks/useCopy';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { colors, radius, space, touchSlop } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { mallColors, viewModelStyles } from '../look';

/** The delay lets the user read the toast before WeChat opens. */
const OPEN_WECHAT_AFTER_MS = 1000;

/** Asks the user to follow the official account, through which WeChat pays red pockets. */
export function FollowCard() {
  const dispatch = useDispatch();
  const copy = useCopy();
  const isInstalled = useSelector(selectSocialNetwork).wechat?.installed;
  const name = buildSettings.WEIXIN_OFFICIAL_ACCOUNT_APP_NAME;

  const copyAndOpenWechat = () => {
    void copy(name);
    if (!isInstalled) return;
    const openWechat = { type: SocialPlatform.Wechat, functionName: 'openWXApp' };
    setTimeout(() => dispatch(callSocialNetworkApi(openWechat)), OPEN_WECHAT_AFTER_MS);
  };

  return (
    <ImageBackground source={require('@/assets/mall/redeem-fllow.png')} style={styles.card}>
      <Image source={require('@/assets/mall/eye.png')} resizeMode="contain" style={styles.eye} />
      <Text style={styles.request}>请先在微信中搜索关注</Text>
      <View style={[viewModelStyles.row, styles.account]}>
        <Image
          source={require('@/assets/mall/wechatgrouplogo.png')}
          resizeMode="contain"
          style={styles.logo}
        />
        <Text selectable selectionColor="#81c1ff" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
      <Touchable hitSlop={touchSlop(68, 32)} style={styles.button} onPress={copyAndOpenWechat}>
        <View style={styles.pointer} />
        <Text style={styles.buttonLabel}>复制</Text>
      </Touchable>
    </ImageBackground>
  );
}

const BUTTON_COLOR = '#242734';

// The heights align the name with the field in the card's background picture.
const styles = StyleSheet.create({
  card: {
    width: ws(611),
    height: ws(375),
    marginTop: space.l,
    alignSelf: 'center',
    alignItems: 'center',
  },
  eye: { width: ws(88), height: ws(58), marginTop: ws(40) },
  request: { fontSize: 12, lineHeight: ws(65), letterSpacing: 5, color: colors.light.text },
  account: { width: ws(511), height: ws(92), gap: space.s },
  logo: { width: 28, height: 25 },
  name: { flexShrink: 1, fontSize: ws(42), color: mallColors.action },
  button: {
    height: ws(64),
    marginTop: ws(25),
    paddingHorizontal: ws(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.s,
    backgroundColor: BUTTON_COLOR,
  },
  pointer: {
    position: 'absolute',
    top: -3,
    left: ws(60),
    width: 7,
    height: 7,
    backgroundColor: BUTTON_COLOR,
    transform: [{ rotate: '45deg' }],
  },
  buttonLabel: { fontSize: ws(28), color: colors.onAction },
});
