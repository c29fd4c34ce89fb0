import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NAVBAR_HEIGHT } from '@/foundation/constants';
import { getOpponentPredictionDetail } from '@/service/endpoints/guessGames';
import { selectResult } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { colors, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { SUMMARY_BG_COLOR } from '../combi/combiColors';
import { AnswerComparison } from './AnswerComparison';
import { dismissGuessGameAnswerComparisonDialog } from './comparisonDialog';

/** Compares an opponent's answers with the user's, which the result screen has already loaded. */
export function ModalGuessGameAnswerComparison({
  opponentPredictionId: id,
}: ScreenProps<'Modal.GuessGameAnswerComparison'>) {
  const own = useSelector(selectResult('getUserPredictionDetail')).payload;
  const fields = id === undefined ? undefined : { id, expand: 'user' };
  const { data: opponent, status, reload } = useRequest(getOpponentPredictionDetail, fields);
  return (
    <View style={styles.page}>
      <View style={styles.strip}>
        <Touchable style={styles.close} onPress={dismissGuessGameAnswerComparisonDialog}>
          <Text style={styles.label}>关闭</Text>
        </Touchable>
      </View>
      <Loadable
        ground="light"
        status={fields ? status : 'success'}
        hasData={!!own && !!opponent}
        onRetry={reload}
        empty={null}
      >
        {own && opponent ? <AnswerComparison own={own} opponent={opponent} /> : null}
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: SUMMARY_BG_COLOR },
  strip: { height: NAVBAR_HEIGHT, alignItems: 'flex-end', justifyContent: 'flex-end' },
  close: { height: TOUCH_TARGET, justifyContent: 'center', paddingHorizontal: space.l },
  label: { ...text.body, color: colors.light.text },
});
