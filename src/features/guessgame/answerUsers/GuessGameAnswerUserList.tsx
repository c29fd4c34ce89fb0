import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSimplifiedName } from '@/foundation/helpers';
import { WhiteNavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { renderLogo } from '../matchUp/side';
import { textOf } from '../rules';
import { AnswerUsers } from './AnswerUsers';

/** Lists a guess game's participants, with one tab for each answer. */
export function GuessGameAnswerUserList(props: ScreenProps<'Lobby.GuessGameAnswerUserList'>) {
  const { predictionId, answers, navigator, jump } = props;
  const [index, setIndex] = useState(0);
  const tabs = answers.map(answer => ({
    label: getSimplifiedName(textOf(answer), 10),
    icon: answer.photoUrl ? renderLogo(answer.photoUrl, 24) : undefined,
  }));
  const pages = answers.map(({ id = 0 }) => ({
    key: String(id),
    render: () => <AnswerUsers predictionId={predictionId} answerId={id} jump={jump} />,
  }));

  return (
    <View style={styles.page}>
      <WhiteNavBar navigator={navigator} title={props.title || '本轮竞猜'} />
      {answers.length > 0 ? (
        <>
          <TabBar isScrollable ground="light" tabs={tabs} index={index} onPress={setIndex} />
          <TabPages pages={pages} index={index} onIndexChange={setIndex} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
