/*
 * Offers the forum sections as a grid of tiles over the current screen and opens the one pressed.
 * The tiles are fixed here, while the data behind them comes from the store: a sport looks up its
 * section by key, and the last tile passes on the sport tag ids to exclude. A press outside the
 * tiles closes the dialog.
 */
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { NAVBAR_HEIGHT } from '@/foundation/constants';
import { InScreenDialog } from '@/shell/modals/InScreenDialog';
import { DialogType, fullDialogId } from '@/shell/modals/modalTypes';
import { useCloseDialog } from '@/shell/modals/useCloseDialog';
import type { Jump } from '@/shell/navigation/routes';
import {
  basketballSection,
  esportsSection,
  othersSection,
  soccerSection,
} from '@/ui/icons/sections';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, text } from '@/ui/kit/theme';
import { hs, ws } from '@/ui/kit/units';
import { selectForumSections, selectSportTagIds } from './selectors';

/**
 * Each key must match a key of the sections in the store, because `open` looks them up by it.
 */
const sports = [
  { key: 'basketball', title: '篮球', icon: basketballSection },
  { key: 'soccer', title: '足球', icon: soccerSection },
  { key: 'eSports', title: '电竞', icon: esportsSection },
];
/**
 * Kept apart from `sports` because it has no section to look up; `open` recognises it by its key.
 */
const others = { key: 'others', title: '闲谈', icon: othersSection };

type Props = { subType?: string; jump: Jump; style?: StyleProp<ViewStyle> };

/** The picker of the forum's four sections. The host's nav bar stays visible above it. */
export function ModalForumEntry({ subType, jump, style }: Props) {
  const sections = useSelector(selectForumSections);
  const excludingIds = useSelector(selectSportTagIds);
  const close = useCloseDialog();

  // Closes before jumping, so the dialog isn't left open when the user comes back. If the sections
  // aren't in the store yet, a sport still opens, with its title and an undefined `section`.
  const open = (key: string, title: string) => {
    close();
    if (key === others.key) jump('Community.Section', { title, excludingIds });
    else jump('Community.Section', { title, section: sections?.[key] });
  };

  // The grid comes last to lie above the backdrop, and its `box-none` lets presses between the
  // tiles reach the backdrop and close the dialog.
  return (
    <InScreenDialog id={fullDialogId(DialogType.ForumEntry, subType)}>
      <View style={[styles.veil, style]} />
      <Backdrop onPress={close} />
      <View style={styles.grid} pointerEvents="box-none">
        {[...sports, others].map(({ key, title, icon }) => (
          <Touchable key={key} style={styles.entry} onPress={() => open(key, title)}>
            <Image source={icons.Community.forumBg} style={styles.tile} />
            <View style={styles.icon}>{icon()}</View>
            <Text style={styles.label}>{title}</Text>
          </Touchable>
        ))}
      </View>
    </InScreenDialog>
  );
}

// Lets code that holds the component read its dialog type; the id above is built from the same
// constant.
ModalForumEntry.Type = DialogType.ForumEntry;

/**
 * Shared by the entry and its background picture, so the picture covers the entry exactly.
 */
const SIDE = ws(196);

/**
 * In `veil` the `top` must follow the spread, which would otherwise set it back to 0 and cover the
 * nav bar.
 */
const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    top: NAVBAR_HEIGHT,
    opacity: 0.96,
    backgroundColor: colors.light.line,
  },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginTop: hs(380),
  },
  entry: {
    width: SIDE,
    height: SIDE,
    marginHorizontal: ws(46),
    marginVertical: hs(38),
    alignItems: 'center',
    justifyContent: 'center',
  },
  tile: { position: 'absolute', width: SIDE, height: SIDE },
  icon: { height: 32, justifyContent: 'center' },
  label: { ...text.small, marginTop: space.s, letterSpacing: 1, color: colors.light.text },
});
