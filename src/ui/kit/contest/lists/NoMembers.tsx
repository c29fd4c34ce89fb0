import type { StyleProp, ViewStyle } from 'react-native';
import { NoData, NoDataTheme } from '../../feedback/NoData';

/** The empty view of a contest's or a guess game's participants. */
export const NoMembers = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <NoData
    theme={NoDataTheme.Light}
    imageSource={require('@/assets/no-data-memberlist.png')}
    text="暂无参赛者"
    style={style}
  />
);
