import { Image, StyleSheet, Text, View } from 'react-native';
import { isPaidInCoins } from '@/foundation/costRules';
import { SvgIconBox, SvgIcons } from '@/ui/icons';
import { colors, fonts } from '../../theme';
import { onPhone, ws } from '../../units';
import { JoinedLabel } from '../labels/JoinedLabel';
import { labels } from '../labels/labels';
import { ParticipantsLabel } from '../labels/ParticipantsLabel';
import { PillLabel } from '../labels/PillLabel';
import { renderCelebTags } from '../tags/cardTags';
import { TagRow } from '../tags/TagRow';
import { Arrow } from './Arrow';
import { CardMain } from './CardMain';
import ContestCard from './ContestCard';
import { PrizeBox } from './PrizeBox';
import type { ContestItemViewModel } from './viewModel';

/** The card of a celebrity room, with the celebrity's avatar and the way to win. */
export function CelebItem(model: ContestItemViewModel) {
  const { contest, themeStyle, enableSelect } = model;
  const { backgroundUrl } = contest;
  return (
    <ContestCard
      backgroundUrl={backgroundUrl}
      isGroup={enableSelect}
      style={styles.row}
      cardStyle={
        backgroundUrl
          ? styles.covered
          : { backgroundColor: themeStyle.cardDefaultBackgroundColor, borderBottomWidth: 1 }
      }
      mainStyle={{
        borderBottomColor: backgroundUrl ? themeStyle.mainBottomColor : colors.grounds.cardFooter,
      }}
      secondaryStyle={styles.strip}
      secondaryContent={<Strip {...model} />}
      onPress={model.onPressRowHandler}
    >
      <CardMain {...model}>
        <Heading {...model} />
        <Challenge {...model} />
      </CardMain>
    </ContestCard>
  );
}

function Heading(model: ContestItemViewModel) {
  const { contest, themeStyle, isPromotion, enableSelect } = model;
  return (
    <View style={styles.heading}>
      <View style={styles.column}>
        <View style={styles.kind}>
          <PillLabel text="挑战" style={styles.pill} />
          {model.renderTimeTag(contest, themeStyle.timerFontStyle)}
        </View>
        <Text
          numberOfLines={1}
          style={[
            styles.title,
            { color: themeStyle.fontColor },
            isPromotion && styles.promotionTitle,
            isPromotion && enableSelect && styles.smallTitle,
          ]}
        >
          {model.title}
        </Text>
      </View>
      <PrizeBox
        {...model}
        totalPrize={contest.totalPrize}
        color={themeStyle.prizeLabelColor}
        style={styles.prize}
      />
    </View>
  );
}

function Challenge({ contest, themeStyle, isPromotion }: ContestItemViewModel) {
  const { curParticipant = 0, winningPercentage = 0, celebrityUser } = contest;
  const { labelColor, activeFontColor, fontColor, ticketTintColor } = themeStyle;
  const label = { color: labelColor };
  const currency = isPaidInCoins(contest)
    ? { svgFn: SvgIcons.goldCoin, backgroundColor: themeStyle.cardDefaultBackgroundColor }
    : { svgFn: SvgIcons.blueTicket, tintColor: ticketTintColor };
  return (
    <View style={styles.challenge}>
      <View style={[styles.cell, styles.first]}>
        {isPromotion ? (
          <View style={styles.noAvatar} />
        ) : (
          <View style={styles.avatar}>
            {celebrityUser?.avatarUrl ? (
              <Image source={{ uri: celebrityUser.avatarUrl }} style={styles.picture} />
            ) : null}
          </View>
        )}
      </View>
      <View style={styles.cell}>
        <ParticipantsLabel
          hideImage
          curParticipant={curParticipant}
          maxParticipant={contest.maxParticipant}
          disabledColor={labelColor}
          style={styles.stacked}
          textStyle={[styles.value, { color: curParticipant > 0 ? activeFontColor : labelColor }]}
        />
      </View>
      <View style={styles.cell}>
        <Text style={[styles.caption, label]}>{winningPercentage > 0 ? '胜率' : '获胜方法'}</Text>
        <Text numberOfLines={1} style={[styles.howToWin, label]}>
          {winningPercentage > 0 ? `${winningPercentage}%` : '得分超过TA'}
        </Text>
      </View>
      <View style={[styles.cell, styles.last]}>
        <Text style={[styles.caption, label]}>入场条件</Text>
        <View style={styles.fee}>
          <Text style={[styles.amount, { color: fontColor }]}>{contest.entryFee}</Text>
          <SvgIconBox {...currency} width={12} height={12.5} style={styles.ticket} />
        </View>
      </View>
    </View>
  );
}

function Strip(model: ContestItemViewModel) {
  const { labelColor, fontColor } = model.themeStyle;
  return (
    <View style={styles.stripRow}>
      <TagRow style={styles.tags}>{renderCelebTags(model)}</TagRow>
      <JoinedLabel
        joinedTimes={model.joinedTimes}
        totalAvailableTimes={model.totalAvailableTimes}
        textColor={labelColor}
        textStyle={[labels.strong, { color: model.isPromotion ? fontColor : colors.light.text }]}
      />
      {model.enableSelect ? null : <Arrow color={labelColor} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: ws(328) },
  covered: { borderBottomWidth: 0 },
  strip: { height: ws(66) },
  heading: { height: ws(108), flexDirection: 'row' },
  column: { flex: 1, paddingTop: 10, marginLeft: ws(30) },
  kind: { flexDirection: 'row', alignItems: 'center' },
  pill: { marginRight: ws(42) },
  title: { marginTop: ws(8), fontSize: onPhone(11, 14) },
  promotionTitle: { marginLeft: ws(150), textAlign: 'center', top: ws(16) },
  smallTitle: { fontSize: onPhone(9, 11) },
  prize: { marginTop: ws(20) },
  challenge: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginLeft: ws(30),
    paddingRight: ws(36),
  },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  first: { alignItems: 'flex-start', marginLeft: 2 },
  last: { alignItems: 'flex-end' },
  noAvatar: { width: ws(80) },
  avatar: {
    width: ws(96),
    height: ws(96),
    borderRadius: ws(48),
    backgroundColor: colors.light.ground,
    overflow: 'hidden',
  },
  picture: { width: ws(96), height: ws(96) },
  stacked: { flexDirection: 'column' },
  caption: { ...fonts.regular, fontSize: 11 },
  // The next three share one height, so that captions and values line up across the cells.
  value: { lineHeight: 18 },
  howToWin: { ...fonts.numberBold, fontSize: onPhone(11, 13), lineHeight: 18, marginTop: 6 },
  fee: { flexDirection: 'row', alignItems: 'center', height: 18, marginTop: 6 },
  amount: { ...fonts.semibold, fontSize: 12 },
  ticket: { marginLeft: 2 },
  stripRow: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ws(64),
    paddingLeft: ws(30),
    paddingRight: ws(36),
  },
  tags: { flex: 1 },
});
