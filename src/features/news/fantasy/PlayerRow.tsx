import { memo, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { PlayerPhoto } from '@/features/lineup';
import { getTeamLogoCreator } from '@/foundation/appUtils';
import { PlayerPositionConstants } from '@/foundation/codes/sports';
import { numToThousandth } from '@/foundation/helpers';
import { dashedName } from '@/foundation/playerDisplay';
import type { FlbPlayerDto } from '@/foundation/records';
import { Gradients } from '@/ui/icons/gradients';
import { clockIcon } from '@/ui/icons/watches';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, radius, space } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { palette } from '../palette';
import { FoldToggle } from '../widgets/FoldToggle';
import { SalaryPlate } from '../widgets/SalaryPlate';
import { PlayerInfo } from './PlayerInfo';
import { PlayerStatistics } from './PlayerStatistics';

type Props = {
  player: FlbPlayerDto;
  sportsId: number;
  onAvatarPress: (player: FlbPlayerDto) => void;
};

const HEIGHT = 80;
const POINTS_WIDTH = 100;

export const PlayerRow = memo(function PlayerRow({ player, sportsId, onAvatarPress }: Props) {
  const { position, salary, fantasyPoints = 0 } = player;
  const [isOpen, setIsOpen] = useState(false);
  const name = dashedName(player.nameZhCn || player.name);
  const isTeam = position === PlayerPositionConstants.LOL.Team;

  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.glow}>{Gradients.getFantasyPointBkg({ height: HEIGHT })}</View>
        <Touchable
          aria-label={`${name}的资料`}
          disabled={!player.playerUniqueId}
          style={styles.avatar}
          onPress={() => onAvatarPress(player)}
        >
          {isTeam ? (
            <Image
              source={getTeamLogoCreator(sportsId, true)(player.teamAlias)}
              resizeMode="contain"
              style={styles.photo}
            />
          ) : (
            <PlayerPhoto
              player={{ sportsId }}
              url={player.photoUrl}
              resizeMode="cover"
              style={styles.photo}
            />
          )}
          <SalaryPlate
            width={80}
            amount={typeof salary === 'number' ? numToThousandth(salary) : ' —'}
          />
        </Touchable>
        <PlayerInfo player={player} name={name} />
        <View style={styles.score}>
          <Text numberOfLines={1} style={styles.points}>
            {fantasyPoints}
          </Text>
          <Text style={styles.caption}>评分</Text>
        </View>
        {player.gameOver ? null : (
          <View accessible role="img" aria-label="比赛进行中" style={styles.clock}>
            {clockIcon(15, 16.5)}
          </View>
        )}
        <FoldToggle subject="数据" isOpen={isOpen} onChange={setIsOpen} style={styles.toggle} />
      </View>
      {isOpen ? <PlayerStatistics player={player} sportsId={sportsId} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginBottom: space.s,
    borderRadius: radius.m,
    overflow: 'hidden',
    backgroundColor: palette.card,
  },
  top: { flexDirection: 'row', height: HEIGHT },
  glow: { position: 'absolute', right: 0 },
  avatar: { width: onPhone(68, 80), justifyContent: 'flex-end' },
  photo: { width: 45, height: 55, marginLeft: space.l },
  score: { width: POINTS_WIDTH, alignItems: 'center', justifyContent: 'center' },
  points: {
    ...fonts.numberBold,
    paddingHorizontal: space.s,
    marginTop: 6,
    fontSize: 26,
    lineHeight: 34,
    color: colors.dark.text,
    textShadowColor: colors.action,
    textShadowRadius: 8,
  },
  caption: { ...fonts.regular, fontSize: 11, color: palette.statistic },
  clock: { position: 'absolute', top: 5, right: 6 },
  toggle: {
    position: 'absolute',
    right: 0,
    width: POINTS_WIDTH,
    height: HEIGHT,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: space.xs,
  },
});
