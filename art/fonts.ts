import { existsSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '..');
const barlow = join(root, 'node_modules/@expo-google-fonts/barlow-condensed');
const roboto = join(root, 'node_modules/@expo-google-fonts/roboto-condensed');
const noto = process.env.NOTO_CJK ?? '/usr/share/fonts/opentype/noto';

/** The complete fonts; the app ships subsets of them. */
export const fontFiles = {
  fontAwesome: join(
    root,
    'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome.ttf',
  ),
  figures: join(roboto, '400Regular/RobotoCondensed_400Regular.ttf'),
  figuresBold: join(roboto, '700Bold/RobotoCondensed_700Bold.ttf'),
};

const latin = [
  ...Object.values(fontFiles),
  join(barlow, '800ExtraBold/BarlowCondensed_800ExtraBold.ttf'),
  join(barlow, '800ExtraBold_Italic/BarlowCondensed_800ExtraBold_Italic.ttf'),
];
const chinese = [join(noto, 'NotoSansCJK-Bold.ttc'), join(noto, 'NotoSansCJK-Regular.ttc')];

/** The font files that an SVG needs. The Chinese ones are large, so they load only when used. */
export function faces(svg: string) {
  const needsChinese = svg.includes('Noto Sans CJK');
  if (needsChinese && !chinese.every(existsSync)) {
    throw new Error('Noto Sans CJK is missing: install fonts-noto-cjk or set NOTO_CJK.');
  }
  return { loadSystemFonts: false, fontFiles: needsChinese ? [...latin, ...chinese] : latin };
}
