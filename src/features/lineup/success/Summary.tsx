import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import type { ContestEnterSuccessParams } from '@/shell/navigation/routes';
import { SvgIcons } from '@/ui/icons';
import { icons } from '@/ui/kit/registries/icons';
import { fonts, space } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import type { SportTheme } from './sportThemes';

type Props = Pick<ContestEnterSuccessParams, 'context' | 'title'> & {
  theme: SportTheme;
  /** Set when all players of an e-sports lineup play in the same tournament. */
  tournament?: string;
};

/** The entered contest's summary. Its counts include the new entry. */
export function Summary({ context, title, theme, tournament }: Props) {
  const { contestInfo, numberOfEntries } = context;
  const { totalAllowedMultiEntry, rewardTypeName } = contestInfo;
  return (
    <View style={styles.box}>
      <View style={styles.emblem}>{theme.renderEmblem?.()}</View>
      <Text style={styles.heading}>阵容创建成功!</Text>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.start}>{contestInfo.contestStartTime} 开赛</Text>
      <View style={styles.figures}>
        <Figure
          icon={icons.participant}
          value={`${(contestInfo.curParticipant ?? 0) + 1}/${contestInfo.maxParticipant ?? 0}`}
          name="参赛者"
        />
        {tournament ? (
          <Text numberOfLines={2} style={styles.tournament}>
            {tournament}
          </Text>
        ) : null}
        <Figure
          icon={icons.trophy}
          value={String(contestInfo.totalPrize ?? 0)}
          name={rewardTypeName || '奖池'}
        />
      </View>
      {totalAllowedMultiEntry && numberOfEntries != null ? (
        <EntriesTab
          color={theme.tab}
          entries={numberOfEntries + 1}
          allowed={totalAllowedMultiEntry}
        />
      ) : null}
    </View>
  );
}

type FigureProps = { icon: ImageSourcePropType; value: string; name: string };

const Figure = ({ icon, value, name }: FigureProps) => (
  <View style={styles.figure}>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
      {value}
    </Text>
    <View style={styles.nameLine}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  </View>
);

type TabProps = { color: string; entries: number; allowed: number };

function EntriesTab({ color, entries, allowed }: TabProps) {
  const size = { width: ws(allowed < 10 ? 120 : 165), height: ws(130) };
  return (
    <View style={[styles.tab, size]}>
      <View style={StyleSheet.absoluteFill}>
        {SvgIcons.joinedContestTab(color, size.width, size.height)}
      </View>
      <Text style={styles.tabText}>已参赛</Text>
      <Text style={styles.tabText}>
        {entries}/{allowed} 次
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.xl },
  emblem: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  heading: { ...fonts.semibold, fontSize: 20, lineHeight: 28, color: 'white' },
  title: {
    ...fonts.medium,
    marginTop: space.m,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: 'white',
  },
  start: { ...fonts.regular, marginTop: space.xs, fontSize: 12, lineHeight: 17, color: 'white' },
  figures: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'space-around',
    marginTop: space.xl,
    gap: space.s,
  },
  // The figures never shrink; the tournament name between them does.
  figure: { flexShrink: 0, minWidth: '28%', maxWidth: '50%', alignItems: 'center' },
  value: { ...fonts.numberBold, fontSize: 24, lineHeight: 30, color: 'white' },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  icon: { width: 12, height: 12, tintColor: 'white' },
  name: { ...fonts.regular, fontSize: 12, lineHeight: 17, color: 'white' },
  tournament: {
    ...fonts.medium,
    flexShrink: 1,
    paddingHorizontal: onPhone(space.xs, space.s),
    paddingVertical: space.xs,
    borderWidth: 1,
    borderColor: 'white',
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: 'white',
  },
  tab: { position: 'absolute', top: 0, right: space.l, alignItems: 'center', paddingTop: ws(24) },
  tabText: { ...fonts.regular, fontSize: 11, lineHeight: 16, color: 'white' },
});
