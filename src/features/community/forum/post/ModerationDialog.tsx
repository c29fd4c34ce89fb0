import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  adminPostHide,
  adminPostPinToTop,
  adminPostTagsUpdate,
  getForumPosts,
} from '@/service/endpoints/community';
import { ModalConfirm } from '@/shell/modals/ModalConfirm';
import { useCloseDialog } from '@/shell/modals/useCloseDialog';
import { changeOf } from '@/shell/screen/changes';
import { useSubmit } from '@/shell/screen/useSubmit';
import { Button, type ButtonProps } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { useSingleRun } from '@/ui/kit/hooks/useSingleRun';
import { useToast } from '@/ui/kit/hooks/useToast';
import { colors, space } from '@/ui/kit/theme';
import { selectForumSections } from '../selectors';
import { confirmModeration, MODERATED_TEXT } from './confirm';

export const MODERATION_DIALOG = 'admin-menu-post-control';

/** Lets an administrator move a post between sections, pin it or hide it. */
export function ModerationDialog({ uniqueId }: { uniqueId: string }) {
  const toast = useToast();
  const sections = useSelector(selectForumSections);
  const close = useCloseDialog();
  const handlers = {
    doneText: MODERATED_TEXT,
    // The post can leave any list, or join it.
    changes: [changeOf(getForumPosts)],
    onDone: close,
    onFailed: close,
  };
  const tags = useSubmit(adminPostTagsUpdate, handlers);
  const pin = useSubmit(adminPostPinToTop, handlers);
  const hide = useSubmit(adminPostHide, handlers);
  const confirmThen = useSingleRun(async (act: () => void) => (await confirmModeration()) && act());

  const changeTag = (change: 'addTagIds' | 'removeTagIds', sectionName: string) => () =>
    confirmThen(() => {
      const id = sections?.[sectionName]?.tag?.id;
      if (id) return tags.send({ uniqueId, [change]: [id] });
      toast(`Cannot find tag id for ${sectionName}`);
      close();
    });
  const add = (sectionName: string) => changeTag('addTagIds', sectionName);
  const remove = (sectionName: string) => changeTag('removeTagIds', sectionName);
  const setPinned = (pinToTop: boolean) => () =>
    confirmThen(() => pin.send({ uniqueId, pinToTop }));

  const rows: (ButtonProps & { label: string })[][] = [
    [
      { label: '-足球', onPress: remove('soccer') },
      { label: '+足球', onPress: add('soccer') },
      { label: '置顶', onPress: setPinned(true), style: styles.wide },
    ],
    [
      { label: '-BBall', onPress: remove('basketball') },
      { label: '+BBall', onPress: add('basketball') },
      { label: '取消置顶', onPress: setPinned(false), style: styles.wide },
    ],
    [
      { label: '-电竞', onPress: remove('eSports') },
      { label: '+电竞', onPress: add('eSports') },
      { label: '取消精选', onPress: remove('editorsChoice'), textStyle: styles.small },
      { label: '设为精选', onPress: add('editorsChoice'), textStyle: styles.small },
    ],
    [
      {
        label: '删除帖子',
        onPress: () => confirmThen(() => hide.send({ uniqueId })),
        style: styles.red,
      },
    ],
  ];
  const renderButtons = () => (
    <SubmitFooter isInCard style={styles.footer}>
      {rows.map(row => (
        <View key={row[0].label} style={styles.row}>
          {row.map(({ label, style, ...button }) => (
            <Button key={label} {...button} style={[styles.button, style]}>
              {label}
            </Button>
          ))}
        </View>
      ))}
    </SubmitFooter>
  );
  return (
    <ModalConfirm
      confirmType={MODERATION_DIALOG}
      title="admin"
      contentStyle={styles.card}
      childrenContainerStyle={styles.noBody}
      renderSubmit={renderButtons}
    />
  );
}

const styles = StyleSheet.create({
  card: { height: 'auto' },
  noBody: { display: 'none' },
  footer: { flexDirection: 'column', gap: space.s, height: 'auto', elevation: 0 },
  row: { flexDirection: 'row' },
  button: { marginHorizontal: space.xs, paddingHorizontal: 0 },
  // Two buttons wide, including the gap between them.
  wide: { flex: 2, flexBasis: space.s },
  small: { fontSize: 12 },
  red: { backgroundColor: colors.bad },
});
