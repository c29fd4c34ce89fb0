import { Image, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { height, IsSmallPhone, width } from '@/foundation/constants';
import { getShareRewardsText } from '@/foundation/shareTexts';
import { selectResult } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { ModalSharing } from '../sharing/ModalSharing';
import { InviteSheet } from './invitation/InviteSheet';
import { ShareDetailActionButton } from './invitation/ShareDetailActionButton';
import { ShareDetailBorderInfo } from './invitation/ShareDetailBorderInfo';
import { ShareDetailHeader } from './invitation/ShareDetailHeader';
import { fullDialogId } from './modalTypes';

type Props = {
  lines: [title?: string, amounts?: string];
  onClose: () => void;
  onShowRules: () => void;
};

const subType = 'loginReward';
const fullType = fullDialogId(ModalSharing.Type, subType);

const selectShareInfo = selectResult('getShareInfo');

/** Shows a reward, and invites the user to share the app for more. */
export function RewardCard({ lines: [title, amounts], onClose, onShowRules }: Props) {
  const dispatch = useDispatch();
  const activity = useSelector(selectShareInfo).payload?.shareInviteActivity;
  const shareRewards = getShareRewardsText(activity?.activityRewards);

  return (
    <View style={styles.page}>
      <Backdrop hasCloseButton onPress={onClose} />
      {/* Swallows taps at the card's height, so that only those above or below it close the dialog. */}
      <View style={styles.band}>
        <ImageBackground
          source={icons.settings.invite.smallBackground}
          resizeMode="stretch"
          style={styles.card}
        >
          <ShareDetailHeader lite shareActivityName={shareRewards} />
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <ShareDetailBorderInfo lite info={amounts} />
          <ShareDetailActionButton
            lite
            style={styles.share}
            shareButtonText={activity?.name || '立即分享'}
            onPressHandler={() => dispatch(toggleModal(fullType))}
          />
          <Touchable style={styles.rules} onPress={onShowRules}>
            <Text style={styles.rulesText}>{'查看活动规则>>'}</Text>
          </Touchable>
        </ImageBackground>
      </View>
      <Touchable aria-label="关闭" style={styles.close} onPress={onClose}>
        <Image source={require('@/assets/close-border.png')} style={styles.closeBorder} />
        <Image source={icons['x-gray']} resizeMode="contain" style={styles.cross} />
      </Touchable>
      <InviteSheet subType={subType} activity={activity} />
    </View>
  );
}

const CLOSE = 46;

const styles = StyleSheet.create({
  page: { width, height, paddingTop: (IsSmallPhone ? 0.08 : 0.1) * height },
  band: { alignItems: 'center' },
  card: {
    width: ws(690),
    height: ws(960),
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { ...fonts.semibold, fontSize: IsSmallPhone ? 14 : 17, color: colors.dark.text },
  share: { marginTop: ws(14) },
  rules: { minHeight: TOUCH_TARGET, justifyContent: 'center', paddingHorizontal: 20 },
  rulesText: { ...text.small, color: colors.hues.ice },
  close: {
    width: CLOSE,
    height: CLOSE,
    marginTop: ws(30),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeBorder: { position: 'absolute', width: CLOSE, height: CLOSE },
  cross: { width: 18, height: 18 },
});
