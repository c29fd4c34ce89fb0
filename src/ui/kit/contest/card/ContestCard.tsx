import { memo, type ReactNode } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../theme';
import { hs, ws } from '../../units';

export { EntryFeeLabel } from '../labels/EntryFeeLabel';
export { JoinedLabel } from '../labels/JoinedLabel';
export { darkThemeTextColor } from '../labels/labels';
export { ParticipantsLabel } from '../labels/ParticipantsLabel';

type Props = {
  children?: ReactNode;
  /** The content of the lower strip. */
  secondaryContent?: ReactNode;
  /** Without it the card isn't pressable. */
  onPress?: () => void;
  /** Set it when the card contains a control: screen readers can't reach one inside a button. */
  isGroup?: boolean;
  /** A cover picture behind the whole card. */
  backgroundUrl?: string;
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  mainStyle?: StyleProp<ViewStyle>;
  secondaryStyle?: StyleProp<ViewStyle>;
};

/** The frame of the cards of contests and guess games. */
const ContestCard = memo(function ContestCard(props: Props) {
  const { onPress, isGroup, backgroundUrl } = props;
  const content = (
    <>
      <View style={[styles.main, props.mainStyle]}>{props.children}</View>
      <View style={[styles.secondary, props.secondaryStyle]}>{props.secondaryContent}</View>
    </>
  );
  return (
    <View style={[styles.row, props.style]}>
      <View style={[styles.card, !!backgroundUrl && styles.covered, props.cardStyle]}>
        {backgroundUrl ? <Image source={{ uri: backgroundUrl }} style={styles.cover} /> : null}
        {onPress ? (
          <Pressable
            role={isGroup ? undefined : 'button'}
            accessible={!isGroup}
            style={styles.content}
            onPress={onPress}
          >
            {content}
          </Pressable>
        ) : (
          // Not a disabled Pressable: the controls inside would be announced as disabled too.
          <View style={styles.content}>{content}</View>
        )}
      </View>
    </View>
  );
});

export default ContestCard;

const styles = StyleSheet.create({
  row: { height: ws(245), overflow: 'hidden', backgroundColor: colors.grounds.cardList },
  card: {
    flex: 1,
    flexDirection: 'row',
    marginHorizontal: 10,
    marginVertical: 2.5,
    borderRadius: 5,
    borderBottomWidth: 1,
    borderColor: colors.lines.card,
    backgroundColor: colors.light.card,
    overflow: 'hidden',
  },
  covered: { backgroundColor: 'transparent' },
  cover: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  content: { flex: 1 },
  main: { flex: 1, borderBottomWidth: 1, borderBottomColor: colors.grounds.cardFooter },
  secondary: { height: hs(70) },
});
