import { StyleSheet } from 'react-native';
import { icons } from '../registries/icons';
import { colors } from '../theme';
import { NoData, NoDataTheme } from './NoData';

/** Fills a screen that has no content with the logo and a line that says why. */
export const BlankPage = ({ text }: { text: string }) => (
  <NoData
    theme={NoDataTheme.Light}
    imageSource={icons.logoWatermark}
    text={text}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { backgroundColor: colors.light.card } });
