import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, StyleSheet, Text, type TextInput, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IsAndroid } from '@/foundation/constants';
import type { UserSummaryDto } from '@/foundation/records';
import { getSimplifiedNick, typedText } from '@/foundation/textWidth';
import { getPostDetail, replyComment } from '@/service/endpoints/community';
import { selectIsSignedIn } from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { toggleErrorInfo } from '@/service/state/commonUI';
import { changeOf } from '@/shell/screen/changes';
import { clickableCommentIcon } from '@/ui/icons/bubbles';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { useBottomInset } from '@/ui/kit/insets/bottomEdge';
import { colors, fonts, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { CommunityConstants } from '../../constants';
import { findEqualReplies } from '../lookups';
import { useSubmitOnce } from '../useSubmitOnce';
import { ReplyInput } from './ReplyInput';

export type ReplyFooterHandle = {
  replyTo(commentUniqueId?: string, writer?: UserSummaryDto): void;
};

type Props = {
  ref: Ref<ReplyFooterHandle>;
  postId: string;
  commentNum: number;
  onCountPress: () => void;
  onReplied: () => void;
};

type Target = { uniqueId?: string; writer?: UserSummaryDto };

/** The reply bar. It owns the draft, so that typing doesn't re-render the list above. */
export function ReplyFooter({ ref, postId, commentNum, onCountPress, onReplied }: Props) {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(selectIsSignedIn);
  const paddingBottom = useBottomInset();
  const input = useRef<TextInput>(null);
  const [draft, setDraft] = useState('');
  const [target, setTarget] = useState<Target>();
  const [hasFocus, setHasFocus] = useState(false);
  // Each comment gets a new field: iOS reports unfinished pinyin once more when a field is blurred.
  const [round, setRound] = useState(0);

  useImperativeHandle(ref, () => ({
    replyTo(uniqueId, writer) {
      if (uniqueId !== target?.uniqueId) setDraft('');
      setTarget({ uniqueId, writer });
      // Android's back key closes the keyboard, but the field stays focused and would ignore this.
      if (!Keyboard.isVisible()) input.current?.blur();
      input.current?.focus();
    },
  }));

  const close = () => {
    input.current?.blur();
    setHasFocus(false);
    setRound(last => last + 1);
    setDraft('');
    setTarget(undefined);
  };
  useUserChange(close);
  const { send, isBusy } = useSubmitOnce(replyComment, {
    findEqual: findEqualReplies,
    doneText: '回复成功',
    changes: [changeOf(getPostDetail, { uniqueId: postId })],
    onDone: () => {
      close();
      onReplied();
    },
  });
  const submit = () => {
    dispatch(toggleErrorInfo({ visible: false }));
    const words = typedText(draft).trim();
    if (!words) return close();
    send({
      uniqueId: postId,
      content: [{ text: words }],
      parentCommentUniqueId: target?.uniqueId,
      parentCommentUserId: target?.writer?.id,
    });
  };

  // Focus alone isn't enough: a browser blurs the input before the button's press fires.
  const isWriting = hasFocus || draft !== '' || target !== undefined;
  return (
    <View style={[styles.footer, { paddingBottom }]}>
      <View style={styles.row}>
        <ReplyInput
          key={round}
          ref={input}
          editable={isSignedIn}
          textModeInput={draft}
          textModePlaceholder={
            target ? ` 回复 ${getSimplifiedNick(target.writer?.nick)}` : ' 说点什么...'
          }
          textInputLengthMax={CommunityConstants.REPLY_LIMIT}
          textInputStyle={[styles.field, hasFocus && styles.focused]}
          onFocusChanged={setHasFocus}
          onTextInputChanged={setDraft}
        />
        {isWriting ? (
          <Touchable disabled={isBusy} style={styles.button} onPress={submit}>
            <Text style={[styles.send, isBusy && styles.sending]}>发送</Text>
          </Touchable>
        ) : (
          <Touchable
            aria-label={`${commentNum}条评论`}
            style={styles.button}
            onPress={onCountPress}
          >
            {clickableCommentIcon(18, 18)}
            <Text style={styles.count}>{commentNum}</Text>
          </Touchable>
        )}
      </View>
      {isSignedIn ? null : (
        <Touchable
          aria-label="登录后评论"
          style={StyleSheet.absoluteFill}
          onPress={() => dispatch(startLoginSaga())}
        />
      )}
    </View>
  );
}

const { card, ground, line } = colors.light;

const styles = StyleSheet.create({
  footer: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: line, backgroundColor: card },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: space.m, paddingVertical: 5 },
  field: {
    ...text.body,
    maxHeight: 60,
    paddingHorizontal: space.m,
    paddingTop: space.s,
    paddingBottom: space.s,
    borderRadius: 19,
    borderWidth: 1,
    borderColor: line,
    color: colors.light.text,
    backgroundColor: ground,
  },
  focused: { backgroundColor: card, ...(IsAndroid && { height: 50 }) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    minWidth: 68,
    height: TOUCH_TARGET,
    paddingHorizontal: space.s,
  },
  send: { ...fonts.medium, fontSize: 15, color: colors.action },
  sending: { color: colors.disabled },
  count: { ...text.number, color: colors.light.text },
});
