import { Fragment } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/kit/pictures/Icon';
import { radius, space } from '@/ui/kit/theme';
import { mallColors } from '../look';
import { redeemSteps } from '../redeemSteps';

export function WechatSteps() {
  return (
    <View style={styles.box}>
      {redeemSteps.map(({ image, caption }, index) => (
        <Fragment key={caption}>
          {index > 0 ? (
            <Icon name="angle-right" size={18} color={mallColors.action} style={styles.arrow} />
          ) : null}
          <View style={styles.step}>
            <Image source={image} resizeMode="contain" style={styles.image} />
            <Text style={styles.caption}>{caption}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    minHeight: 82,
    paddingTop: 10,
    paddingBottom: space.xs,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: mallColors.action,
  },
  arrow: { marginTop: 6 },
  step: { flex: 1, alignItems: 'center', gap: space.xs },
  image: { width: 30, height: 30 },
  caption: { fontSize: 10, lineHeight: 14, textAlign: 'center', color: mallColors.action },
});
