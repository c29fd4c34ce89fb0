import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { sourceType } from '@/foundation/codes/community';
import { IsAndroid } from '@/foundation/constants';
import { buildSettings } from '@/platform/buildSettings';
import { composeSms } from '@/platform/sms';
import { getExternalFriends } from '@/service/endpoints/community';
import { selectUserInfo } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { colors } from '@/ui/kit/theme';
import { PlainList } from '../PlainList';
import { USER_ROW_HEIGHT } from '../UserRow';
import { ContactSectionHeader, HEADING_HEIGHT } from './ContactSectionHeader';
import { type ContactRow, createDataSource, getContactListFromContacts } from './contactRows';
import { InviteContactRow } from './InviteContactRow';
import { MatchedContactRow } from './MatchedContactRow';
import { useContacts } from './useContacts';

function invitationText(inviteCode = '') {
  const link = `${buildSettings.INVITATION_PAGE ?? ''}?inviteCode=${inviteCode}`;
  // Android's message apps decode an `sms:` address twice, and `composeSms` encodes it once.
  const safeLink = IsAndroid ? encodeURIComponent(link) : link;
  return `我正在Zembrix玩最正宗的范特西，快来加入Zembrix和我一起玩吧！${safeLink}`;
}

/** Rows have fixed heights, so `getItemLayout` spares the list from measuring thousands. */
function layOut(rows: readonly ContactRow[]) {
  const headings = rows.flatMap(({ kind }, index) => (kind === 'heading' ? index : []));
  const getItemLayout = (_rows: unknown, index: number) => {
    const headingsAbove = headings.filter(heading => heading < index).length;
    const offset = headingsAbove * HEADING_HEIGHT + (index - headingsAbove) * USER_ROW_HEIGHT;
    return { index, offset, length: headings.includes(index) ? HEADING_HEIGHT : USER_ROW_HEIGHT };
  };
  return { rows, stickyHeaderIndices: headings, getItemLayout };
}

const keyOf = (row: ContactRow) => row.key;

/** The phone's contacts: those who use the app can be added, the others invited by SMS. */
export function MyContacts({ navigator, jump }: ScreenProps<'Community.MyContacts'>) {
  const contacts = useContacts(navigator);
  const list = useMemo(() => contacts && getContactListFromContacts(contacts), [contacts]);
  const { data, status, reload } = useRequest(
    getExternalFriends,
    list && { list, sourceType: sourceType.Contacts },
  );
  const sections = useMemo(() => layOut(createDataSource(contacts, data)), [contacts, data]);

  const { inviteCode } = useSelector(selectUserInfo);
  const toast = useToast();
  const invite = useStableCallback(async (number: string) => {
    if (!(await composeSms(number, invitationText(inviteCode)))) toast('无法打开短信应用');
  });

  const renderRow = useCallback(
    ({ item }: { item: ContactRow }) => {
      if (item.kind === 'heading') return <ContactSectionHeader section={item.section} />;
      if (item.kind === 'matched') {
        return <MatchedContactRow name={item.name} relation={item.relation} jump={jump} />;
      }
      return <InviteContactRow name={item.name} number={item.number} onInvite={invite} />;
    },
    [jump, invite],
  );
  return (
    <View style={styles.page}>
      {!data && status === 'failure' ? (
        <RetryView ground="light" onRetry={reload} />
      ) : (
        <PlainList {...sections} keyExtractor={keyOf} renderItem={renderRow} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.light.card } });
