/*
 * Writes a pairing on one line and sets the player's own team in bold and in the highlight colour.
 * The caller chooses both colours and the text between the names.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { fonts } from '@/ui/kit/theme';

type Props = {
  team1Name?: string;
  team2Name?: string;
  vsChar?: string;
  playerIsOnTeamOne?: boolean;
  defaultColor?: string;
  heightLightColor?: string;
  style?: StyleProp<TextStyle>;
};

/** The two teams of a game, with the player's own team highlighted. */
export function MatchUpLabel({ team1Name, team2Name, vsChar = 'vs', ...props }: Props) {
  // If playerIsOnTeamOne is undefined, the second team is highlighted, because the check is a
  // plain negation.
  const { playerIsOnTeamOne, defaultColor, heightLightColor } = props;
  // Without heightLightColor the own team is still bold and takes the colour of the label.
  const own = [styles.own, { color: heightLightColor }];
  return (
    <Text numberOfLines={1} style={[styles.label, { color: defaultColor }, props.style]}>
      <Text style={playerIsOnTeamOne && own}>{team1Name}</Text> {vsChar}{' '}
      <Text style={!playerIsOnTeamOne && own}>{team2Name}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { ...fonts.regular, fontSize: 12, lineHeight: 15 },
  own: { fontWeight: 'bold' },
});
