import { Image, StyleSheet, View } from 'react-native';
import { isESports, isSoccer } from '@/foundation/contestRules';
import type { TeamMap } from '@/foundation/records';
import { SvgIcons } from '@/ui/icons';
import { Header } from '@/ui/kit/refinement/Header';
import { ALL } from '@/ui/kit/refinement/labels';
import { Picker } from '@/ui/kit/refinement/Picker';
import { icons } from '@/ui/kit/registries/icons';
import { colors } from '@/ui/kit/theme';
import { renderSortButtons, type SortField, type SortProps } from '../players/sorting';

type Props = SortProps & {
  componentId: string;
  sportsId?: number;
  teamMap?: TeamMap;
  sortFields?: readonly SortField[];
};

function Ball({ sportsId }: { sportsId?: number }) {
  if (isESports(sportsId)) return <Image source={icons['esports-mouse']} style={styles.mouse} />;
  return isSoccer(sportsId) ? SvgIcons.soccerBlackWhite() : SvgIcons.basketballBlackWhite();
}

/** The game filter and the sort buttons above the candidates. */
export function PlayerListHeader({
  componentId,
  sportsId,
  teamMap,
  selectSortField,
  ...sort
}: Props) {
  const games = [{ key: ALL, value: '全部比赛' }, ...(teamMap?.gameFilters ?? [])];
  return (
    <Header style={styles.band}>
      <Picker
        field={componentId}
        type={Picker.RefinementType.Filter}
        title="真实比赛"
        titleIcon={
          <View style={styles.ball}>
            <Ball sportsId={sportsId} />
          </View>
        }
        labels={games}
        textStyle={styles.title}
        style={styles.picker}
      />
      <View style={styles.sorting}>
        {renderSortButtons({ ...sort, sportsId, onPress: selectSortField })}
      </View>
    </Header>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: colors.dark.line },
  title: { color: 'white' },
  picker: { flexShrink: 1 },
  ball: { marginRight: 6 },
  sorting: { flexDirection: 'row', alignItems: 'center' },
  mouse: { width: 15, height: 15, resizeMode: 'contain', tintColor: 'white' },
});
