import type {TextStyle} from 'react-native';
import type {PictureSource} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import {color, type FontName, font, fontType, icon, image, size} from './tables';

type Widened<T> = {-readonly [K in keyof T]: T[K] extends string ? string : readonly string[]};

/** Functions and settings that the app provides to the kit. */
interface KitFunctions {
  POST?: (path: string, body: object) => Promise<ResponseEnvelope>;
  /** Path of the server's holiday check. */
  CHECK_HOLIDAY?: string;
  footerWarranty?: (date?: string) => string | undefined;
}

/** The theme of the kit's components. The optional colours are undefined unless the app's theme sets them. */
export interface KitTheme {
  color: Widened<typeof color> & {bg_gray?: string; color_bar?: string; white?: string};
  font: Record<FontName, TextStyle>;
  size: Record<keyof typeof size, number>;
  icon: Record<keyof typeof icon, PictureSource>;
  fontType: Record<keyof typeof fontType, string | undefined>;
  image: Record<keyof typeof image, PictureSource>;
  fnc: KitFunctions;
}

/** The parts of the theme that an app can override. */
export interface ThemeParts {
  color?: Readonly<Record<string, string | readonly string[]>>;
  font?: Readonly<Record<string, TextStyle>>;
  size?: Readonly<Record<string, number>>;
  icon?: Readonly<Record<string, PictureSource>>;
  fontType?: Readonly<Record<string, string | undefined>>;
  image?: Readonly<Record<string, PictureSource>>;
  fnc?: KitFunctions;
}

export const mergeTheme = (app: ThemeParts = {}) =>
  ({
    color: {...color, ...app.color},
    font: {...font, ...app.font},
    size: {...size, ...app.size},
    icon: {...icon, ...app.icon},
    fontType: {...fontType, ...app.fontType},
    image: {...image, ...app.image},
    fnc: {...app.fnc},
  }) as KitTheme;
