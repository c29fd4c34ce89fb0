import { Text, View } from 'react-native';
import { frameStyle, nameStyle, renderLogo, type SideLook, sideStyle } from './side';

type Team = SideLook & {
  teamAlias?: string;
  teamAliasZhCn?: string;
  photoUrl?: string;
  photoDarkUrl?: string;
  nameAhead?: boolean;
};

/** A team, or any picture with a caption, as one side of a match-up. */
export function teamLogoAndAlias(team: Team) {
  const name = (
    <Text numberOfLines={team.horizontal ? 2 : 1} style={nameStyle(team)}>
      {team.teamAliasZhCn || team.teamAlias}
    </Text>
  );
  return (
    <View style={sideStyle(team)}>
      {team.nameAhead ? name : null}
      <View style={frameStyle(team)}>
        {renderLogo((team.useDarkTheme && team.photoDarkUrl) || team.photoUrl, team.logoHeight)}
        {team.overlay}
      </View>
      {team.nameAhead ? null : name}
    </View>
  );
}
