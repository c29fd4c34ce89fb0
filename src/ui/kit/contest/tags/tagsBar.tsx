import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ContestType, UserDefinedContestType } from '@/foundation/constants';
import type { ContestDto } from '@/foundation/records';
import { fonts } from '../../theme';
import { SlantedTag } from './SlantedTag';

type TagStyle = StyleProp<ViewStyle>;
/** Extra styles for single tags, keyed by label. */
type TagStyles = { readonly [label: string]: TagStyle };
/** A tag's label and default text style. */
type Tag = { text: string; textStyle?: TextStyle };

export const renderTag = (
  text: string,
  key: number,
  style?: TagStyle,
  textStyle?: StyleProp<TextStyle>,
) => <SlantedTag key={key} text={text} style={style} textStyle={textStyle} />;

function renderBar(
  tags: Tag[],
  style: StyleProp<ViewStyle>,
  tagStyle: TagStyle,
  textStyle: StyleProp<TextStyle>,
  stylesByLabel: TagStyles = {},
) {
  if (!tags.length) return null;
  return (
    <View style={[styles.bar, style]}>
      {tags.map((tag, index) => {
        const own = Object.hasOwn(stylesByLabel, tag.text) ? stylesByLabel[tag.text] : undefined;
        return renderTag(tag.text, index, [tagStyle, own], [tag.textStyle, textStyle]);
      })}
    </View>
  );
}

const duel: Tag = { text: '1vs1', textStyle: { ...fonts.regular, letterSpacing: 3 } };

const typeTags: Readonly<Record<number, Tag | undefined>> = {
  [ContestType.HeadToHead]: duel,
  [ContestType.Free]: { text: '免费' },
  [ContestType.CelebrityRoom]: { text: '挑战赛' },
};

/** The "Top50%" tag: the share of participants who win. */
function getShareTag({ prizePayouts, maxParticipant }: ContestDto): Tag | undefined {
  if (!maxParticipant) return undefined;
  const share = prizePayouts ? (100 * prizePayouts.length) / maxParticipant : 50;
  return { text: `Top${Math.round(share)}%`, textStyle: fonts.numberBold };
}

function getTags(contest: ContestDto, showType: unknown): Tag[] {
  const { contestType = 0, maxParticipant, multiEntry } = contest;
  if (maxParticipant === 2) return [{ text: '1v1 单挑' }];
  const tags = [
    showType === true && typeTags[contestType],
    contestType === ContestType.Percentage && getShareTag(contest),
    contestType === ContestType.SuperstarLineup && { text: '球星乱战' },
    contest.guranteeToRun && { text: '必开' },
    typeof multiEntry === 'number' && multiEntry > 1 && { text: '多次' },
  ];
  return tags.filter(tag => !!tag);
}

/** The slanted tags that describe a contest's type. Null if it has none. */
export const renderTagsBar = (
  contest: ContestDto,
  showType?: boolean,
  style?: StyleProp<ViewStyle>,
  tagStyle?: TagStyle,
  textStyle?: StyleProp<TextStyle>,
  stylesByLabel?: TagStyles,
) => renderBar(getTags(contest, showType), style, tagStyle, textStyle, stylesByLabel);

/** The slanted tags of a match that is still waiting for an opponent. */
export const renderTagsBarForUserDefinedContest = (
  type?: number,
  style?: StyleProp<ViewStyle>,
  tagStyle?: TagStyle,
  textStyle?: StyleProp<TextStyle>,
  stylesByLabel?: TagStyles,
) => {
  const tags = type === UserDefinedContestType.HeadToHead ? [duel, { text: '匹配中' }] : [];
  return renderBar(tags, style, tagStyle, textStyle, stylesByLabel);
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginBottom: 1, marginLeft: -5 },
});
