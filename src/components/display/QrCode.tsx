import qrcode from 'qrcode-generator';
import {useMemo} from 'react';
import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import Svg, {Path, Rect} from 'react-native-svg';

interface QrCodeProps {
  /** What the code says. */
  value: string;
  size: number;
  'aria-label': string;
  /** Stands in the middle of the code. */
  logo?: ImageSourcePropType;
  logoSize?: number;
}

/** Modules that a reader needs empty on every side. */
const QUIET = 4;
/** Digits, capitals and these signs take less room than other texts. */
const SHORT = /^[\dA-Z $%*+\-./:]*$/;

/**
 * The dark modules as one path, a step to a module. Those under the logo are left out; a quarter of the code may be
 * missing, and the logo takes a twentieth at most.
 * @param covered the share of the side that the logo takes
 */
export function qrPath(value: string, covered = 0) {
  const code = qrcode(0, 'Q');
  code.addData(value, SHORT.test(value) ? 'Alphanumeric' : 'Byte');
  code.make();
  const count = code.getModuleCount();
  const side = count + 2 * QUIET;
  const half = covered ? (covered * side) / 2 + 0.5 : 0;
  const isNearCentre = (index: number) => Math.abs(index + 0.5 - count / 2) < half;
  const isDrawn = (row: number, column: number) =>
    code.isDark(row, column) && !(isNearCentre(row) && isNearCentre(column));

  const indexes = Array.from({length: count}, (_, index) => index);
  const modules = indexes.flatMap((row) =>
    indexes.filter((column) => isDrawn(row, column)).map((column) => `M${column + QUIET} ${row + QUIET}h1v1h-1z`),
  );
  return {path: modules.join(''), side};
}

/** Some phones set to dark swap pure black and white, and few apps of banks read a code in white on black. */
const BLACK = '#010101';
const WHITE = '#fefefe';

/**
 * A QR code, black on white with the margin that it needs. The white is drawn, too: some browsers darken all backgrounds on
 * phones set to dark.
 */
export function QrCode({value, size, logo, logoSize = 0, 'aria-label': label}: QrCodeProps) {
  const {path, side} = useMemo(() => qrPath(value, logo ? logoSize / size : 0), [value, logo, logoSize, size]);
  return (
    <View accessible role="img" aria-label={label} style={[styles.code, {width: size, height: size}]}>
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`} style={StyleSheet.absoluteFill}>
        <Rect width={side} height={side} fill={WHITE} />
        <Path d={path} fill={BLACK} />
      </Svg>
      {logo ? <Image source={logo} style={{width: logoSize, height: logoSize}} resizeMode="contain" alt="" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  code: {alignItems: 'center', justifyContent: 'center'},
});
