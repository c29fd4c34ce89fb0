/*
 * Lays out a promoted contest's card: tags on top, then the opponent's avatar, the title and the
 * prize box, with a strip below. The colours come from `themeStyle`, in which the tag's own
 * overrides have already been merged over a palette. Whether the contest has a cover picture
 * decides the card's frame and which strip component is used. `ContestCard` receives the press
 * handler, while `CardMain` and the strips get the whole view model.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { colors } from '../../theme';
import { onPhone, ws } from '../../units';
import { renderPromotionTags } from '../tags/cardTags';
import { TagRow } from '../tags/TagRow';
import { CardMain } from './CardMain';
import ContestCard from './ContestCard';
import { CoverStrip } from './CoverStrip';
import { PlainStrip } from './PlainStrip';
import { PrizeBox } from './PrizeBox';
import type { ContestItemViewModel } from './viewModel';

/** The card of a promoted contest, styled by the operator's promotion tag. */
export function PromContestItem(model: ContestItemViewModel) {
  // `themeStyle` is partial: if the tag names a theme without a palette and there is no cover, it
  // holds just the tag's overrides, and a colour missing from them is undefined.
  const { contest, themeStyle, opponentAvatarUrl, enableSelect } = model;
  // Switches four things that belong together: the card style, the line under the main area, the
  // strip's background and the strip's content.
  const { backgroundUrl } = contest;
  // Applied only without a cover; a covered card gets no background colour from here.
  const ground = { backgroundColor: themeStyle.cardDefaultBackgroundColor };
  return (
    <ContestCard
      backgroundUrl={backgroundUrl}
      isGroup={enableSelect}
      cardStyle={backgroundUrl ? styles.covered : [ground, styles.bare]}
      mainStyle={{
        borderBottomColor: backgroundUrl ? themeStyle.mainBottomColor : colors.grounds.cardFooter,
      }}
      secondaryStyle={!backgroundUrl && styles.strip}
      secondaryContent={backgroundUrl ? <CoverStrip {...model} /> : <PlainStrip {...model} />}
      onPress={model.onPressRowHandler}
    >
      <CardMain {...model}>
        <View style={styles.column}>
          <TagRow hasMark={model.isFull && !enableSelect}>{renderPromotionTags(model)}</TagRow>
          <View style={styles.heading}>
            {opponentAvatarUrl ? (
              <Image source={{ uri: opponentAvatarUrl }} style={styles.avatar} />
            ) : null}
            <Text
              numberOfLines={2}
              style={[
                styles.title,
                { color: themeStyle.fontColor },
                model.hidePrizeBox && styles.wideTitle,
              ]}
            >
              {model.title}
            </Text>
            {model.hidePrizeBox ? null : (
              <PrizeBox {...model} totalPrize={contest.totalPrize} color={colors.greys.caption} />
            )}
          </View>
        </View>
      </CardMain>
    </ContestCard>
  );
}

/**
 * `wideTitle` keeps the right margin of `ws(36)` that `PrizeBox` otherwise provides as padding, so
 * change the two together. The avatar's radius must stay half its side, 31 for 62, to remain a
 * circle.
 */
const styles = StyleSheet.create({
  covered: { borderBottomWidth: 0 },
  bare: { borderBottomWidth: 1 },
  // The strip's texts have fixed colours that are unreadable on a dark card.
  strip: { backgroundColor: colors.light.card },
  column: { flex: 1, paddingTop: 10, marginLeft: ws(30) },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  avatar: {
    width: ws(62),
    height: ws(62),
    borderRadius: ws(31),
    marginRight: 10,
    backgroundColor: colors.light.ground,
  },
  title: { flex: 1, fontSize: onPhone(11, 14) },
  wideTitle: { marginRight: ws(36) },
});
