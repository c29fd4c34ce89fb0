import {
  Children,
  isValidElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type ColorValue,
  LayoutAnimation,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { hidden } from '../theme';
import { TreeLines } from './TreeLines';

export type TreeViewHandle = { toggleExpand(): void; getExpand(): boolean };

type Props = {
  /** The rows; each declares a fixed height in its style. */
  children?: ReactNode;
  /** Whether it starts open. */
  expand?: boolean;
  style?: StyleProp<ViewStyle>;
  hideLine?: boolean;
  lineColor?: ColorValue;
  lineWidth?: number;
  paddingLeft?: number;
  /** Clips the content instead of collapsing it. The next three props apply to this mode. */
  disableAnimation?: boolean;
  collapsedMaxHeight?: number;
  gradientHeight?: number;
  /** Overlays the bottom edge while collapsed. */
  gradientBar?: ReactNode;
  ref?: Ref<TreeViewHandle>;
};

/** Collapsible rows with tree lines beside them. */
export function TreeView(props: Props) {
  const [isOpen, setIsOpen] = useState(props.expand === true);
  const lastRender = useRef<{ isOpen: boolean; tree: ReactNode }>(null);
  useImperativeHandle(
    props.ref,
    () => ({
      toggleExpand() {
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        setIsOpen(open => !open);
      },
      getExpand: () => isOpen,
    }),
    [isOpen],
  );

  // A fully collapsed tree is invisible, so reuse the last element instead of re-rendering it.
  const showsNothing = !isOpen && !((props.collapsedMaxHeight ?? 0) > 0);
  if (showsNothing && lastRender.current && !lastRender.current.isOpen)
    return lastRender.current.tree;

  const tree = props.disableAnimation
    ? renderClipped(props, isOpen)
    : renderCollapsible(props, isOpen);
  lastRender.current = { isOpen, tree };
  return tree;
}

function renderClipped(props: Props, isOpen: boolean) {
  const { collapsedMaxHeight, gradientBar, gradientHeight = 0 } = props;
  if (!Children.count(props.children)) return <View />;
  return (
    <View style={[props.style, styles.clip, !isOpen && { maxHeight: collapsedMaxHeight }]}>
      {props.children}
      {!isOpen && gradientBar && gradientHeight > 0 ? (
        <View pointerEvents="none" style={[styles.fade, { height: gradientHeight }]}>
          {gradientBar}
        </View>
      ) : null}
    </View>
  );
}

function renderCollapsible(props: Props, isOpen: boolean) {
  const rows = Children.toArray(props.children);
  if (!rows.length) return <View />;
  const heights = rows.map(heightOf);
  const { paddingTop, paddingBottom, paddingVertical } = StyleSheet.flatten(props.style) ?? {};
  const top = toNumber(paddingTop ?? paddingVertical);
  const bottom = toNumber(paddingBottom ?? paddingVertical);
  const height = heights.reduce((sum, one) => sum + one, 0) + top + bottom;

  return (
    <View
      aria-hidden={!isOpen}
      style={[props.style, styles.fold, { height: isOpen ? height : 0 }, !isOpen && hidden]}
    >
      {props.hideLine ? null : (
        <View style={{ paddingTop: top }}>
          <TreeLines
            heights={isOpen ? heights : []}
            color={props.lineColor}
            width={props.lineWidth}
            left={props.paddingLeft}
          />
        </View>
      )}
      <View style={[styles.rows, props.hideLine && { paddingTop: top }]}>{props.children}</View>
    </View>
  );
}

function heightOf(row: ReactNode): number {
  if (!isValidElement<{ style?: StyleProp<ViewStyle> }>(row)) return 0;
  return toNumber(StyleSheet.flatten(row.props.style)?.height);
}

const toNumber = (size: unknown) => (typeof size === 'number' ? size : 0);

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  fold: {
    flexDirection: 'row',
    overflow: 'hidden',
    paddingTop: 0,
    paddingBottom: 0,
    paddingVertical: 0,
  },
  rows: { flex: 1 },
});
