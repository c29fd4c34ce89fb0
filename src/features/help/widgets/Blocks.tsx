/*
 * Turns the blocks of a help section into views. `Blocks` stacks a list and hands each entry to
 * `renderBlock`, which picks the view by `kind`. Rules and illustrated blocks hold blocks of their
 * own and go back through `Blocks` with tighter spacing, so content can be nested to any depth.
 */
import { Fragment, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import type { Block } from '../content/blocks';
import { helpColors, helpStyles } from '../helpTheme';
import { Figure } from './Figure';
import { ITEM_INDENT, ListItem } from './ListItem';
import { ScoringSum } from './ScoringSum';
import { Sentence } from './Sentence';

/**
 * `content` may be false or missing. The indented box is then left out entirely, so that a bare
 * heading doesn't get an empty child and the gap before it.
 */
const renderRule = (heading: string, content?: ReactNode) => (
  <View style={styles.rule}>
    <View style={styles.row}>
      <View style={helpStyles.dot} />
      <Text style={styles.heading}>{heading}</Text>
    </View>
    {content ? <View style={styles.ruleContent}>{content}</View> : null}
  </View>
);

/**
 * A kind without a case here would return undefined and show nothing, so a new kind of block needs
 * its own case.
 */
function renderBlock(block: Block) {
  switch (block.kind) {
    case 'text':
      // `look` doubles as the name of a style below: the look 'caption' takes `styles.caption`.
      // Renaming such a style means changing the content too.
      return <Sentence value={block.text} style={block.look && styles[block.look]} />;
    case 'item':
      return <ListItem marker={block.marker} value={block.text} />;
    case 'rule':
      // An empty list passes false rather than an empty `Blocks`, which `renderRule` relies on.
      return renderRule(
        block.heading,
        block.blocks.length > 0 && <Blocks blocks={block.blocks} isTight />,
      );
    case 'picture':
      return <Figure picture={block.picture} step={block.step} />;
    case 'sum':
      return <ScoringSum rows={block.rows} base={block.base} result={block.result} />;
    case 'note':
      // The text has `flex: 1`, so it wraps in the width left beside the fixed badge of 40.
      return (
        <View style={styles.row}>
          <View style={styles.noteBadge}>
            <Text style={styles.noteLabel}>{block.label}</Text>
          </View>
          <Sentence value={block.text} style={[styles.fill, styles.quiet]} />
        </View>
      );
    // A plain picture stands on the left at the top of its text. With `isBadge` the row is
    // reversed, which puts the picture in a round frame on the right, centred against the text.
    case 'illustrated':
      return (
        <View style={[styles.illustrated, block.isBadge && styles.pictureLast]}>
          <View style={block.isBadge && styles.pictureBadge}>
            <Image
              source={block.source}
              resizeMode="contain"
              style={block.isBadge ? styles.badgePicture : styles.picture}
            />
          </View>
          <View style={styles.fill}>
            <Blocks blocks={block.blocks} isTight />
          </View>
        </View>
      );
  }
}

/**
 * Top-level lists use a gap of 15, nested ones the smaller `space.s`.
 */
export const Blocks = ({ blocks, isTight }: { blocks: Block[]; isTight?: boolean }) => (
  <View style={isTight ? styles.tight : styles.loose}>
    {blocks.map((block, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a page never move
      <Fragment key={index}>{renderBlock(block)}</Fragment>
    ))}
  </View>
);

/**
 * `as const` keeps 'center' a literal, as the style types demand after the spread. This must stay
 * above `styles`, which reads it while the module loads.
 */
const round = {
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: radius.round,
} as const;

/**
 * `formula` uses the list items' indent, so that it lines up with them. Its `alignSelf`, like that
 * of `caption`, shrinks the box to its text instead of filling the row.
 */
const styles = StyleSheet.create({
  loose: { gap: 15 },
  tight: { gap: space.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fill: { flex: 1 },
  rule: { gap: 10, marginBottom: 5 },
  heading: { ...text.body, ...fonts.semibold, flex: 1, color: colors.light.text },
  ruleContent: { paddingLeft: space.m, paddingRight: space.s },
  quiet: { fontSize: 12, color: helpColors.note },
  formula: {
    alignSelf: 'flex-start',
    marginLeft: ITEM_INDENT,
    paddingHorizontal: 6,
    backgroundColor: '#FDC12D',
  },
  example: {
    paddingHorizontal: 6,
    paddingVertical: space.s,
    borderRadius: 7,
    backgroundColor: '#F1F6FC',
  },
  caption: {
    ...fonts.semibold,
    alignSelf: 'flex-start',
    padding: 10,
    borderWidth: 1,
    borderColor: colors.light.text,
  },
  noteBadge: {
    ...round,
    width: 40,
    height: 40,
    marginRight: space.xs,
    borderWidth: 0.5,
    borderColor: helpColors.note,
  },
  noteLabel: { ...text.small, color: helpColors.note },
  illustrated: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: ws(40),
    marginBottom: 10,
  },
  pictureLast: { flexDirection: 'row-reverse', alignItems: 'center' },
  picture: { width: ws(180), height: ws(150), marginTop: 5 },
  pictureBadge: {
    ...round,
    width: 80,
    height: 80,
    backgroundColor: colors.light.card,
    boxShadow: '0 2px 8px rgba(0,0,0,0.12)',
  },
  badgePicture: { width: 55, height: 55 },
});
