import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getChatRoomName } from '@/foundation/appUtils';
import {
  LeagueNameMap,
  SportsGroupNameMap,
  SportsGroupsMap,
  SportsIdToGroupMap,
} from '@/foundation/codes/sports';
import { AnalyticsInstance } from '@/foundation/startup';
import { selectUiShownFlags } from '@/service/selectors';
import { setUiShownFlag } from '@/service/state/commonUI';
import { HomeIcons } from '@/ui/icons/home';

/** Describes the chat tab. It has a "new" badge until the user first presses it for that league. */
export function useChatTab(sportsId = 0) {
  const dispatch = useDispatch();
  const flag = `contestInfo-chat-new-${sportsId}`;
  const isNew = !useSelector(selectUiShownFlags).includes(flag);
  const group = SportsIdToGroupMap[sportsId] ?? SportsGroupsMap.Basketball;
  const groupName = SportsGroupNameMap[group];

  return {
    label: `${groupName}热聊区`,
    roomName: getChatRoomName(group),
    cornerMark: isNew ? (
      <View role="img" aria-label="新功能">
        {HomeIcons.newTag()}
      </View>
    ) : undefined,
    onPress() {
      AnalyticsInstance.trackEvent('ChatRoom', groupName, {
        label: `fromContestInfo-${LeagueNameMap[sportsId]}`,
        value: 1,
      });
      if (isNew) dispatch(setUiShownFlag(flag));
    },
  };
}
