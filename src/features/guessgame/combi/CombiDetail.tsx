import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserId } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { MemberListTypes } from '@/ui/kit/contest/lists/memberBadge';
import { PrizeList } from '@/ui/kit/contest/lists/PrizeList';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { GuessGameNavBar } from '../detail/GuessGameNavBar';
import { CombiRule } from './CombiRule';
import { GuessGameMemberList } from './GuessGameMemberList';
import { RulesPage } from './RulesPage';

/** Rules, prizes and participants of a combination. */
export function CombiDetail({ prediction, navigator, jump }: ScreenProps<'Lobby.CombiDetail'>) {
  const [index, setIndex] = useState(0);
  const userId = useSelector(selectUserId);
  const members = useMemo(() => prediction.users?.map(user => ({ user })) ?? [], [prediction]);

  const pages = [
    { key: '竞猜规则', render: () => <RulesPage /> },
    {
      key: '奖励设置',
      render: () => (
        <PrizeList
          prizePayouts={prediction.predictionPayouts}
          rewardTypeId={prediction.rewardType?.id}
          rowMarginBottom={5}
        />
      ),
    },
    {
      key: '参赛者',
      render: () => (
        <GuessGameMemberList
          type={MemberListTypes.Member}
          list={members}
          userId={userId}
          jump={jump}
        />
      ),
    },
  ];
  return (
    <View style={styles.page}>
      <GuessGameNavBar navigator={navigator} />
      <CombiRule prediction={prediction} />
      <TabBar ground="light" tabs={pages.map(({ key }) => key)} index={index} onPress={setIndex} />
      <TabPages pages={pages} index={index} onIndexChange={setIndex} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
