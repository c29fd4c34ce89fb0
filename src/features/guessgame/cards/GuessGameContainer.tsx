import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { UserPredictionDto } from '@/foundation/records';
import { SvgIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { EntryFeeLabel } from '@/ui/kit/contest/labels/EntryFeeLabel';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, fonts, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { GRAY_THEME_COLOR, guessColors } from '../look';
import { ShareButton } from './ShareButton';
import { SportsIconAndName } from './SportsIconAndName';

export const CONTAINER_PADDING_LEFT = ws(50);

type Props = {
  item: UserPredictionDto;
  renderContent: (item: UserPredictionDto) => ReactNode;
  /** When omitted, the card isn't pressable. */
  onCardPressHandler?: (item: UserPredictionDto) => void;
  onSharePressHandler?: (item: UserPredictionDto) => void;
  showParticipant?: boolean;
  /** Style of the row around the card, which sets the card's height. */
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
};

/** The dark card of a guess game that the user has entered. */
export const GuessGameContainer = memo(function GuessGameContainer(props: Props) {
  const { item, onCardPressHandler: onPress, onSharePressHandler: onShare } = props;
  const { prediction } = item;
  const cardStyle = [styles.card, props.cardStyle];
  const content = (
    <>
      <SportsIconAndName sportsId={item.sportsId ?? prediction?.sportsId} style={styles.header} />
      <View style={styles.content}>{props.renderContent(item)}</View>
      <View style={styles.strip}>
        <EntryFeeLabel
          useDarkTheme
          showEntryFeeName
          scale={0.8}
          entryFee={item.entryFee ?? prediction?.entryFee}
          entryFeeType={prediction?.entryFeeTypesSet?.[0]?.id}
          disabledColor={GRAY_THEME_COLOR}
          textStyle={styles.fact}
        />
        {props.showParticipant ? (
          <View style={styles.participants}>
            {SvgIcons.participant({ width: ws(21), height: ws(21), tintColor: GRAY_THEME_COLOR })}
            <Text style={styles.fact}>{prediction?.curParticipant ?? 0}人参赛</Text>
          </View>
        ) : null}
        <Text style={styles.fact}>
          <DateTime time={prediction?.startTime} />
        </Text>
      </View>
      {onShare ? <ShareButton onPressHandler={() => onShare(item)} /> : null}
    </>
  );
  return (
    <View style={[styles.row, props.style]}>
      {onPress ? (
        // The role is "group" because screen readers can't reach controls nested in a button.
        <Touchable role="group" accessible={false} style={cardStyle} onPress={() => onPress(item)}>
          {content}
        </Touchable>
      ) : (
        <View style={cardStyle}>{content}</View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    height: ws(260),
    paddingHorizontal: ws(8),
    paddingVertical: ws(4),
    backgroundColor: colors.dark.ground,
  },
  card: { flex: 1, borderRadius: 5, overflow: 'hidden', backgroundColor: guessColors.darkPanel },
  header: { height: ws(58), paddingLeft: ws(20) },
  content: { flex: 1, justifyContent: 'center', paddingLeft: CONTAINER_PADDING_LEFT },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    height: ws(56),
    paddingLeft: CONTAINER_PADDING_LEFT,
  },
  participants: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  fact: { ...fonts.regular, fontSize: 10, color: colors.dark.quiet },
});
