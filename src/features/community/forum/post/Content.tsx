import { Fragment, memo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { width } from '@/foundation/constants';
import type { ForumContentItem } from '@/foundation/records';
import type { LightBoxPicture } from '@/shell/modals/useLightBox';
import { colors, fonts } from '@/ui/kit/theme';
import { ContentPicture, type ImageAlign, isRenderable } from './ContentPicture';

type Props = {
  body?: readonly ForumContentItem[];
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** When both are set, the content starts with the prefix "回复 <nick>". */
  parentUserId?: number;
  simplifiedParentNick?: string;
  imageAlign?: ImageAlign;
  imageWidthMax?: number;
  onImagePress?: (picture: LightBoxPicture) => void;
};

/** Drops malformed items. Any author can send them, and rendering one would crash the page. */
export const readable = (body: unknown): ForumContentItem[] =>
  Array.isArray(body)
    ? body.filter(item => typeof (item?.text ?? item?.imageRef?.url) === 'string')
    : [];

/** The paragraphs and pictures of a post or a comment. Text is never parsed as markup. */
export const Content = memo(function Content(props: Props) {
  const { body, imageAlign = 'flex-start', imageWidthMax = width - 60 } = props;
  const paragraph = [styles.paragraph, props.textStyle];
  const replyTo =
    props.parentUserId && props.simplifiedParentNick ? (
      <Text>
        回复 <Text style={styles.nick}>{props.simplifiedParentNick}</Text>
      </Text>
    ) : null;

  return (
    <View style={props.style}>
      {readable(body).map(({ text, imageRef }, index) => {
        const prefix = index === 0 ? replyTo : null;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: items have no id and never move
          <Fragment key={index}>
            {text ? (
              <Text style={paragraph}>
                {prefix}
                {prefix ? `：${text}` : text}
              </Text>
            ) : null}
            {isRenderable(imageRef) ? (
              <>
                {prefix && !text ? <Text style={paragraph}>{prefix}</Text> : null}
                <ContentPicture
                  picture={imageRef}
                  align={imageAlign}
                  widthMax={imageWidthMax}
                  onPress={props.onImagePress}
                />
              </>
            ) : null}
          </Fragment>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  paragraph: {
    ...fonts.regular,
    marginBottom: 10,
    fontSize: 16,
    lineHeight: 30,
    color: colors.light.quiet,
  },
  nick: { color: colors.light.text },
});
