import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { CustomizeType } from '@/foundation/constants';
import type { ContestDto, ContestTagDto } from '@/foundation/records';
import { NetworkImage } from '../../pictures/NetworkImage';
import { colors } from '../../theme';
import { onPhone, ws } from '../../units';
import type { ContestItemViewModel } from '../card/viewModel';
import { pill } from './TextTag';

/** These tags only sort contests into lists, so the cards hide them. */
const SELF_MADE = '玩家自建';
const EVENT_ROOM = '活动房';

const TAG_DOT = '#35a6fc';

const keyOf = ({ id, name }: ContestTagDto) => `tag ${id} ${name}`;

/** The flags "必开" (guaranteed to run) and "多次" (multiple entries), with their dot colours. */
function getFlags({ guranteeToRun, multiEntry }: ContestDto): [text: string, dot: string][] {
  const isMultiEntry = typeof multiEntry === 'number' && multiEntry > 1;
  return [
    ...(guranteeToRun ? [['必开', colors.hues.crimson] as [string, string]] : []),
    ...(isMultiEntry ? [['多次', '#00ba0e'] as [string, string]] : []),
  ];
}

const getOwnTags = ({ contest, currentContestTagId }: ContestItemViewModel, hiddenName: string) =>
  (contest.contestTags ?? []).filter(
    ({ id, name }) => id !== currentContestTagId && name !== hiddenName,
  );

/** The tags of an ordinary contest. */
export function renderPlainTags(model: ContestItemViewModel): ReactNode[] {
  const { contest, enableSelect, renderTextTag } = model;
  const time = model.renderTimeTag(contest, model.themeStyle.timerFontStyle);
  const isPublic = contest.customizeType?.id === CustomizeType.CustomPublic;
  const creatorAvatar = isPublic && contest.createdByUser?.avatarUrl;
  if (!isPublic && contest.maxParticipant === 2) return [time, model.renderOneVsOneTag()];

  return [
    time,
    ...(creatorAvatar
      ? [renderCreatorTag(creatorAvatar)]
      : getFlags(contest).map(([text, dot]) => renderTextTag(text, text, dot))),
    ...getOwnTags(model, SELF_MADE)
      .slice(0, enableSelect ? 4 : 5)
      .map(tag => renderTextTag(keyOf(tag), tag.name, TAG_DOT)),
  ];
}

/** The tags of a celebrity room, in its lower strip. */
export function renderCelebTags(model: ContestItemViewModel): ReactNode[] {
  const { tagBackgroundColor: ground, fontColor } = model.themeStyle;
  // On a cover both colours are white, so fall back to the default text colour.
  const color = fontColor === ground ? undefined : fontColor;
  const look = [{ backgroundColor: ground }, true, color, 11] as const;
  const tags = getFlags(model.contest).map(([text, dot]) =>
    model.renderTextTag(text, text, dot, ...look),
  );
  if (!model.isPromotion) return tags;
  const own = getOwnTags(model, EVENT_ROOM).map(tag =>
    model.renderTextTag(keyOf(tag), tag.name, TAG_DOT, ...look),
  );
  return [...tags, ...own].slice(0, 4);
}

/** The tags of a promotion. Those with a picture follow the time tag, in reverse order. */
export function renderPromotionTags(model: ContestItemViewModel): ReactNode[] {
  const { contest, enableSelect, themeStyle, renderTextTag } = model;
  const ground = { backgroundColor: themeStyle.tagBackgroundColor };
  const tags: ReactNode[] = [
    model.renderTimeTag(contest, themeStyle.timerFontStyle),
    ...getFlags(contest).map(([text, dot]) => renderTextTag(text, text, dot, ground)),
  ];
  if (contest.maxParticipant === 2) return [...tags, model.renderOneVsOneTag()];

  const room = (enableSelect ? 4 : 5) - tags.length;
  for (const tag of getOwnTags(model, SELF_MADE).slice(0, Math.max(room, 0))) {
    if (tag.iconUrl) tags.splice(1, 0, renderImageTag(tag, themeStyle.tagBackgroundColor));
    else tags.push(renderTextTag(keyOf(tag), tag.name, TAG_DOT, ground));
  }
  return tags;
}

const renderCreatorTag = (avatarUrl: string) => (
  <View key="creator" style={styles.creator}>
    <Image source={{ uri: avatarUrl }} style={styles.creatorAvatar} />
    <Text style={styles.created}>创建</Text>
  </View>
);

const renderImageTag = (tag: ContestTagDto, ground?: string) => (
  <View
    key={keyOf(tag)}
    style={[styles.picture, { backgroundColor: tag.backgroundColor || ground }]}
  >
    <NetworkImage url={tag.iconUrl} targetHeight={13} aria-label={tag.name} />
  </View>
);

const styles = StyleSheet.create({
  creator: { ...pill, width: ws(128) },
  creatorAvatar: { width: ws(34), height: ws(34), borderRadius: ws(17) },
  created: { fontSize: onPhone(11, 13), color: colors.greys.tag, marginLeft: ws(12) },
  picture: { ...pill, minWidth: ws(100), paddingHorizontal: 10 },
});
