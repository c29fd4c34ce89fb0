import { Image, StyleSheet, Text, View } from 'react-native';
import type { CombiSession } from '@/service/state/guessGame';
import { SharePictureFooter } from '@/shell/sharing/SharePictureFooter';
import { SvgIcons } from '@/ui/icons';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { CombiPickSummaryRow } from '../combi/CombiPickSummaryRow';
import { renderListHeader } from '../combi/renderListHeader';

export const SHEET_BACKGROUND = colors.hues.violet;

type Props = { nick: string; session: CombiSession };

/** The user's answers to a combination, laid out as a picture to share. */
export function AnswerSheetPicture({ nick, session }: Props) {
  return (
    <View>
      <View style={styles.header}>
        <Image source={icons['logo-text']} resizeMode="contain" style={styles.logo} />
        <Text numberOfLines={2} style={styles.title}>
          {nick}分享了TA的答卷
        </Text>
        <View style={styles.prize}>
          <Text style={styles.prizeLabel}>最高可赢得</Text>
          <Text style={styles.amount}>100</Text>
          {SvgIcons.goldCoin({ width: ws(36), height: ws(36), backgroundColor: SHEET_BACKGROUND })}
        </View>
      </View>
      <View style={styles.sheet}>
        {renderListHeader(true)}
        {/* Not a list: it would mount only the rows in the window, and the snapshot needs all. */}
        {session.questions?.map((question, index) => (
          <CombiPickSummaryRow
            key={question.questionId}
            hideLine
            question={question}
            index={index}
            selectedAnswerId={session.selectedAnswers?.[index]}
            status={session.questionStatus?.[index]}
          />
        ))}
      </View>
      <SharePictureFooter labelColor="#1D1FCC" />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: space.xs, paddingVertical: space.l },
  logo: { position: 'absolute', top: space.xs, left: space.l, width: ws(100), height: ws(100) },
  title: {
    ...text.heading,
    ...fonts.semibold,
    maxWidth: '60%',
    textAlign: 'center',
    color: colors.onAction,
  },
  prize: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  prizeLabel: { ...text.body, color: colors.onAction },
  amount: { ...text.numberLarge, color: colors.hues.gold },
  sheet: {
    marginHorizontal: space.s,
    paddingBottom: space.s,
    borderRadius: radius.l,
    borderTopRightRadius: 0,
    backgroundColor: colors.light.card,
  },
});
