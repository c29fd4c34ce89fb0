import { type StyleProp, Text, type TextStyle } from 'react-native';
import { labels } from './labels';

type Props = {
  joinedTimes: number;
  totalAvailableTimes: number;
  /** The text colour while the user has no entry. */
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
};

/** The user's number of entries and the entry limit. */
export function JoinedLabel({ joinedTimes, totalAvailableTimes, textColor, textStyle }: Props) {
  const hasJoined = joinedTimes > 0;
  const quiet = textColor && !hasJoined ? { color: textColor } : null;
  return (
    <Text numberOfLines={1} style={[labels.text, !hasJoined && labels.quiet, textStyle, quiet]}>
      {hasJoined ? '已参赛' : '未参赛'} {joinedTimes}/{totalAvailableTimes}
    </Text>
  );
}
