import { StyleSheet } from 'react-native';
import { board } from '@/ui/icons/contests';
import { NoData } from '@/ui/kit/feedback/NoData';
import { space } from '@/ui/kit/theme';
import { palette } from '../palette';

export const NoSchedule = () => (
  <NoData
    renderImage={() => board(palette.tertiary, 40)}
    text="赛程未公布"
    subText="COMING SOON"
    textStyle={styles.text}
    subTextStyle={styles.subText}
  />
);

const styles = StyleSheet.create({
  text: {
    marginTop: space.l,
    paddingVertical: 0,
    fontSize: 16,
    letterSpacing: 2,
    color: palette.tertiary,
  },
  subText: { marginTop: space.xs },
});
