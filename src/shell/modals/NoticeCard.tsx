import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { height } from '@/foundation/constants';
import { DialogContainer } from '@/ui/kit/feedback/DialogContainer';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { colors, fonts, radius, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Props = {
  text?: string;
  /** The text of the speech bubble at the corner. */
  badge: string;
  /** Without it, a tap outside the card does nothing. */
  onClose?: () => void;
  /** The buttons. */
  children: ReactNode;
};

/** The card for an operator's announcement in the overlay. */
export function NoticeCard({ text, badge, onClose, children }: Props) {
  return (
    <DialogContainer onClose={onClose} containerStyle={styles.layer}>
      <View style={styles.card}>
        <ScrollView style={styles.scroll}>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
        <View style={styles.buttons}>{children}</View>
      </View>
      <ImageBackground
        source={require('@/assets/yellow-chat.png')}
        resizeMode="contain"
        style={styles.bubble}
      >
        <Text numberOfLines={1} style={styles.badge}>
          {badge}
        </Text>
      </ImageBackground>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 101 },
  card: {
    width: ws(630),
    marginTop: 32,
    paddingTop: space.xxl,
    paddingBottom: space.l,
    alignItems: 'center',
    borderRadius: radius.l,
    backgroundColor: colors.light.card,
  },
  scroll: { flexGrow: 0, width: ws(560), maxHeight: height * 0.5 },
  text: {
    ...fonts.regular,
    fontSize: 14,
    lineHeight: 30,
    letterSpacing: 3,
    color: colors.light.text,
  },
  buttons: {
    flexDirection: 'row',
    gap: space.m,
    width: ws(560),
    marginTop: space.xl,
  },
  bubble: {
    position: 'absolute',
    top: 0,
    right: -6,
    width: 56,
    height: 62,
    alignItems: 'center',
    paddingTop: 18,
  },
  badge: {
    ...fonts.semibold,
    maxWidth: 46,
    fontSize: 13,
    lineHeight: 18,
    color: colors.light.text,
  },
});
