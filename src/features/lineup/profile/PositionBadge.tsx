import { StyleSheet, Text, View } from 'react-native';
import { PlayerPositionConstants, SportsIdMap } from '@/foundation/codes/sports';
import { isBasketball, isSoccer } from '@/foundation/contestRules';
import { SvgPlayerPositions as badges } from '@/ui/icons';
import { colors, fonts } from '@/ui/kit/theme';

type Badges = Readonly<Record<string, typeof badges.u | undefined>>;

const { Basketball, Soccer, LOL, DOTA2, KOG } = PlayerPositionConstants;

const basketball: Badges = {
  [Basketball.Center]: badges.basketballCenter,
  [Basketball.PointGuard]: badges.basketballPointGuard,
  [Basketball.PowerForward]: badges.basketballPowerForward,
  [Basketball.ShootingGuard]: badges.basketballShootingGuard,
  [Basketball.SmallForward]: badges.basketballSmallForward,
};
const soccer: Badges = {
  [Soccer.Forward]: badges.soccerForward,
  [Soccer.Midfielder]: badges.soccerMidfielder,
  [Soccer.Defender]: badges.soccerDefender,
  [Soccer.Goalkeeper]: badges.soccerGoalKeeper,
};
const eSports: Readonly<Record<number, Badges | undefined>> = {
  [SportsIdMap.LOL]: {
    [LOL.Top]: badges.lolTop,
    [LOL.Mid]: badges.lolMid,
    [LOL.Adc]: badges.lolAdc,
    [LOL.Jng]: badges.lolJng,
    [LOL.Sup]: badges.lolSup,
  },
  [SportsIdMap.DOTA2]: {
    [DOTA2.Carrier]: badges.dota2HardCarry,
    [DOTA2.Mid]: badges.dota2Midlaner,
    [DOTA2.Off]: badges.dota2Offlaner,
    [DOTA2.Sup]: badges.dota2Support,
  },
  [SportsIdMap.KOG]: {
    [KOG.Mid]: badges.kogMid,
    [KOG.Sid]: badges.kogSid,
    [KOG.Jng]: badges.kogJng,
    [KOG.Ran]: badges.kogRan,
  },
};

function badgesOf(sportsId: number): Badges | undefined {
  if (isBasketball(sportsId)) return basketball;
  return isSoccer(sportsId) ? soccer : eSports[sportsId];
}

type Props = { sportsId: number; position?: string };

/** The badge of a position, or its code where the league has no badge for it. */
export function PositionBadge({ sportsId, position }: Props) {
  if (!position || (sportsId === SportsIdMap.LOL && position === LOL.Team)) return null;
  const badge = badgesOf(sportsId)?.[position];
  return (
    <View accessible role="img" aria-label={position} style={styles.badge}>
      {badge ? (
        badge(29, 22)
      ) : (
        <View style={styles.plate}>
          <Text style={styles.code}>{position}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { marginRight: 4 },
  plate: {
    padding: 4,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: colors.hues.indigo,
  },
  code: { ...fonts.numberBold, fontSize: 12, color: 'white' },
});
