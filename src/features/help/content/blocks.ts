import type { ImageSourcePropType } from 'react-native';

/** A run of text in a style of its own, or a small picture inside a sentence. */
export type Span =
  { style: 'bold' | 'emphasis' | 'term' | 'hint'; text: string } | { picture: ImageSourcePropType };
export type RichText = string | (string | Span)[];

export const bold = (text: string): Span => ({ style: 'bold', text });
export const emphasis = (text: string): Span => ({ style: 'emphasis', text });
/** A word that the rest of the sentence explains. */
export const term = (text: string): Span => ({ style: 'term', text });
export const hint = (text: string): Span => ({ style: 'hint', text });

/** `value` is absent when the configured table lacks the item. */
export type RuleRow = { key: string; value?: number | string; desc?: string };

export type Marker = 'bullet' | 'dot' | 'none' | { number: number } | { label: string };
export type Picture = { source: ImageSourcePropType; label: string; width: number; height: number };

/** The content of a help page, as `Blocks` renders it. */
export type Block =
  | { kind: 'text'; text: RichText; look?: 'quiet' | 'formula' | 'example' | 'caption' }
  | { kind: 'item'; marker: Marker; text: RichText }
  | { kind: 'rule'; heading: string; blocks: Block[] }
  | { kind: 'note'; label: string; text: string }
  | { kind: 'picture'; picture: Picture; step?: number }
  | { kind: 'illustrated'; source: ImageSourcePropType; isBadge?: boolean; blocks: Block[] }
  | { kind: 'sum'; base?: string; rows: RuleRow[]; result: string };

export type Section = {
  icon: ImageSourcePropType;
  /** Tints a white or grey icon gold. */
  isTinted?: boolean;
  title: string;
  /** Renders the text at 12 points instead of 14, for long rules. */
  isSmallPrint?: boolean;
  blocks: Block[];
};

export const paragraph = (text: RichText): Block => ({ kind: 'text', text });
export const item = (marker: Marker, text: RichText): Block => ({ kind: 'item', marker, text });
export const bullets = (...texts: RichText[]) => texts.map(text => item('bullet', text));
export const numbered = (number: number, text: RichText) => item({ number }, text);
export const rule = (heading: string, ...blocks: Block[]): Block => ({
  kind: 'rule',
  heading,
  blocks,
});
export const note = (text: string, label = '注'): Block => ({ kind: 'note', label, text });
