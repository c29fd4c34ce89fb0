import { SharePicture } from '@/features/lineup/share/SharePicture';
import type { SharedLineup } from '@/features/lineup/share/types';
import { ContestStatus } from '@/foundation/codes/contests';
import { SportsIdMap } from '@/foundation/codes/sports';
import { type Group, Sample } from '../Sample';
import { lineup } from './lineupGrids';

const { NBA, CBA, EPL, LOL, DOTA2, KOG } = SportsIdMap;
const { Upcoming, Live, Completed } = ContestStatus;

const basketball = 'PG PG SG SG SF SF PF PF C';
const gamers = 'CAR MID OFF SUP CAR|MID|OFF|SUP CAR|MID|OFF|SUP';

const begun = { startTime: '今天 19:30', ranking: '12', teamScore: 187.456 };

type Row = [title: string, positions: string, quote: string, shared: Partial<SharedLineup>];
const rows: Row[] = [
  ['Before the games', basketball, '只要不轮休，这阵容稳了', { sportsId: NBA }],
  ['During the games', basketball, '十三个字的一句话要小一号才好', { sportsId: CBA, status: Live }],
  [
    'After the games, with long texts and large figures',
    'GK D D M M A A A|M|D',
    '这句话长得一行放不下，所以字要小一些，还要换行',
    {
      sportsId: EPL,
      status: Completed,
      nick: '名字特别特别特别长的一位足球经理',
      prize: 123_456_789,
      ranking: '12345/20000',
    },
  ],
  ['LOL', 'TOP JNG MID ADC SUP TEAM', '', { sportsId: LOL, status: Live, ranking: undefined }],
  ['DOTA2, without points', gamers, '', { sportsId: DOTA2, status: Completed, teamScore: 0 }],
  ['KOG', 'SID SID MID JNG RAN SID|MID|JNG|RAN', '', { sportsId: KOG, rewardTypeName: '金币' }],
];

export const sharePictures: Group = {
  name: 'sharePictures',
  samples: rows.map(([title, positions, quote, shared]): Group['samples'][number] => [
    title,
    <Sample key="">
      <SharePicture
        quote={quote}
        shared={
          {
            nick: '小赞',
            status: Upcoming,
            prize: 1800,
            useRealMap: true,
            ...begun,
            lineup: lineup(shared.sportsId ?? 0, positions),
            ...shared,
          } as SharedLineup
        }
      />
    </Sample>,
  ]),
};
