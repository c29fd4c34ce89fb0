import type { ReactElement } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { HomeIcons } from '@/ui/icons/home';
import { TimeCounter } from '@/ui/kit/contest/labels/TimeCounter';
import type { ContestTabCategory } from '@/ui/kit/contest/tables/sportTables';
import { colors, radius, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { CLOSED_HEADER_HEIGHT, firstPaddingGridMarginLeft, OPEN_HEADER_HEIGHT } from './sizes';
import { WhileOnTop } from './WhileOnTop';

type Props = {
  category: ContestTabCategory;
  isOpen: boolean;
  hasRedDot: boolean;
  /** The countdown's target. The countdown is mounted only while the lobby is on top. */
  earliestStartTime?: string;
  onPress: () => void;
};

/** The bar that expands and collapses a section. */
export function SectionHeader({ category, isOpen, hasRedDot, earliestStartTime, onPress }: Props) {
  return (
    <Pressable
      role="button"
      aria-label={category.zhCnName}
      aria-expanded={isOpen}
      style={[styles.header, isOpen && styles.openHeader]}
      onPress={onPress}
    >
      {isOpen ? (
        <View style={styles.openTitle}>
          {category.activeSvg()}
          {category.titleSvg()}
        </View>
      ) : (
        <ClosedTitle picture={category.inactivePng} title={category.titleSvg()} />
      )}
      <View style={styles.right}>
        {earliestStartTime ? (
          <WhileOnTop>
            <TimeCounter
              lite
              comingTime={earliestStartTime}
              style={[styles.countdown, isOpen && styles.onPicture]}
              numberStyle={styles.figure}
              unitStyle={styles.unit}
              imageStyle={styles.hourglass}
            />
          </WhileOnTop>
        ) : null}
        <View style={[styles.arrow, isOpen && styles.onPicture]}>
          {isOpen ? HomeIcons.activeTriangle() : HomeIcons.inactiveTriangle()}
          {hasRedDot ? <View style={styles.dot}>{HomeIcons.redDot()}</View> : null}
        </View>
      </View>
    </Pressable>
  );
}

/** The icon and title at the left of a collapsed section or a promotion button. */
export const ClosedTitle = (props: { picture?: ImageSourcePropType; title?: ReactElement }) => (
  <View style={styles.closedTitle}>
    <Image source={props.picture} style={styles.picture} />
    <View style={styles.plate}>{props.title}</View>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: CLOSED_HEADER_HEIGHT,
    paddingHorizontal: firstPaddingGridMarginLeft,
  },
  openHeader: { height: OPEN_HEADER_HEIGHT },
  openTitle: { flexDirection: 'row', alignItems: 'center', columnGap: space.s },
  closedTitle: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: ws(52), height: ws(52), resizeMode: 'contain' },
  plate: {
    marginLeft: space.s,
    paddingHorizontal: space.s,
    paddingVertical: 5,
    borderRadius: radius.s,
    backgroundColor: 'rgba(9,10,14,0.45)',
  },
  right: { flexDirection: 'row', alignItems: 'center' },
  countdown: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 'auto',
    marginRight: space.s,
    paddingHorizontal: space.s,
    paddingVertical: 3,
    borderRadius: radius.s,
  },
  hourglass: { marginRight: 4 },
  figure: { fontSize: 14, letterSpacing: 0.5, color: colors.dark.quiet },
  unit: { marginBottom: 0, marginHorizontal: 2, color: colors.dark.quiet },
  arrow: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: 'rgba(255,255,255,0.07)',
  },
  /** A dark backing keeps the control legible on any background image. */
  onPicture: { backgroundColor: 'rgba(9,10,14,0.6)' },
  dot: { position: 'absolute', top: -2, right: -2 },
});
