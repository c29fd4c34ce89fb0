/*
 * Lets the user edit a refinement in two ways. Fee, sort field and direction are written to the
 * `pending` ref, which the owner keeps, and reach `onRefine` on confirm; the checkbox is read from
 * the applied `refinement` and calls `onRefine` at once. Writing to a ref renders nothing, so a
 * reset also has to remount the radio groups.
 */
import { type ReactNode, type RefObject, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { height, NAVBAR_HEIGHT, width } from '@/foundation/constants';
import { Button } from '@/ui/kit/buttons/Button';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { RadioButtonGroup, type RadioButtonItem } from '@/ui/kit/forms/RadioButtonGroup';
import { Selector } from '@/ui/kit/forms/Selector';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ALL_FEES, directionChoices, feeChoices, fieldChoices } from './filterChoices';
import type { Refinement } from './refinement';

type Props = {
  showsFees: boolean;
  showsOrder: boolean;
  /** The choices that the form marks. A press on 确定 applies them. */
  pending: RefObject<Refinement>;
  /**
   * The applied state. The form reads only the checkbox from it; the radio groups are marked from
   * `pending`.
   */
  refinement: Refinement;
  onRefine: (refinement: Refinement) => void;
  onConfirmed: () => void;
};

/** The filter and sort form. The checkbox applies immediately; the rest applies on confirm. */
export function FilterForm({ pending, refinement, onRefine, ...props }: Props) {
  // Serves as the key of the view around the radio groups, so raising it mounts them afresh.
  const [resetCount, setResetCount] = useState(0);
  // The checkbox toggles this on a copy of the applied refinement, so unconfirmed fee or sort
  // choices are not applied along with it.
  const { onlyShowNotFull = false } = refinement;

  const reset = () => {
    // With nothing picked and the checkbox off there is nothing to undo, so `onRefine` is not
    // called. If only the checkbox is on, `pending` is empty but the reset still goes ahead.
    if (!Object.keys(pending.current).length && !onlyShowNotFull) return;
    pending.current = {};
    // Applies the empty refinement at once, without waiting for 确定, and the panel stays open.
    onRefine({});
    // The remounted groups read the emptied `pending`: the fee falls back to ALL_FEES, while field
    // and direction have no mark.
    setResetCount(count => count + 1);
  };
  const confirm = () => {
    // Sends everything in `pending`, including choices from a section that is hidden at the
    // moment. A fee of [0, 3] with the checkbox off gives { fee: [0, 3], onlyShowNotFull: false }.
    // The spread makes a copy, so later picks do not alter the refinement already handed over.
    onRefine({ ...pending.current, onlyShowNotFull });
    props.onConfirmed();
  };

  return (
    <View style={styles.form}>
      <ScrollView style={styles.choices} alwaysBounceVertical={false}>
        <Touchable
          role="checkbox"
          aria-checked={onlyShowNotFull}
          style={styles.check}
          onPress={() => onRefine({ ...refinement, onlyShowNotFull: !onlyShowNotFull })}
        >
          <Selector isSelected={onlyShowNotFull} />
          <Text style={styles.checkText}>只显示未满</Text>
        </Touchable>
        <View key={resetCount}>
          {props.showsFees ? (
            <Section title="入场费类型">
              <Choices
                items={feeChoices}
                perRow={3}
                chosen={pending.current.fee ?? ALL_FEES}
                onChoose={fee => {
                  // Changes the owner's object in place without a render, so the choice outlives
                  // this form when the panel closes.
                  pending.current.fee = fee;
                }}
              />
            </Section>
          ) : null}
          {props.showsOrder ? (
            <Section title="选择排序类型">
              <Choices
                items={fieldChoices}
                perRow={3}
                chosen={pending.current.field}
                onChoose={field => {
                  pending.current.field = field;
                }}
              />
              <Choices
                items={directionChoices}
                perRow={2}
                showRadioButton
                chosen={pending.current.direction}
                onChoose={direction => {
                  // Stays unset until the user picks a direction; the confirmed refinement then
                  // has no `direction` key.
                  pending.current.direction = direction;
                }}
              />
            </Section>
          ) : null}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <Button style={[styles.button, styles.reset]} textStyle={styles.resetText} onPress={reset}>
          重置
        </Button>
        <Button style={styles.button} onPress={confirm}>
          确定
        </Button>
      </View>
    </View>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

type ChoicesProps<Value> = {
  items: readonly RadioButtonItem<Value>[];
  perRow: number;
  /**
   * Undefined leaves the whole group unmarked, as for a sort field that was never picked.
   */
  chosen?: Value;
  showRadioButton?: boolean;
  onChoose: (value?: Value) => void;
};

/**
 * Lays the items out in equal cells, so `perRow` of 3 makes each cell a third of ROW_WIDTH. The
 * type parameter ties the items, the marked value and the callback to the same kind of value.
 */
function Choices<Value>({ items, perRow, chosen, onChoose, showRadioButton }: ChoicesProps<Value>) {
  return (
    <RadioButtonGroup
      items={items}
      // The group would otherwise select its first item by default.
      initIndex={-1}
      targetValue={chosen}
      containerWidth={ROW_WIDTH}
      itemWidth={ROW_WIDTH / perRow}
      buttonContainerStyle={styles.cell}
      iconContainerStyle={styles.icon}
      showRadioButton={showRadioButton}
      onPressHandler={item => onChoose(item.value)}
    />
  );
}

const PADDING = space.m;
/**
 * The width between the side paddings. It relies on the form's margin below adding up to PADDING
 * together with the panel's own 10.
 */
const ROW_WIDTH = width - 2 * PADDING;
/**
 * A button plus the padding above and below it. The footer takes this height and the scrolling
 * part subtracts it from its maximum, so a change here keeps both in step.
 */
const FOOTER_HEIGHT = TOUCH_TARGET + 2 * space.m;

const styles = StyleSheet.create({
  // The panel already has a padding of 10.
  form: { marginHorizontal: PADDING - 10 },
  // Leaves room below the panel on small phones, so a tap outside can close it.
  choices: { flexGrow: 0, maxHeight: height - NAVBAR_HEIGHT - FOOTER_HEIGHT - 60 },
  check: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    minHeight: TOUCH_TARGET,
    paddingHorizontal: space.xs,
  },
  checkText: { ...text.body, marginLeft: space.s, color: colors.light.text },
  title: {
    ...text.body,
    marginLeft: space.xs,
    marginBottom: space.s,
    color: colors.light.quiet,
  },
  cell: { paddingHorizontal: space.xs, marginBottom: space.s },
  icon: { marginBottom: 0 },
  footer: {
    flexDirection: 'row',
    height: FOOTER_HEIGHT,
    paddingVertical: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
  },
  button: {
    height: TOUCH_TARGET,
    marginHorizontal: space.xs,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.action,
  },
  reset: { backgroundColor: colors.light.card },
  resetText: { color: colors.action },
});
