import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import type { ActivityRewardDto } from '@/foundation/records';
import { Icon } from '../pictures/Icon';
import { touchSlop } from '../theme';

type Props = {
  startTimeStr: string;
  activityRewards?: readonly ActivityRewardDto[];
  onCloseHandler: () => void;
};

/** A full-window popup that lists the bonuses of a recharge promotion. */
export function PromotionPopup({ startTimeStr, activityRewards = [], onCloseHandler }: Props) {
  return (
    <Pressable accessible={false} style={styles.page} onPress={onCloseHandler}>
      {activityRewards.length ? (
        <View>
          <Pressable
            role="button"
            aria-label="关闭"
            hitSlop={touchSlop(30)}
            style={styles.close}
            onPress={onCloseHandler}
          >
            <Icon name="plus" size={18} color="white" style={styles.cross} />
          </Pressable>
          {/* Swallows taps on the picture, which would otherwise close the popup. */}
          <Pressable accessible={false} style={styles.picture} onPress={() => {}}>
            <Image source={require('@/assets/june_pop.png')} style={styles.art} />
            <Text style={styles.time}>活动时间：{startTimeStr}开始</Text>
            <View style={styles.boxes}>
              {activityRewards.slice(0, 3).map((reward, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the rewards have fixed places
                <RewardBox key={index} {...reward} />
              ))}
            </View>
          </Pressable>
        </View>
      ) : null}
    </Pressable>
  );
}

function RewardBox({ name, rewardAmount }: ActivityRewardDto) {
  if (!name || !rewardAmount) return null;
  return (
    <View style={styles.box}>
      <Image source={require('@/assets/june_pop_box.png')} style={styles.art} />
      <Text numberOfLines={1} style={[styles.line, styles.tier]}>
        {name}元
      </Text>
      <Text numberOfLines={1} style={[styles.line, styles.bonus]}>
        送{rewardAmount}元
      </Text>
    </View>
  );
}

const pictureWidth = width - 80;
const pictureHeight = (426 * pictureWidth) / 324;
const boxWidth = (pictureWidth - 60) / 3;
const boxHeight = (225 * boxWidth) / 167;

const styles = StyleSheet.create({
  page: { flex: 1, width, alignItems: 'center', justifyContent: 'center' },
  close: {
    alignSelf: 'flex-end',
    width: 30,
    height: 30,
    marginBottom: 5,
    borderRadius: 15,
    borderWidth: 0.5,
    borderColor: 'white',
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { transform: [{ rotate: '-45deg' }] },
  picture: { width: pictureWidth, height: pictureHeight, alignItems: 'center' },
  art: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    resizeMode: 'contain',
  },
  // A margin, since phones would subtract the picture's padding from the artwork's height.
  time: { marginTop: (390 / 860) * pictureHeight, fontSize: 13, color: '#ffffc7' },
  boxes: { flexDirection: 'row', marginTop: 20 },
  box: { width: boxWidth, height: boxHeight, marginHorizontal: 5 },
  // The negative margin centres each text on its line of the picture.
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    marginTop: -9,
    lineHeight: 18,
    textAlign: 'center',
  },
  tier: { top: (130 / 225) * boxHeight, color: 'white' },
  bonus: { top: (186 / 225) * boxHeight, color: '#624f28' },
});
