/*
 * Checks the icon sets from the outside, through the functions and the component they export.
 * Where only the size matters, an icon function is called and the returned element is read without
 * rendering; where colours, points or gradient references matter, the icon is rendered and its
 * react-native-svg elements are found by type. The last group renders SvgIconBox around a mock
 * draw function and looks at two results, the arguments the mock gets and the style of the outer
 * view. That mock is shared by the whole group, so its recorded calls must be cleared before each
 * test.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Circle, Path, Polygon, Stop } from 'react-native-svg';
import { Gradients, GuessGameIcons, HomeIcons, SvgIconBox, SvgIcons, SvgPlayerPositions } from '.';

type Sized = ReactElement<{ width: number; height: number }>;
/**
 * Reads the numbers handed to the outermost element, not a measured layout. The cast is needed
 * because a plain ReactElement says nothing about the type of its props.
 */
const sizeOf = (icon: ReactElement) => {
  const { width, height } = (icon as Sized).props;
  return [width, height];
};

const color = '#123456';

// The icons in the rows are built while the table is evaluated, before any test runs, so one that
// throws stops the whole file and not just its row. Sizes are compared exactly: 12.25 must come
// out unrounded, and a badge given only the width 29 must keep its default height of 35.
test.each<[string, ReactElement, number[]]>([
  ['defaults of a record', SvgIcons.goldCoin({}), [13, 13]],
  ['one side leaves the other alone', SvgIcons.goldCoin({ width: 19 }), [19, 13]],
  ['a given 0 is a size', SvgIcons.goldCoin({ width: 0 }), [0, 13]],
  ['half a crown', SvgIcons.Crown(11.5, 9.5), [11.5, 9.5]],
  ['one side for both', SvgIcons.CheckMarkInCircleThin({ width: 24, height: 10 }), [24, 24]],
  ['derived from the width', HomeIcons.esportsLight(43), [43, 33]],
  ['derived from the height', SvgIcons.addTagsIcon(49), [77, 49]],
  ['keeps its fraction', SvgIcons.communityCommentLabel(14, color), [14, 12.25]],
  ['the colour comes first', SvgIcons.board('#fff', 37.5), [37.5, 38]],
  ['one size for both sides', SvgIcons.getPKIcon(14), [14, 14]],
  ['plate behind points', Gradients.getFantasyPointBkg({ height: 79 }), [147, 79]],
  ['plate behind a salary', Gradients.getSalaryBkg({ width: 161, height: 18 }), [161, 38]],
  ['badge with a width alone', SvgPlayerPositions.basketballCenter(29), [29, 35]],
  ['any position', SvgPlayerPositions.u(), [47, 35]],
])('size: %s', (_, icon, size) => {
  expect(sizeOf(icon)).toEqual(size);
});

test('the slanted band follows its canvas', () => {
  render(SvgIcons.celebProgressBg({ width: 200, height: 39 }));
  // The upper right corner lies 16.5 left of the canvas edge, 200 - 16.5 = 183.5, and the lower
  // right corner is the canvas corner itself. The two left corners are constants, so the height of
  // 39 used here puts both lower corners on one line.
  expect(screen.UNSAFE_getByType(Polygon).props.points).toBe(
    '0.142451347,0 183.5,0 200,39 32.338716,39',
  );
});

test('a colour changes only its own part', () => {
  // Gives one colour per path in tree order, the stroke if there is one and else the fill. It is a
  // function because the tree is replaced by the rerender between the two checks.
  const paints = () =>
    screen.UNSAFE_getAllByType(Path).map(path => path.props.stroke ?? path.props.fill);
  const { rerender } = render(SvgIcons.likeIcon(12, 12, color));
  expect(paints()).toEqual(['#1F2230', color]);
  rerender(SvgIcons.ProjectedPointsTeal(color));
  // The single argument colours the ring, while the letter keeps its default.
  expect(paints()).toEqual([color, '#01DFB2']);
});

test('an answer circle leaves out its ring only when told to', () => {
  const { rerender } = render(GuessGameIcons.getAnswerUncheck());
  expect(screen.UNSAFE_getAllByType(Circle)).toHaveLength(2);
  rerender(GuessGameIcons.getAnswerUncheck(10, false, color));
  // The query throws unless it finds exactly one circle, so this line also proves that the ring is
  // gone.
  expect(screen.UNSAFE_getByType(Circle).props.fill).toBe(color);
});

// Equal colours are expected to behave like no colours: the first stop is transparent and the
// second opaque. With a start colour alone both stops must be opaque.
test.each([
  ['fades without a second colour', {}, [0, 1]],
  ['fades when both colours are the same', { startColor: color, stopColor: color }, [0, 1]],
  ['runs between two colours', { startColor: color }, [1, 1]],
])('a gradient bar %s', (_, props, opacities) => {
  render(Gradients.getSvgBar({ width: 100, height: 10, ...props }));
  expect(screen.UNSAFE_getAllByType(Stop).map(stop => stop.props.stopOpacity)).toEqual(opacities);
});

test('two gradients on one screen keep their own colours', () => {
  // One element object is mounted in two places on purpose. An id made when the icon function is
  // called would be the same in both dots, so the test passes only if each mounted dot gets its
  // own.
  const icon = HomeIcons.redDot();
  render(
    <>
      {icon}
      {icon}
    </>,
  );
  const [first, second] = screen.UNSAFE_getAllByType(Circle).map(dot => dot.props.fill);
  expect(first).toMatch(/^url\(#.+\)$/);
  expect(second).not.toBe(first);
});

describe('icon box', () => {
  const svgFn = jest.fn(() => <Text>icon</Text>);
  // Must be called after a render, since it reads the current root. Flattening turns a style array
  // into one object in which later entries win.
  const box = () => StyleSheet.flatten(screen.root.props.style);

  // Clearing drops the recorded calls but keeps the implementation; without it the call counts
  // below would include those of earlier tests.
  beforeEach(() => svgFn.mockClear());

  test('takes size and tint from its props, else from the style', () => {
    render(
      <SvgIconBox
        svgFn={svgFn}
        height={20}
        style={[{ width: 40 }, { height: 30, tintColor: color }]}
        color="red"
      />,
    );
    // The height prop 20 beats the 30 in the style, the width 40 comes from the style, and color
    // is passed on beside tintColor without replacing it.
    expect(svgFn).toHaveBeenCalledWith({ width: 40, height: 20, tintColor: color, color: 'red' });
    // The outer view keeps the style's own height of 30 although the icon is told 20.
    expect(box()).toMatchObject({ width: 40, height: 30 });
  });

  test('leaves missing sizes to the icon and passes on a size of 0', () => {
    render(<SvgIconBox svgFn={svgFn} width={0} height={null} />);
    // This matcher treats a property that is undefined like one that is absent, but a null height
    // passed on to the icon would fail.
    expect(svgFn).toHaveBeenCalledWith({ width: 0 });
    expect(box()).not.toHaveProperty('width');
  });

  test('re-renders only when a prop changes', () => {
    const { rerender } = render(<SvgIconBox svgFn={svgFn} width={10} />);
    // The function object and the width are the same as before, so the draw function must not run
    // again.
    rerender(<SvgIconBox svgFn={svgFn} width={10} />);
    expect(svgFn).toHaveBeenCalledTimes(1);
    rerender(<SvgIconBox svgFn={svgFn} width={11} />);
    expect(svgFn).toHaveBeenCalledTimes(2);
  });
});
