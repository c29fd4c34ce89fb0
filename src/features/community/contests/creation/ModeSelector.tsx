/*
 * Lets the creator choose between a public contest and one for invited friends, drawn as two cards
 * side by side. The choice lives in the parent: a press reports the card's type through
 * `onSelect`, and the card is marked only once that type comes back as `selected`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getEyeIcon, getPeopleIcon } from '@/ui/icons/rooms';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Selector } from '@/ui/kit/forms/Selector';
import { colors, radius, space, text } from '@/ui/kit/theme';
import { CustomContestType } from '../CustomContestType';

type Props = { selected: CustomContestType; onSelect: (type: CustomContestType) => void };

/**
 * The icons are elements built once at module load and reused by each render.
 */
const modes = [
  {
    type: CustomContestType.Public,
    title: '公开模式',
    hint: '所有人都可以参加',
    icon: getEyeIcon(57, 45),
  },
  {
    type: CustomContestType.Private,
    title: '好友模式',
    hint: '仅邀请人可参加',
    icon: getPeopleIcon(51, 45),
  },
];

/**
 * A press on the card already selected calls `onSelect` again with the same type.
 */
export const ModeSelector = ({ selected, onSelect }: Props) => (
  <View role="radiogroup" style={styles.modes}>
    {modes.map(({ type, title, hint, icon }) => (
      <Touchable
        key={type}
        role="radio"
        aria-checked={type === selected}
        style={[styles.mode, type === selected && styles.selected]}
        onPress={() => onSelect(type)}
      >
        {icon}
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.hint}>{hint}</Text>
        <Selector isSelected={type === selected} checkIconRadius={12} iconSize={14} />
      </Touchable>
    ))}
  </View>
);

/**
 * An unselected card has a border in its own background colour, so selection changes a colour and
 * not the layout.
 */
const styles = StyleSheet.create({
  modes: { flexDirection: 'row', gap: space.m },
  mode: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: space.xl,
    borderWidth: 1,
    borderColor: colors.light.card,
    borderRadius: radius.l,
    backgroundColor: colors.light.card,
  },
  selected: { borderColor: colors.action },
  title: { ...text.heading, marginTop: space.m, color: colors.light.text },
  hint: { ...text.small, marginBottom: space.m, color: colors.light.quiet },
});
