import { ContestRewardType } from '@/foundation/codes/contests';
import { LottoStatus } from '@/foundation/codes/guessGames';
import type { LottoDto, LottosDto } from '@/foundation/records';
import { integer, numbers } from '../core/input';
import { pageOf } from '../core/paging';
import { type Call, route, under } from '../core/router';
import { lineupView, rewardTypes } from '../views/contests';
import { summaryOf, type User } from '../world/accounts';
import { BASE_PRIZE, FEE_RATIO, LOTTO_FEE, type Lotto } from '../world/lottos';
import type { World } from '../world/world';

function lottoView(world: World, lotto: Lotto, user: User): LottoDto {
  const { slate } = lotto;
  const status = world.lottos.status(lotto);
  const isDecided = status === LottoStatus.Completed;
  const winners = isDecided ? world.lottos.winnersOf(lotto) : undefined;
  return {
    id: lotto.id,
    sportsId: slate.sportsId,
    gamesGroupingId: slate.id,
    lineupTemplateId: slate.template.id,
    startTime: world.clock.iso(slate.start),
    status: { id: status },
    entryFee: LOTTO_FEE,
    entryFeeRatio: FEE_RATIO,
    basePrize: BASE_PRIZE,
    totalPrize: world.lottos.prize(lotto),
    curParticipant: world.lottos.participants(lotto),
    participated: lotto.users.has(user),
    lottoPrizePayouts: winners?.map(({ user: winner, amount, lineupId }) => ({
      userId: winner.id,
      user: summaryOf(winner),
      awardedPoints: amount,
      rewardType: rewardTypes[ContestRewardType.GoldCoin],
      awardedUserLineupId: lineupId,
    })),
    optimalUserLineup: isDecided
      ? { lineupPositions: lineupView(world, slate, world.lottos.bestOf(lotto)) }
      : undefined,
  };
}

function search(call: Call<'user'>): LottosDto {
  const { world, user, query } = call;
  const leagues = numbers(query.sportsTypes, 'sportsTypes');
  const templates = numbers(query.lineupTemplateIds, 'lineupTemplateIds');
  const statuses = numbers(query.statuses, 'statuses');
  const among = (list: number[], value: number) => list.length === 0 || list.includes(value);
  const wanted = world.lottos.all.filter(
    lotto =>
      among(leagues, lotto.slate.sportsId) &&
      among(templates, lotto.slate.template.id) &&
      among(statuses, world.lottos.status(lotto)),
  );
  return { lottos: pageOf(call, wanted, 10).map(lotto => lottoView(world, lotto, user)) };
}

export const lottoRoutes = under('/fantasy/api/v0', [
  route('GET', '/lottos/search', 'user', search),
  route('GET', '/lottos/:id', 'user', ({ world, user, params }) =>
    lottoView(world, world.lottos.find(integer(params.id, 'id')), user),
  ),
  route('POST', '/userLottos', 'user', ({ world, user, body }) => {
    const lotto = world.lottos.find(integer(body.lottoId, 'lottoId'));
    world.lottos.enter(user, lotto);
    return { lottoId: lotto.id };
  }),
]);
