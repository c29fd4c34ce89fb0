import { type ReactElement, type ReactNode, useId } from 'react';
import { Defs, LinearGradient, Stop, Svg } from 'react-native-svg';

/** Layout units, as a number or a numeric text. */
export type Side = number | string;

/** The props of icons with named arguments. Each icon reads only the keys that it needs. */
export type SvgIconProps = {
  width?: Side;
  height?: Side;
  /** The main colour. */
  tintColor?: string;
  /** The colour of what is drawn inside or over the main shapes. */
  backgroundColor?: string;
  /** The one colour of icons that take no tint. */
  color?: string;
  fill?: string;
  border?: string;
  startColor?: string;
  stopColor?: string;
  rightToLeft?: boolean;
  isHorizontal?: boolean;
};

/**
 * An icon is an element built once, a function of positional arguments, or a function of one
 * record. Only the last form can be used as a component and by `SvgIconBox`.
 */
export type SvgIcon = (props: SvgIconProps) => ReactElement;

/** The default line caps and joins. */
export const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

type DrawingProps = {
  width?: Side;
  height?: Side;
  viewBox: string;
  children: ReactNode;
};

/**
 * The canvas of every icon: the view box is fitted and centred, shapes have no default fill, and
 * inner outlines cut holes.
 */
export function Drawing({ width, height, viewBox, children }: DrawingProps) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox={viewBox}
      fill="none"
      stroke="none"
      strokeWidth={1}
      fillRule="evenodd"
      // Phones truncate an SVG's width and height to integers; the minimum size keeps the fraction.
      style={{ minWidth: Number(width) || 0, minHeight: Number(height) || 0 }}
    >
      {children}
    </Svg>
  );
}

/** A point in the painted shape's bounding box, as "0%" to "100%" or beyond. */
type Place = readonly [x: string, y: string];
type ColorStop = readonly [offset: string, color: string, opacity?: number];

type GradientProps = {
  from: Place;
  to: Place;
  stops: readonly ColorStop[];
  /** Draws the shapes, given the paint for their `fill` or `stroke`. */
  children: (paint: string) => ReactNode;
};

/**
 * A linear gradient and what it paints. Browsers look ids up in the whole page, where the first
 * one wins, so every mounted drawing gets an id of its own.
 */
export function Gradient({ from, to, stops, children }: GradientProps) {
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1={from[0]} y1={from[1]} x2={to[0]} y2={to[1]}>
          {stops.map(([offset, color, opacity = 1]) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
          ))}
        </LinearGradient>
      </Defs>
      {children(`url(#${id})`)}
    </>
  );
}
