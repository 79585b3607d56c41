import type {TextStyle} from 'react-native';
import {frozen} from '@/core/frozen';
import {color as appColor} from '@/core/theme/color';
import {icon as appIcon} from '@/core/theme/icons';
import {image as appImage} from '@/core/theme/images';

// The kit's own theme, which the app's theme overrides.

const {orange: _orange, yellow: _yellow, chat_header: _chatHeader, ...shared} = appColor;

export const color = frozen({...shared, green: '#02BC7D'});

export const icon = frozen({camera: appIcon.camera, file: appIcon.file});

export const image = frozen({wave: appImage.wave, img_navbar: appImage.img_navbar});

/** Font sizes in layout points, not scaled to the window. */
export const size = frozen({
  s10: 12,
  s12: 14,
  s14: 16,
  s16: 18,
  s18: 20,
  s20: 22,
  s22: 24,
  s24: 26,
  s26: 28,
  s28: 30,
  s30: 32,
  s32: 34,
  s34: 36,
  s38: 40,
  s40: 42,
  s42: 44,
  s45: 47,
});

/** The font families. The app's theme sets them, as the kit has no fonts of its own. */
export const fontType: Readonly<
  Record<'light' | 'regular' | 'medium' | 'bold' | 'black' | 'water_mark', string | undefined>
> = frozen({
  light: undefined,
  regular: undefined,
  medium: undefined,
  bold: undefined,
  black: undefined,
  water_mark: undefined,
});

const weights = {
  Black: [12, 14, 16, 18, 20, 22, 24, 26, 28],
  Bold: [10, 12, 14, 16, 18, 20, 22, 24, 28, 30, 34, 38, 40],
  Medium: [10, 12, 14, 16, 18, 20, 24, 28, 30, 32, 34, 41],
  Regular: [10, 12, 14, 16, 18, 20, 22, 24, 28, 30, 45],
  Light: [14, 16, 20, 30],
} as const;

type Weights = typeof weights;
export type FontName = {[W in keyof Weights]: `${W}${Weights[W][number]}`}[keyof Weights];

/** Text styles usually have the size with the same number: `Regular16` uses `s16`. These are the exceptions. */
const exceptions: Partial<Record<FontName, keyof typeof size>> = {Medium24: 's28', Medium41: 's42'};

export const font = frozen(
  Object.fromEntries(
    Object.entries(weights).flatMap(([weight, numbers]) =>
      numbers.map((number) => {
        const name = `${weight}${number}` as FontName;
        const fontSize = size[exceptions[name] ?? (`s${number}` as keyof typeof size)];
        return [name, {fontFamily: fontType[weight.toLowerCase() as keyof typeof fontType], fontSize}];
      }),
    ),
  ) as Record<FontName, TextStyle>,
);
