import { StyleSheet, View } from 'react-native';
import { isCustomGuessGame } from '@/foundation/helpers';
import type { PredictionDto } from '@/foundation/records';
import { space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { PredictionMatchUp } from '../matchUp/PredictionMatchUp';

/** The left part of a dark card without odds. */
export function CardMatchUp({ prediction }: { prediction?: PredictionDto }) {
  return (
    <View style={styles.box}>
      <PredictionMatchUp
        useDarkTheme
        hideCustomPhoto
        prediction={prediction}
        logoHeight={isCustomGuessGame(prediction) ? 50 : ws(100)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, maxWidth: ws(440), marginRight: space.s },
});
