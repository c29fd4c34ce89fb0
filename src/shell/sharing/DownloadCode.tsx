import { useMemo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { toQR } from 'toqr';
import { icons } from '@/ui/kit/registries/icons';
import { colors, radius } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

/** The highest error correction, since the logo hides some modules. */
const HIGH_CORRECTION = 2;
/** The white border that scanners need, in modules. */
const BORDER = 4;

function drawModules(link: string) {
  const modules = toQR(link, HIGH_CORRECTION);
  const side = Math.sqrt(modules.length);
  const rows = Array.from({ length: side }, (_, y) =>
    modules.subarray(y * side, (y + 1) * side).join(''),
  );
  // Slightly taller than a module, or thin gaps show between the rows.
  const path = rows.flatMap((row, y) =>
    Array.from(
      row.matchAll(/1+/g),
      ({ 0: run, index }) => `M${index} ${y}h${run.length}v1.05h-${run.length}z`,
    ),
  );
  return { path: path.join(''), side };
}

/** A QR code that leads to `link`, with the logo in its middle. */
export function DownloadCode({ link }: { link: string }) {
  const { path, side } = useMemo(() => drawModules(link), [link]);
  const box = [-BORDER, -BORDER, side + 2 * BORDER, side + 2 * BORDER];
  return (
    <View role="img" aria-label="下载二维码" style={styles.code}>
      <Svg viewBox={box.join(' ')} style={StyleSheet.absoluteFill}>
        <Path d={path} fill={colors.dark.ground} />
      </Svg>
      <Image source={icons.logo_aboutus} style={styles.logo} />
    </View>
  );
}

const styles = StyleSheet.create({
  code: {
    width: ws(205),
    height: ws(205),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  logo: {
    width: ws(38),
    height: ws(38),
    borderWidth: 2,
    borderColor: 'white',
    borderRadius: radius.s,
    backgroundColor: colors.dark.ground,
  },
});
