import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectGuessGameSession, selectUserInfo } from '@/service/selectors';
import { showShareGuessGame } from '@/service/state/popupUI';
import { broadcastDeeplink, DeepLinkAction } from '@/shell/navigation/deepLinks';
import type { ScreenProps } from '@/shell/navigation/routes';
import { OutlinedButton } from '@/ui/kit/buttons/OutlinedButton';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { CombiPickSummary } from './CombiPickSummary';
import { CombiRule } from './CombiRule';
import { combiColors } from './combiColors';
import { renderListHeader } from './renderListHeader';

const LIST_LINK = `app://${DeepLinkAction.InternalJump}/Lobby.GuessGameList`;

/** Confirms an entry in a combination, with the answers of its session. */
export function CombiEnterSuccess(props: ScreenProps<'Lobby.CombiEnterSuccess'>) {
  const dispatch = useDispatch();
  const { nick } = useSelector(selectUserInfo);
  const { id: predictionId, curParticipant = 0 } = props.prediction;
  const { questions, selectedAnswers } = useSelector(selectGuessGameSession(predictionId)) ?? {};

  return (
    <View style={styles.page}>
      <View style={styles.headline}>
        <Text role="heading" style={styles.title}>
          参赛成功
        </Text>
        <View style={styles.disc}>
          <Text numberOfLines={1} style={styles.unit}>
            <Text style={styles.count}>{props.entryQuantity}</Text>注
          </Text>
        </View>
      </View>
      <CombiRule prediction={{ ...props.prediction, curParticipant: curParticipant + 1 }} />
      <CombiPickSummary
        hideLines
        questions={questions}
        selectedAnswers={selectedAnswers}
        renderHeader={renderListHeader}
        contentContainerStyle={styles.card}
      />
      <SubmitFooter>
        <OutlinedButton onPress={() => broadcastDeeplink(props.navigator, LIST_LINK)}>
          竞猜大厅
        </OutlinedButton>
        <OutlinedButton
          onPress={() => dispatch(showShareGuessGame({ visible: true, predictionId, nick }))}
        >
          分享竞猜
        </OutlinedButton>
      </SubmitFooter>
    </View>
  );
}

const DISC = 44;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  headline: {
    height: DISC + space.m,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: space.m,
    backgroundColor: combiColors.violet,
  },
  title: { ...text.title, fontSize: 22, lineHeight: 30, color: colors.onAction },
  disc: {
    position: 'absolute',
    right: space.l,
    bottom: 0,
    minWidth: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xs,
    borderRadius: radius.round,
    backgroundColor: colors.light.card,
  },
  unit: { ...fonts.medium, fontSize: 11, color: combiColors.violet },
  count: { ...fonts.numberBold, fontSize: 20 },
  card: {
    margin: space.l,
    borderRadius: radius.l,
    borderTopRightRadius: 0,
    backgroundColor: colors.light.card,
  },
});
