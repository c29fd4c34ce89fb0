import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { TagSelection } from '@/foundation/records';
import { ask } from '@/platform/ask';
import { createPost } from '@/service/endpoints/community';
import { RenderNavRightBtn } from '@/shell/navigation/NavRightButton';
import { WhiteNavBar } from '@/shell/navigation/navBars';
import { handleAndroidBack, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { useSingleRun } from '@/ui/kit/hooks/useSingleRun';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { icons } from '@/ui/kit/registries/icons';
import { colors } from '@/ui/kit/theme';
import { listsOf } from '../list/listsOf';
import { findEqualPosts } from '../lookups';
import { selectSportTagIds } from '../selectors';
import { useSubmitOnce } from '../useSubmitOnce';
import { checkPost, tagIdsOf } from './checkPost';
import { EditorToolbar } from './EditorToolbar';
import type { BodySummary } from './editorPage';
import { RichTextEditor, type RichTextEditorHandle } from './RichTextEditor';
import { TagRow } from './TagRow';
import { useInsertImage } from './useInsertImage';
import { WordCount } from './WordCount';

/** The editor screen for a forum post: a title, a body with pictures, and tags. */
export function CreatePost(props: ScreenProps<'Community.CreatePost'>) {
  const { jump, navigator, successCallback } = props;
  const toast = useToast();
  const editor = useRef<RichTextEditorHandle>(null);
  const [selectedTags, setSelectedTags] = useState<TagSelection>(
    Array.isArray(props.selectedTags) ? props.selectedTags : [],
  );
  const [body, setBody] = useState<BodySummary>({ length: 0, pictureCount: 0 });
  const [contentFocused, setContentFocused] = useState(false);
  const [isPublished, setIsPublished] = useState(false);
  const insertImage = useInsertImage(editor, body.pictureCount);
  useUserChange(() => navigator.pop());

  const tagIds = tagIdsOf(selectedTags);
  const sportTagIds = useSelector(selectSportTagIds);
  const { send, isBusy } = useSubmitOnce(createPost, {
    findEqual: findEqualPosts,
    doneText: '发布成功',
    changes: listsOf(tagIds, sportTagIds),
    onWritten: () => successCallback?.(true),
    onDone: () => {
      setIsPublished(true);
      navigator.pop();
    },
  });
  const hideKeyboard = useStableCallback(() => {
    editor.current?.blur();
    Keyboard.dismiss();
  });

  const publish = useSingleRun(async () => {
    const [title = '', zssRichText = ''] = await Promise.all([
      editor.current?.getTitleText(),
      editor.current?.getContentHtml(),
    ]);
    if (navigator.isGone()) return;
    const problem = checkPost(title, zssRichText, body.length);
    if (problem) return toast(problem);
    hideKeyboard();
    send({ title, zssRichText, tagIds });
  });
  const leave = useSingleRun(async () => {
    const hasBody = body.length > 0 || body.pictureCount > 0;
    const isEmpty = !hasBody && (await editor.current?.getTitleText()) === '';
    if (isEmpty || (!navigator.isGone() && (await confirmDiscard()))) navigator.pop();
  });
  useNavigatorEvent(navigator, event => handleAndroidBack(event, leave));
  const pickTags = useStableCallback(() => {
    jump('Community.SelectTag', { selectedTags, callback: setSelectedTags });
    hideKeyboard();
  });

  const isLocked = isBusy || isPublished;
  const renderPublish = () => (
    <RenderNavRightBtn
      icon={icons.rocket}
      iconStyle={styles.rocket}
      text="发布"
      textStyle={styles.publish}
      disabled={isLocked}
      style={isLocked && styles.locked}
      onPress={publish}
    />
  );
  return (
    <KeyboardAvoidingWrapper behavior="padding">
      <WhiteNavBar
        navigator={navigator}
        title="发帖"
        onBackHandler={leave}
        renderRightButton={renderPublish}
      />
      <TagRow tags={selectedTags} onChange={setSelectedTags} />
      <View style={styles.editor}>
        <RichTextEditor
          ref={editor}
          onContentChange={setBody}
          onContentFocusChange={setContentFocused}
        />
        <WordCount contentLength={body.length} />
      </View>
      <EditorToolbar
        canInsertImage={contentFocused}
        onHideKeyboard={hideKeyboard}
        onAddTags={pickTags}
        onInsertImage={insertImage}
      />
    </KeyboardAvoidingWrapper>
  );
}

async function confirmDiscard(): Promise<boolean> {
  const choice = await ask('您的大作还未提交，真的要退出吗？', undefined, [
    { text: '放弃投稿', style: 'destructive' },
    { text: '接着写' },
  ]);
  return choice === 0;
}

const styles = StyleSheet.create({
  editor: { flex: 1 },
  rocket: { tintColor: colors.action },
  publish: { fontSize: 14, color: colors.action },
  locked: { opacity: 0.6 },
});
