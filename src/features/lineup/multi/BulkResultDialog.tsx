/*
 * Presents the outcome of a bulk entry as a confirm dialog: the number of contests entered, the
 * prizes they can win and, group by group, the contests that weren't entered. It holds no state.
 * The result comes in through the props, and the two buttons hand the decision back through
 * onContinue and onLeave.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import type { BulkEntryResultDto } from '@/foundation/records';
import { ModalConfirm } from '@/shell/modals/ModalConfirm';
import { colors, fonts, space } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';

type Props = {
  confirmType: string;
  result: BulkEntryResultDto;
  onContinue: () => void;
  onLeave: () => void;
};

type Won = BulkEntryResultDto['successfulInfo'];

/**
 * Builds the prize line from the parts above zero. 100 coins and 5 tickets give "最高可赢取 100金币 和
 * 5点券", and 100 coins alone give "最高可赢取 100金币". If both are zero or absent the result is
 * undefined, and the dialog leaves the line out. The empty default covers a result without
 * successfulInfo.
 */
function getWinnings({ totalPrizePool: coins = 0, pointTotalPrizePool: tickets = 0 }: Won = {}) {
  const parts = [coins > 0 && `${coins}金币`, tickets > 0 && `${tickets}点券`].filter(Boolean);
  return parts.length ? `最高可赢取 ${parts.join(' 和 ')}` : undefined;
}

/**
 * Passed as onClose, so a request to close the dialog calls neither onContinue nor onLeave: the
 * user has to choose one of the two buttons.
 */
const stayOpen = () => {};

/** Shows how many contests were entered, and which ones refused the entry. */
export function BulkResultDialog({ confirmType, result, onContinue, onLeave }: Props) {
  // Both fields may be absent, as in the empty result that the screen starts with. The dialog then
  // shows 0 contests, no list and the lower of its two heights.
  const { successfulInfo, errors = [] } = result;
  const winnings = getWinnings(successfulInfo);
  // A group without contests is skipped. A contest without a name counts in its group's number but
  // gets no row. An empty errorMessage is fine too: a group of one then reads "1场无法加入".
  return (
    <ModalConfirm
      confirmType={confirmType}
      contentStyle={{ height: hs(errors.length ? 700 : 450) }}
      okText="继续匹配"
      cancelText="前往大厅"
      onOk={onContinue}
      onCancel={onLeave}
      onClose={stayOpen}
    >
      <Text style={styles.title}>{successfulInfo?.numberOfContests ?? 0}场竞赛加入成功！</Text>
      {winnings ? <Text style={styles.text}>{winnings}</Text> : null}
      {errors.length ? (
        <ScrollView style={styles.refused}>
          {errors.map(({ errorMessage, contests = [] }, groupIndex) =>
            contests.length ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: two groups may have one reason
              <View key={groupIndex} style={styles.group}>
                <Text style={styles.text}>
                  <Text style={styles.reason}>
                    {contests.length}场{errorMessage}
                  </Text>
                  无法加入
                </Text>
                {contests.map(({ name }, index) =>
                  name ? (
                    // biome-ignore lint/suspicious/noArrayIndexKey: two contests may have one name
                    <View key={`${name}${index}`} style={styles.contest}>
                      <View style={styles.dot} />
                      <Text numberOfLines={1} style={styles.name}>
                        {name}
                      </Text>
                    </View>
                  ) : null,
                )}
              </View>
            ) : null,
          )}
        </ScrollView>
      ) : null}
    </ModalConfirm>
  );
}

const styles = StyleSheet.create({
  title: { ...fonts.semibold, fontSize: 18, lineHeight: 26, color: colors.light.text },
  text: { ...fonts.regular, fontSize: 13, lineHeight: 20, color: colors.light.text },
  refused: {
    flex: 1,
    width: width - 84,
    marginTop: space.m,
    paddingHorizontal: space.m,
    backgroundColor: colors.light.ground,
  },
  group: { paddingVertical: space.s },
  reason: { color: colors.action },
  contest: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.unchecked },
  name: { ...fonts.regular, flex: 1, fontSize: 12, lineHeight: 20, color: colors.light.quiet },
});
