import { StyleSheet, Text } from 'react-native';
import { getFixedRowLayout } from '../../list/fixedRows';
import { ImageBackground } from '../../pictures/ImageBackground';
import { icons } from '../../registries/icons';
import { colors, fonts } from '../../theme';

export enum MemberListTypes {
  Rank = 'Rank',
  Member = 'Member',
}

/** The numeric form of `MemberListTypes`. The rows use the string form. */
export enum MemberListType {
  Rank = 0,
  Member = 1,
}

/** The width of the badge column, exported so that column titles can align with it. */
export const FIRST_COLUMN_WIDTH = 64;

function renderIcon(label: number | string | undefined, isOwn: boolean, type?: string) {
  const isLong = String(label).length > 3;
  if (type === MemberListTypes.Rank) {
    return (
      <ImageBackground
        source={isOwn ? icons['shield-active'] : icons.shield}
        resizeMode="contain"
        style={styles.shield}
      >
        <Text
          allowFontScaling={!isLong}
          style={[styles.place, isLong && styles.long, isOwn && styles.own]}
        >
          {label}
        </Text>
      </ImageBackground>
    );
  }
  if (type === MemberListTypes.Member) {
    return (
      <ImageBackground
        source={isOwn ? icons['member-active'] : icons.member}
        resizeMode="contain"
        style={styles.flag}
      >
        <Text style={[styles.number, isOwn && styles.own]}>{label}</Text>
      </ImageBackground>
    );
  }
  return null;
}

/** The badge renderer and `getItemLayout`, for member lists that render their own rows. */
export const renderProps = (list: { rowHeight: number; rowMarginBottom?: number }) => ({
  renderIcon,
  getItemLayout: getFixedRowLayout(list.rowHeight, list.rowMarginBottom),
});

const styles = StyleSheet.create({
  shield: {
    width: 22,
    height: 25,
    marginLeft: 10,
    paddingBottom: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  flag: { width: 40, height: 25, alignItems: 'center', justifyContent: 'center' },
  place: {
    ...fonts.number,
    fontSize: 11,
    color: colors.light.text,
    backgroundColor: 'transparent',
  },
  long: { fontSize: 8.5 },
  number: { right: 5, fontSize: 13, color: colors.light.text },
  own: { color: 'white' },
});
