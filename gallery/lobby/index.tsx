import { ScrollView, View } from 'react-native';
import { PinnedContest } from '@/features/lobby/home/sections/PinnedContest';
import { buildStrip } from '@/features/lobby/scoreboard/cells';
import { GameCell } from '@/features/lobby/scoreboard/GameCell';
import { ScoreBoardTournament } from '@/features/lobby/scoreboard/ScheduleCards';
import { SportsSectionPicker } from '@/features/lobby/sportPicker/SportsSectionPicker';
import { ContestRewardType, ContestType, SportsIdMap } from '@/foundation/constants';
import type { ContestDto } from '@/foundation/records';
import { type Group, Sample } from '../Sample';
import { longName, nothing } from '../samples';
import { sampleSchedule } from './games';

const contests: ContestDto[] = [
  {
    id: 1,
    sportsId: SportsIdMap.NBA,
    contestType: ContestType.Noob,
    name: '新手房',
    totalPrize: 50,
  },
  {
    id: 2,
    sportsId: SportsIdMap.FWC,
    contestType: ContestType.SuperstarLineup,
    name: longName,
    totalPrize: 12_345_678,
    rewardType: { id: ContestRewardType.GoldCoin },
  },
  {
    id: 3,
    sportsId: SportsIdMap.LOL,
    contestType: ContestType.CelebrityRoom,
    name: longName,
    notifier: { id: 1 },
  },
  { id: 4 },
];

const games: Group = {
  name: 'games',
  samples: [
    [
      'Strip: long names, a tournament, no data',
      <Sample key="">
        {[SportsIdMap.NBA, SportsIdMap.LOL].map(league => (
          <ScrollView key={league} horizontal>
            {buildStrip(sampleSchedule)
              .cells.filter(({ sportsId }) => sportsId === league)
              .map(cell => (
                <GameCell key={cell.key} cell={cell} onPress={nothing} />
              ))}
          </ScrollView>
        ))}
      </Sample>,
    ],
    [
      'Schedule',
      <Sample key="">
        {sampleSchedule.asArray.flatMap(({ data }) =>
          data.flatMap(day =>
            day.data.map(tournament => (
              <ScoreBoardTournament
                key={tournament.tournamentAliasZhCn ?? ''}
                tournament={tournament}
                gamesMap={sampleSchedule.gamesMap}
                onPressGame={nothing}
              />
            )),
          ),
        )}
      </Sample>,
    ],
  ],
};

const lobby: Group = {
  name: 'lobby',
  samples: [
    [
      'Pinned contests',
      <Sample key="">
        <View style={{ paddingTop: 10 }}>
          {contests.map(contest => (
            <PinnedContest key={contest.id} contest={contest} onPress={nothing} />
          ))}
        </View>
      </Sample>,
    ],
    [
      'Leagues on light ground',
      <Sample key="" ground="light">
        <SportsSectionPicker isDarkTitle sportsId={SportsIdMap.EPL} />
      </Sample>,
    ],
  ],
};

export const lobbyGroups: Group[] = [games, lobby];
