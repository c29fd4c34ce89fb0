import { SportsIdMap } from '@/foundation/constants';
import { isBasketball, isSoccer } from '@/foundation/contestRules';
import {
  getBasketballScoring,
  getDotaScoring,
  getKogScoring,
  getLolScoringPlayer,
  getLolScoringTeam,
  getSoccerScoringAttMid,
  getSoccerScoringGoalkeeper,
  type ScoringTable,
} from '@/foundation/scoring';
import { Label, Note, Section, Table } from './parts';
import { groupScoring, pickScoring } from './scoringTables';
import { scoringTexts as texts } from './texts';

const heading = '评分规则';

/** A league's scoring tables, with the points from the current app config. */
export function ChargeRule({ sportsId }: { sportsId?: number }) {
  if (isBasketball(sportsId)) return <BasketballRule />;
  if (isSoccer(sportsId)) return <FootballRule />;
  switch (sportsId) {
    case SportsIdMap.LOL:
      return <LolRule />;
    case SportsIdMap.DOTA2:
      return (
        <PlayerRule
          table={getDotaScoring()}
          labels={['击杀', '助攻', '阵亡', '补刀', '反补', '获胜']}
        />
      );
    case SportsIdMap.KOG:
      return <PlayerRule table={getKogScoring()} labels={['击杀', '助攻', '阵亡', '获胜']} />;
    default:
      return <Section heading={heading} />;
  }
}

const BasketballRule = () => (
  <>
    <Section heading="预估评分" lines={[texts.projection]} />
    <Section heading={heading}>
      <Table rows={groupScoring(getBasketballScoring(), 6)} />
    </Section>
  </>
);

const FootballRule = () => (
  <Section heading={heading}>
    <Label text="前锋/中场" />
    <Table rows={groupScoring(getSoccerScoringAttMid(), 5)} />
    <Label text="后卫" />
    <Table rows={[[texts.defenders]]} />
    <Label text="门将" />
    <Table rows={groupScoring(getSoccerScoringGoalkeeper(), 5)} />
    <Note text={texts.cleanSheets} />
    <Note text={texts.passes} />
  </Section>
);

const LolRule = () => (
  <Section heading={heading}>
    <PlayerTable table={getLolScoringPlayer()} labels={['击杀', '助攻', '阵亡', '补刀']} />
    <Label text="战队单局数据评分公式" />
    <Table rows={pickScoring(getLolScoringTeam(), ['一血', '推塔', '小龙', '大龙', '获胜'])} />
    <Notes average={texts.lolAverage} />
  </Section>
);

type PlayerProps = { table?: ScoringTable; labels: readonly string[] };

const PlayerRule = (props: PlayerProps) => (
  <Section heading={heading}>
    <PlayerTable {...props} />
    <Notes average={texts.average} />
  </Section>
);

/** An e-sports player's scoring table. The bonus gets a full-width row. */
function PlayerTable({ table, labels }: PlayerProps) {
  const [, bonus] = pickScoring(table, ['K/A10+']);
  return (
    <>
      <Label text="选手单局个人数据评分" />
      <Table rows={[...pickScoring(table, labels), [texts.bonus], bonus]} />
    </>
  );
}

const Notes = ({ average }: { average: string }) => (
  <>
    <Note text="注：" />
    <Note text={average} />
    <Note text={texts.appearances} />
    <Note text={texts.positions} />
  </>
);
