import { Image, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IsSmallPhone, width } from '@/foundation/constants';
import { selectUiShownFlags } from '@/service/selectors';
import { setUiShownFlag } from '@/service/state/commonUI';
import type { Jump } from '@/shell/navigation/routes';
import { HomeIcons } from '@/ui/icons/home';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { getChatSectonItems } from './getChatSectonItems';
import { SectionMenu } from './SectionMenu';

const NEW_FLAG = 'communitylobby-chat-new';

/** Links to the chat rooms and the honour board, tagged as new until a room has been opened. */
export function ChatStrip({ jump }: { jump: Jump }) {
  const dispatch = useDispatch();
  const isNew = !useSelector(selectUiShownFlags).includes(NEW_FLAG);
  const clearNewTag = () => isNew && dispatch(setUiShownFlag(NEW_FLAG));
  return (
    <View style={styles.strip}>
      <Image source={icons.chat.chatSectionBg} resizeMode="stretch" style={styles.ground} />
      <View style={styles.titleCell}>
        <Text role="heading" aria-label="热聊区" style={styles.title}>
          {'热\n聊\n区'}
        </Text>
        {isNew ? (
          <View role="img" aria-label="新功能" style={styles.newTag}>
            {HomeIcons.newTag()}
          </View>
        ) : null}
      </View>
      <SectionMenu
        items={getChatSectonItems(jump, clearNewTag)}
        style={styles.menu}
        sectionMenuItemStyle={styles.entry}
      />
    </View>
  );
}

const MARGIN = 10;
const HEIGHT = ws(176);
const TITLE_WIDTH = width / 5 - MARGIN;
const ENTRY_WIDTH = (width - 2 * MARGIN - TITLE_WIDTH) / 4;

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    height: HEIGHT,
    margin: MARGIN,
    marginBottom: MARGIN / 2,
    borderRadius: radius.l,
    overflow: 'hidden',
    backgroundColor: colors.light.card,
  },
  // The background spans the title and the three rooms, but not the honour board.
  ground: { position: 'absolute', width: TITLE_WIDTH + 3 * ENTRY_WIDTH, height: HEIGHT },
  titleCell: { width: TITLE_WIDTH, paddingTop: 8, alignItems: 'center', justifyContent: 'center' },
  title: {
    ...fonts.semibold,
    fontSize: IsSmallPhone ? 13 : 15,
    lineHeight: HEIGHT / 4.6,
    color: colors.onAction,
  },
  newTag: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderBottomRightRadius: radius.m,
    backgroundColor: colors.light.card,
  },
  menu: { flexWrap: 'nowrap' },
  entry: { width: ENTRY_WIDTH, height: HEIGHT },
});
