import { type StyleProp, Text, type TextStyle } from 'react-native';
import { labels } from './labels';

type Props = {
  joinedTimes: number;
  totalAvailableTimes: number;
  /** As long as the user has not joined. */
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
};

/** How often the user has entered, of how often they may. */
export function JoinedLabel({ joinedTimes, totalAvailableTimes, textColor, textStyle }: Props) {
  const hasJoined = joinedTimes > 0;
  const quiet = textColor && !hasJoined ? { color: textColor } : null;
  return (
    <Text numberOfLines={1} style={[labels.text, !hasJoined && labels.quiet, textStyle, quiet]}>
      {hasJoined ? '已参赛' : '未参赛'} {joinedTimes}/{totalAvailableTimes}
    </Text>
  );
}
