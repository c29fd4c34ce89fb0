import { Fragment, type ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, text } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';

type QuickButton = {
  label: string;
  picture: ImageSourcePropType;
  onPress: () => void;
  /** A badge over the picture's top right corner. */
  mark?: ReactNode;
};

export const QuickButtons = ({ buttons }: { buttons: QuickButton[] }) => (
  <View style={styles.row}>
    {buttons.map(({ label, picture, onPress, mark }, index) => (
      <Fragment key={label}>
        {index > 0 ? (
          <Image source={icons.separator} resizeMode="contain" style={styles.separator} />
        ) : null}
        <Touchable style={styles.button} onPress={onPress}>
          <View>
            <Image source={picture} resizeMode="contain" style={styles.picture} />
            {mark ? <View style={styles.mark}>{mark}</View> : null}
          </View>
          <Text style={styles.label}>{label}</Text>
        </Touchable>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: hs(210),
    backgroundColor: colors.dark.card,
  },
  separator: { width: 2, height: 60 },
  button: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 32, height: 32 },
  mark: { position: 'absolute', top: -8, right: -16 },
  label: { ...text.small, marginTop: space.s, color: colors.dark.text },
});
