import { StyleSheet, Text, View } from 'react-native';
import { colors } from '../../theme';
import { onPhone, ws } from '../../units';
import { renderPlainTags } from '../tags/cardTags';
import { TagRow } from '../tags/TagRow';
import { CardMain } from './CardMain';
import ContestCard from './ContestCard';
import { PlainStrip } from './PlainStrip';
import { PrizeBox } from './PrizeBox';
import type { ContestItemViewModel } from './viewModel';

/** The card of an ordinary contest. */
export function ContestItemBase(model: ContestItemViewModel) {
  const { contest, title, enableSelect } = model;
  return (
    <ContestCard
      backgroundUrl={contest.backgroundUrl}
      isGroup={enableSelect}
      secondaryContent={<PlainStrip {...model} />}
      onPress={model.onPressRowHandler}
    >
      <CardMain {...model}>
        <View style={styles.column}>
          <TagRow hasMark={model.isFull && !enableSelect}>{renderPlainTags(model)}</TagRow>
          <View style={styles.heading}>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            <PrizeBox {...model} totalPrize={contest.totalPrize} color={colors.greys.caption} />
          </View>
        </View>
      </CardMain>
    </ContestCard>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, paddingTop: 10, marginLeft: ws(30) },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: onPhone(11, 14), color: colors.black },
});
