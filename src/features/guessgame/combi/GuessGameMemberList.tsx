import { StyleSheet, Text, View } from 'react-native';
import type { UserPredictionDto } from '@/foundation/records';
import { FIRST_COLUMN_WIDTH, MemberListTypes } from '@/ui/kit/contest/lists/memberBadge';
import { NoMembers } from '@/ui/kit/contest/lists/NoMembers';
import { ListViewWithAddons } from '@/ui/kit/list/ListViewWithAddons';
import { colors, space } from '@/ui/kit/theme';
import { SUMMARY_BG_COLOR } from './combiColors';
import {
  GuessGameMemberRow,
  getItemLayout,
  MEDIUM_COLUMN_STYLE,
  type MemberRowProps,
  SMALL_COLUMN_STYLE,
} from './GuessGameMemberRow';

type Props = MemberRowProps & { list: readonly UserPredictionDto[] };

const keyOf = ({ user }: UserPredictionDto, index: number) => `${index}_${user?.id}`;

/** A guess game's participants, as a ranking with column headers or as a plain numbered list. */
export function GuessGameMemberList({ list, ...shared }: Props) {
  if (list.length === 0) {
    return <NoMembers />;
  }
  return (
    <>
      {shared.type === MemberListTypes.Rank ? (
        <View style={styles.header}>
          <Text style={[styles.title, styles.place]}>排名</Text>
          <Text style={[styles.title, styles.user]}>用户</Text>
          <Text style={[styles.title, SMALL_COLUMN_STYLE]}>答对</Text>
          <Text style={[styles.title, SMALL_COLUMN_STYLE]}>参与</Text>
          <Text style={[styles.title, MEDIUM_COLUMN_STYLE]}>奖励</Text>
        </View>
      ) : null}
      <ListViewWithAddons
        dataSource={list}
        keyExtractor={keyOf}
        getItemLayout={getItemLayout}
        initialListSize={20}
        pageSize={10}
        contentContainerStyle={styles.rows}
        renderRow={(row, _section, index) => (
          <GuessGameMemberRow {...shared} row={row} position={index + 1} />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
    backgroundColor: SUMMARY_BG_COLOR,
  },
  title: { fontSize: 12, color: colors.light.quiet },
  place: { width: FIRST_COLUMN_WIDTH, paddingLeft: 10 },
  user: { flex: 1, paddingLeft: 35 },
  rows: { paddingVertical: space.xs },
});
