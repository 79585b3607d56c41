import qrcode from 'qrcode-generator';
import {useMemo} from 'react';
import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import Svg, {Path, Rect} from 'react-native-svg';

interface QrCodeProps {
  /** The text that the code contains. */
  value: string;
  size: number;
  'aria-label': string;
  /** Rendered in the centre of the code. */
  logo?: ImageSourcePropType;
  logoSize?: number;
}

/** Width of the margin that scanners need around the code, in modules (the small squares of the code). */
const MARGIN = 4;
/** Matches texts that can be encoded in the alphanumeric mode of QR codes, which is more compact. */
const ALPHANUMERIC = /^[\dA-Z $%*+\-./:]*$/;

/**
 * Returns the SVG path of a QR code, and the code's side length including its margin, both in modules. The path has a
 * gap for the logo: scanners can still read a code if up to a quarter is missing.
 * @param logoShare width of the logo, as a share of the side length
 */
export function qrPath(value: string, logoShare = 0) {
  const code = qrcode(0, 'Q');
  code.addData(value, ALPHANUMERIC.test(value) ? 'Alphanumeric' : 'Byte');
  code.make();
  const count = code.getModuleCount();
  const side = count + 2 * MARGIN;
  const halfLogo = logoShare ? (logoShare * side) / 2 + 0.5 : 0;
  const isBehindLogo = (index: number) => Math.abs(index + 0.5 - count / 2) < halfLogo;
  const isDrawn = (row: number, column: number) =>
    code.isDark(row, column) && !(isBehindLogo(row) && isBehindLogo(column));

  const indexes = Array.from({length: count}, (_, index) => index);
  const modules = indexes.flatMap((row) =>
    indexes.filter((column) => isDrawn(row, column)).map((column) => `M${column + MARGIN} ${row + MARGIN}h1v1h-1z`),
  );
  return {path: modules.join(''), side};
}

/**
 * Nearly black and white. In dark mode some phones swap pure black and white, and few banking apps can scan a white
 * code on black.
 */
const BLACK = '#010101';
const WHITE = '#fefefe';

/**
 * A black QR code on white, with the margin that scanners need. The white is drawn as a shape, because some browsers
 * darken all CSS backgrounds in dark mode.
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
