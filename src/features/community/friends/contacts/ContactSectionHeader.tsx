import { Image, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import type { ContactSection } from './contactRows';

export const HEADING_HEIGHT = 36;

export const ContactSectionHeader = ({ section }: { section: ContactSection }) => (
  <View role="heading" style={styles.band}>
    {section === 'Zembrix' ? (
      <Text style={styles.title}>已加入Zembrix</Text>
    ) : (
      <>
        <Text style={styles.title}>
          {'邀请加入Zembrix   每成功邀请1人得'}
          <Text style={styles.reward}>5点券</Text>
        </Text>
        <Image source={icons.ticket} resizeMode="contain" style={styles.ticket} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  band: {
    height: HEADING_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.l,
    backgroundColor: colors.light.ground,
  },
  title: { ...text.small, color: colors.light.quiet },
  reward: { ...fonts.semibold, color: colors.light.text },
  ticket: { width: 14, height: 14, tintColor: colors.ticket },
});
