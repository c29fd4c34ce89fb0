import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavMiddleButton } from '@/features/lobby';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { FilterPanel } from '../widgets/FilterPanel';
import { FilterText } from '../widgets/FilterText';
import { RankingHeader } from './RankingHeader';
import { RankingTable } from './RankingTable';
import { RANKING_CATEGORIES } from './rankingCategories';
import { useRankingSelection } from './useRankingSelection';

type Panel = 'category' | 'time';

const renderChoice = ({ label }: { label: string }) => <FilterText>{label}</FilterText>;

/** The honour board: the hundred best users by one measure, sport and period. */
export function Ranking({ navigator, jump }: ScreenProps<'Community.Ranking'>) {
  const selection = useRankingSelection();
  const { category, time } = selection;
  const [panel, setPanel] = useState<Panel>();
  const toggle = (pressed: Panel) => setPanel(panel === pressed ? undefined : pressed);
  const closePanel = () => setPanel(undefined);

  return (
    <View style={styles.page}>
      <NavBar
        navigator={navigator}
        renderMiddleButton={() => (
          <NavMiddleButton
            Type={NavMiddleButton.middleBtnType.Ranking}
            middleBtnText={category.label}
            isActive={panel === 'category'}
            onPress={() => toggle('category')}
          />
        )}
        renderRightButton={() => (
          <NavRightButton
            Type={NavRightButton.rightBtnType.Ranking}
            rightBtnText={time.label}
            onPress={() => toggle('time')}
          />
        )}
      />
      <View style={styles.page}>
        <RankingHeader selection={selection} />
        <RankingTable selection={selection} jump={jump} />
        {panel === 'category' ? (
          <FilterPanel
            options={RANKING_CATEGORIES}
            columnCount={RANKING_CATEGORIES.length}
            activeIndex={RANKING_CATEGORIES.indexOf(category)}
            renderOption={renderChoice}
            onChoose={selection.chooseCategory}
            onClose={closePanel}
          />
        ) : null}
        {panel === 'time' ? (
          <FilterPanel
            options={category.timeCategories}
            columnCount={category.timeCategories.length}
            activeIndex={category.timeCategories.indexOf(time)}
            renderOption={renderChoice}
            onChoose={selection.chooseTime}
            onClose={closePanel}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
