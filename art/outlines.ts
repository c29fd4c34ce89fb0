import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { create, type Font, type Path } from 'fontkit';
import { fontFiles } from './fonts.ts';
import { makeThinner } from './thinner.ts';
import { type Face, type Word, wordList } from './words.ts';

/** Converts the words in icons to outlines, since phones may not have their fonts. */

const root = join(__dirname, '..');
const noto = process.env.NOTO_CJK ?? '/usr/share/fonts/opentype/noto';
const barlow = join(root, 'node_modules/@expo-google-fonts/barlow-condensed');

const files: Record<Face, readonly [file: string, name?: string]> = {
  chinese: [join(noto, 'NotoSansCJK-Regular.ttc'), 'NotoSansCJKsc-Regular'],
  chineseBold: [join(noto, 'NotoSansCJK-Bold.ttc'), 'NotoSansCJKsc-Bold'],
  letters: [join(barlow, '800ExtraBold/BarlowCondensed_800ExtraBold.ttf')],
  lettersSlanted: [join(barlow, '800ExtraBold_Italic/BarlowCondensed_800ExtraBold_Italic.ttf')],
  marks: [fontFiles.fontAwesome],
};

const opened = new Map<Face, Font>();

function fontOf(face: Face): Font {
  const known = opened.get(face);
  if (known) return known;
  const [file, name] = files[face];
  const font = create(readFileSync(file), name) as Font;
  opened.set(face, font);
  return font;
}

type Outline = { shapes: Path[]; left: number; right: number; bottom: number; top: number };

/** The characters side by side in the font's own units, y upwards. */
function outline({ text, face, spacing = 0, thinner = 0 }: Word): Outline {
  const font = fontOf(face);
  const { glyphs, positions } = font.layout(text);
  let pen = 0;
  const shapes = glyphs.map((glyph, i) => {
    if (!glyph.id) throw new Error(`${face} has no character for "${text}".`);
    const shape = glyph.path.translate(pen, 0);
    if (thinner) makeThinner(shape, thinner * font.unitsPerEm);
    pen += positions[i].xAdvance + spacing * font.unitsPerEm;
    return shape;
  });
  const boxes = shapes.map(shape => shape.bbox);
  return {
    shapes,
    left: Math.min(...boxes.map(b => b.minX)),
    right: Math.max(...boxes.map(b => b.maxX)),
    bottom: Math.min(...boxes.map(b => b.minY)),
    top: Math.max(...boxes.map(b => b.maxY)),
  };
}

/** Path data in the units of the icon's view box. */
function place(word: Word): string {
  const { shapes, left, right, bottom, top } = outline(word);
  const middle = (left + right) / 2;
  let scale: number;
  let x: number;
  let y: number;
  if ('box' in word) {
    const [boxX, boxY, width, height] = word.box;
    scale = Math.min(width / (right - left), height / (top - bottom));
    x = boxX + width / 2 - middle * scale;
    y = boxY + height / 2 + ((top + bottom) / 2) * scale;
  } else {
    scale = word.capitals / fontOf(word.face).capHeight;
    x = word.center - middle * scale;
    y = word.baseline;
  }
  return shapes.map(shape => toPathData(shape.transform(scale, 0, 0, -scale, x, y))).join('');
}

const commandLetters = {
  moveTo: 'M',
  lineTo: 'l',
  quadraticCurveTo: 'q',
  bezierCurveTo: 'c',
  closePath: 'z',
};

/**
 * Short path data: relative coordinates, in tenths of a unit. Points are rounded before they are
 * subtracted, so rounding errors don't add up.
 */
function toPathData({ commands }: Path): string {
  let pen = [0, 0];
  return commands
    .map(({ command, args }) => {
      const tenths = args.map(value => Math.round(value * 10));
      const isMove = command === 'moveTo';
      const numbers = tenths.map((value, i) => (isMove ? value : value - pen[i % 2]) / 10);
      pen = tenths.slice(-2);
      const data = numbers.join(' ').replaceAll(' -', '-').replace(/\b0\./g, '.');
      return commandLetters[command] + data;
    })
    .join('');
}

const lines = Object.entries(wordList).map(([name, word]) => `  ${name}:\n    '${place(word)}',`);
writeFileSync(
  join(root, 'src/ui/icons/words.generated.ts'),
  `// Made by art/outlines.ts from the list in art/words.ts.\nexport const words = {\n${lines.join('\n')}\n} as const;\n`,
);
console.log(`${lines.length} words`);
