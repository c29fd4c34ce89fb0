/*
 * Lays out share targets in a grid and runs the handler of the one that is pressed. `ModalSharing`
 * picks the close function and the frame, inline or an in-screen dialog, and both frames hold the
 * same `Panel`. `Panel` turns the host's handlers into buttons, and adds link copying and the
 * system share sheet when the host supplies a page. Social, chat and copy targets close the sheet
 * as soon as their handler returns, whereas the system sheet is awaited first.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { buildSettings } from '@/platform/buildSettings';
import { shareText } from '@/platform/shareSheet';
import { reportProblem } from '@/service/problems';
import { selectUiShownFlags } from '@/service/selectors';
import { setUiShownFlag } from '@/service/state/commonUI';
import { useCloseDialog } from '@/shell/modals/useCloseDialog';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useCopy } from '@/ui/kit/hooks/useCopy';
import { useBottomInset } from '@/ui/kit/insets/bottomEdge';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { InScreenDialog } from '../modals/InScreenDialog';
import { DialogType, fullDialogId } from '../modals/modalTypes';
import { ShareButton } from './ShareButton';
import type { SocialHandlers } from './shareTargets';

type SharedPage = { title?: string; description?: string; webpageUrl?: string };

/** A target without a handler isn't shown. */
type Props = SocialHandlers & {
  theme?: 'light' | 'dark';
  modalTitle?: string;
  /** The host's part of the dialog's id. */
  subType?: string;
  /** Renders the panel inline instead of in a dialog; the host then controls its visibility. */
  showAsView?: boolean;
  /**
   * Covers the social, chat and copy targets. The system share sheet ignores it and closes this
   * one after a completed share.
   */
  keepOpenAfterShare?: boolean;
  /** Replaces the default `toggleModal('')`. */
  onClose?: () => void;
  /** Returns the page for "copy link" and the system share sheet. */
  getShareItemData?: () => SharedPage | undefined;
  /**
   * A press also marks the target as seen, which removes its new tag.
   */
  shareToChatRoom?: () => void;
};

const palettes = {
  light: {
    text: colors.grounds.header,
    panel: colors.light.card,
    dots: '#98A7AB',
    more: '#EFF4F6',
    line: '#ebebeb',
  },
  dark: {
    text: colors.dark.text,
    panel: colors.grounds.inset,
    dots: '#98A7AB',
    more: '#353748',
    line: colors.grounds.panel,
  },
};

/**
 * Once this key is among the shown flags, the chat room loses its new tag.
 */
const CHAT_FLAG = 'share-chat-new';

/**
 * The link has a line of its own at the end. The fields are interpolated as they are, so a missing
 * one would appear as the word "undefined"; `openSystemSheet` therefore checks all three first.
 */
const buildMessage = ({ title, description, webpageUrl }: SharedPage) =>
  `${title}\n\n${description}\n\n更多精彩尽在@${buildSettings.WEIXIN_OFFICIAL_ACCOUNT_APP_NAME}\n${webpageUrl}`;

/** The app's share sheet. It shows the targets for which its host passes a handler. */
export function ModalSharing(props: Props) {
  const { subType, showAsView } = props;
  const closeDialog = useCloseDialog();
  // `useCloseDialog` is a hook and so runs on every render, even when the host's `onClose` takes
  // its place.
  const close = props.onClose ?? closeDialog;
  if (showAsView) return <Panel {...props} close={close} />;
  return (
    <InScreenDialog
      id={fullDialogId(DialogType.Sharing, subType)}
      animationType="slide"
      onRequestClose={close}
    >
      <Touchable aria-label="关闭" style={styles.above} onPress={close} />
      <Panel {...props} close={close} />
    </InScreenDialog>
  );
}

ModalSharing.Type = DialogType.Sharing;

function Panel({ close, ...props }: Props & { close: () => void }) {
  const { theme = 'light', modalTitle = '邀请你的好友' } = props;
  const palette = palettes[theme];
  const dispatch = useDispatch();
  const copy = useCopy();
  const isChatNew = !useSelector(selectUiShownFlags).includes(CHAT_FLAG);
  // Read again on each render. Without a page, both "copy link" and "more" are left out.
  const page = props.getShareItemData?.();
  const paddingBottom = useBottomInset();

  // Doesn't wait for the outcome: a handler that starts async work returns at once, and the sheet
  // closes while that work goes on. If the handler throws, `close` isn't reached.
  const shareThenClose = (share: () => void) => () => {
    share();
    if (!props.keepOpenAfterShare) close();
  };
  // The flag is dispatched only while it is missing, so later shares don't set it again.
  const shareToChatRoom = () => {
    props.shareToChatRoom?.();
    if (isChatNew) dispatch(setUiShownFlag(CHAT_FLAG));
  };
  const copyLink = () => copy(page?.webpageUrl);
  const openSystemSheet = async () => {
    // An incomplete page makes the press do nothing. Empty strings count as missing too.
    if (!page?.title || !page.description || !page.webpageUrl) return;
    const { title, webpageUrl: url } = page;
    try {
      // False, for a system sheet that was dismissed, leaves this one open for another choice. A
      // rejection is reported and leaves it open as well.
      if (await shareText({ message: buildMessage(page), title, url })) close();
    } catch (error) {
      reportProblem(error);
    }
  };

  const { shareToWechat, shareToMoments, shareToQQ, shareToQZone, shareToWeibo } = props;
  // The array's order is the order on screen, and an entry without `share` is skipped. With
  // handlers for 微博 and 微信 only, the grid shows 微信 and then 微博, in whichever order the host passed
  // them. `as const` keeps the glyph names as literals, which `ShareButton` requires.
  const targets = [
    { label: '微信', glyph: 'wechat', color: '#57ae16', share: shareToWechat },
    { label: '朋友圈', picture: icons.moments, color: '#7bd339', share: shareToMoments },
    { label: 'QQ', glyph: 'qq', color: colors.brands.qq, share: shareToQQ },
    { label: 'QQ空间', picture: icons.qqzone, color: '#F8B92C', share: shareToQZone },
    { label: '微博', glyph: 'weibo', color: colors.brands.weibo, share: shareToWeibo },
    {
      label: '热聊区',
      picture: icons.shareChatRoom,
      color: colors.hues.azure,
      isNew: isChatNew,
      share: props.shareToChatRoom && shareToChatRoom,
    },
    {
      label: '复制链接',
      picture: icons['link-heavy'],
      color: '#F8DA2C',
      share: page && copyLink,
    },
  ] as const;

  return (
    <View
      style={[
        styles.panel,
        { backgroundColor: palette.panel, borderTopColor: palette.line, paddingBottom },
        theme === 'dark' ? styles.edge : styles.shadow,
      ]}
    >
      <Text role="heading" style={[styles.title, { color: palette.text }]}>
        {modalTitle}
      </Text>
      <View style={styles.grid}>
        {targets.map(({ share, ...target }) =>
          share ? (
            <ShareButton
              key={target.label}
              {...target}
              textColor={palette.text}
              onPress={shareThenClose(share)}
            />
          ) : null,
        )}
        {page ? (
          <ShareButton
            label="更多"
            picture={icons.navbar.threeDots}
            pictureColor={palette.dots}
            color={palette.more}
            textColor={palette.text}
            onPress={openSystemSheet}
          />
        ) : null}
      </View>
      <Touchable style={[styles.cancel, { borderTopColor: palette.line }]} onPress={close}>
        <Text style={[styles.cancelText, { color: palette.text }]}>取消</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { flex: 1 },
  panel: { width: '100%' },
  // The page behind isn't dimmed, and may be as white as the sheet.
  shadow: { boxShadow: '0 0 24px rgba(0, 0, 0, 0.25)' },
  edge: { borderTopWidth: StyleSheet.hairlineWidth },
  title: { ...text.body, marginTop: space.l, marginBottom: space.s, textAlign: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: space.s },
  cancel: {
    height: 50,
    marginTop: space.m,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  cancelText: { ...fonts.regular, fontSize: 16 },
});
