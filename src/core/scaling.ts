import {Dimensions, PixelRatio, Platform} from 'react-native';

/** The screen size for which the layouts were designed. */
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;

// Read only once, so that sizes stay the same when the device is rotated or the window is resized.
export const {width, height} = uprightWindow();

const hasRoom = (windowWidth: number) => windowWidth >= 600;

/** Whether the window is wide enough for the tablet layouts. */
export const isTablet = hasRoom(width);

/** Like `width`, but read again, as the window may have been resized since the app's start. */
export const uprightWidth = () => uprightWindow().width;

/**
 * Whether the layout for `width` also suits a window that is `otherWidth` wide. On iOS, the widths may differ by less
 * than 15 %. On Android, where users can't resize the window freely, both only have to be phone widths or both tablet
 * widths. A stricter limit could restart the app when a landscape screen temporarily widens a tablet's window.
 */
export const suitsWidth = (otherWidth: number) =>
  Platform.OS === 'ios' ? Math.abs(otherWidth / width - 1) < 0.15 : hasRoom(otherWidth) === isTablet;

/** Scales a horizontal size from the designs to the width of the window. */
export const scale = (n: number) => (width / DESIGN_WIDTH) * n;

/** Scales a vertical size from the designs to the height of the window. */
export const verticalScale = (n: number) => (height / DESIGN_HEIGHT) * n;

/** Like `scale`, but rounded to the nearest physical pixel and then to the nearest whole number. */
export const normalize = (n: number) => Math.round(PixelRatio.roundToNearestPixel(scale(n)));

/**
 * Returns the width of one of `count` equal columns in a row that wraps. Slightly less than the exact share, as the
 * phone apps don't tolerate rounding errors and would otherwise move the last column to the next row at some screen
 * widths.
 */
export const columnWidth = (count: number) => `${100 / count - 0.01}%` as const;

/** Returns the size of the window for an upright device, even if the device is in landscape orientation. */
function uprightWindow() {
  const {width, height} = Dimensions.get('window');
  const screen = Dimensions.get('screen');
  // Also checks the screen, as the window of an upright phone can be wider than high in split-screen mode.
  return width > height && screen.width > screen.height ? {width: height, height: width} : {width, height};
}
