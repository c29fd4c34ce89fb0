import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { EntryFeeType, width } from '@/foundation/constants';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { getEntryFeeIcon, getRewardIcon } from '@/ui/kit/contest/tables/currencyMarks';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { NumberSelector, type NumberSelectorHandle } from '@/ui/kit/forms/NumberSelector';
import { colors } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { guessColors } from '../look';
import { Amount } from './Amount';
import { type EntryPanelProps, getEntryFigures } from './entryFigures';

const GROUND = guessColors.darkPanel;

/** Quantity, cost and submit button on a dark card. */
export function EntryQuantityFloat(props: EntryPanelProps) {
  const { entryQuantity, entryFeeType, hideEstimate } = props;
  const picker = useRef<NumberSelectorHandle>(null);
  const { remaining, cost, estimate, submitLabel, isDisabled } = getEntryFigures(props);
  const feeSide = ws(entryFeeType === EntryFeeType.Coupon ? 35 : 40);
  const { entryFeeIcon } = getEntryFeeIcon(entryFeeType, feeSide, feeSide, undefined, GROUND);
  const { rewardIcon } = getRewardIcon(props.rewardType, ws(30), ws(30), undefined, GROUND);

  return (
    <KeyboardAvoidingWrapper>
      <SubmitFooter isInCard style={styles.card}>
        <NumberSelector
          ref={picker}
          max={remaining}
          defaultValue={Math.min(entryQuantity, remaining)}
          unitLabel="注"
          bumperMargin={15}
          activeColor={colors.action}
          disabledColor="#959AB0"
          style={styles.picker}
          maxLabelStyle={styles.remaining}
          onChange={props.onChange}
        />
        <View style={[styles.amounts, hideEstimate && styles.costAlone]}>
          {hideEstimate ? null : (
            <Amount ground="dark" label="预计奖励" value={estimate} icon={rewardIcon} />
          )}
          <Amount ground="dark" label="消耗" value={cost} icon={entryFeeIcon} />
        </View>
        <View style={styles.buttons}>
          <Button
            disabled={isDisabled}
            onPress={() => props.onSubmitHandler(entryQuantity, picker.current)}
          >
            {submitLabel}
          </Button>
        </View>
      </SubmitFooter>
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  card: {
    width: width - ws(100),
    height: ws(450),
    flexDirection: 'column',
    justifyContent: 'space-between',
    paddingHorizontal: ws(36),
    paddingVertical: ws(48),
    borderRadius: 18,
    backgroundColor: GROUND,
  },
  picker: { alignSelf: 'center' },
  remaining: { color: colors.dark.text },
  amounts: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 6 },
  costAlone: { justifyContent: 'center' },
  buttons: { flexDirection: 'row' },
});
