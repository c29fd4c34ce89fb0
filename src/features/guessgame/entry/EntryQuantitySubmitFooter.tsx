import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { width } from '@/foundation/constants';
import { Button } from '@/ui/kit/buttons/Button';
import { OutlinedButton } from '@/ui/kit/buttons/OutlinedButton';
import { SUBMIT_FOOTER_BASE_HEIGHT, SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { getEntryFeeIcon, getRewardIcon } from '@/ui/kit/contest/tables/currencyMarks';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { NumberSelector, type NumberSelectorHandle } from '@/ui/kit/forms/NumberSelector';
import { colors } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import { Amount } from './Amount';
import { type EntryPanelProps, getEntryFigures } from './entryFigures';

type Props = EntryPanelProps & {
  /** When omitted, there is no cancel button. */
  onCancel?: () => void;
};

const GROUND = colors.light.card;

/** Quantity, cost and submit button across the bottom of a screen. */
export function EntryQuantitySubmitFooter(props: Props) {
  const { entryQuantity, onCancel } = props;
  const picker = useRef<NumberSelectorHandle>(null);
  const { remaining, cost, estimate, submitLabel, isDisabled } = getEntryFigures(props);
  const fee = getEntryFeeIcon(props.entryFeeType, ws(40), ws(40), undefined, GROUND);
  const reward = getRewardIcon(props.rewardType, ws(30), ws(30), undefined, GROUND);
  const costIcon = fee.entryFeeName === reward.rewardName ? reward.rewardIcon : fee.entryFeeIcon;

  return (
    <KeyboardAvoidingWrapper>
      <SubmitFooter style={styles.footer}>
        <NumberSelector
          ref={picker}
          max={remaining}
          defaultValue={Math.min(entryQuantity, remaining)}
          unitLabel="注"
          bumperMargin={13}
          style={styles.picker}
          onChange={props.onChange}
        />
        <View style={styles.amounts}>
          {props.hideEstimate ? null : (
            <Amount ground="light" label="预计奖励" value={estimate} icon={reward.rewardIcon} />
          )}
          <Amount ground="light" label="消耗" value={cost} icon={costIcon} />
        </View>
        <View style={styles.buttons}>
          {onCancel ? <OutlinedButton onPress={onCancel}>取消</OutlinedButton> : null}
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
  footer: {
    width,
    height: SUBMIT_FOOTER_BASE_HEIGHT + onPhone(80, 90),
    flexDirection: 'column',
    justifyContent: 'space-between',
    boxShadow: '0 -2px 12px rgba(31, 34, 48, 0.12)',
  },
  picker: { alignSelf: 'center' },
  amounts: { flexDirection: 'row', justifyContent: 'space-around' },
  buttons: { flexDirection: 'row' },
});
