import { existsSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '..');
const barlow = join(root, 'node_modules/@expo-google-fonts/barlow-condensed');
const noto = process.env.NOTO_CJK ?? '/usr/share/fonts/opentype/noto';

const latin = [
  join(
    root,
    'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome.ttf',
  ),
  join(barlow, '800ExtraBold/BarlowCondensed_800ExtraBold.ttf'),
  join(barlow, '800ExtraBold_Italic/BarlowCondensed_800ExtraBold_Italic.ttf'),
  join(root, 'src/assets/fonts/RobotoCondensed-Regular.ttf'),
  join(root, 'src/assets/fonts/RobotoCondensed-Bold.ttf'),
];
const chinese = [join(noto, 'NotoSansCJK-Bold.ttc'), join(noto, 'NotoSansCJK-Regular.ttc')];

/** The font files that a drawing needs; the Chinese ones are large, so only where they are used. */
export function faces(svg: string) {
  const needsChinese = svg.includes('Noto Sans CJK');
  if (needsChinese && !chinese.every(existsSync)) {
    throw new Error('Noto Sans CJK is missing: install fonts-noto-cjk or set NOTO_CJK.');
  }
  return { loadSystemFonts: false, fontFiles: needsChinese ? [...latin, ...chinese] : latin };
}
