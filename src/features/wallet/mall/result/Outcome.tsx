import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { MallErrorIcon, MallInProgressIcon, MallSuccessIcon } from '@/ui/icons/mall';
import { space } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';
import { mallColors } from '../look';

const logos = {
  success: { icon: MallSuccessIcon, title: '兑换成功!', color: mallColors.action },
  inProgress: { icon: MallInProgressIcon, title: '处理中', color: mallColors.action },
  unknown: { icon: MallInProgressIcon, title: '结果未知', color: mallColors.body },
  error: { icon: MallErrorIcon, title: '兑换失败', color: mallColors.failed },
};

type Props = { logo: keyof typeof logos; children: ReactNode };

/** The result's icon and title, with the details as children. */
export function Outcome({ logo, children }: Props) {
  const { icon, title, color } = logos[logo];
  return (
    <View style={styles.outcome}>
      <View style={styles.logo}>
        {icon}
        <Text role="heading" style={[styles.title, { color }]}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  outcome: { padding: space.xl, paddingTop: hs(89), gap: space.m },
  logo: { alignItems: 'center', gap: space.l, marginBottom: hs(90) - space.m },
  title: { fontSize: 18, fontWeight: 'bold', letterSpacing: 3 },
});
