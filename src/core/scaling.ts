import {Dimensions, PixelRatio} from 'react-native';

/** The size on which every screen is designed. */
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;

// Read once: turning the phone or resizing the window later changes no size.
export const {width, height} = uprightWindow();

/** Whether the window has room for the layouts of tablets. */
export const isTablet = width >= 600;

/** A horizontal design size, fitted to the window's width. */
export const scale = (n: number) => (width / DESIGN_WIDTH) * n;

/** A vertical design size, fitted to the window's height. */
export const verticalScale = (n: number) => (height / DESIGN_HEIGHT) * n;

/** `scale`, rounded to the nearest physical pixel and then to the nearest whole number. */
export const normalize = (n: number) => Math.round(PixelRatio.roundToNearestPixel(scale(n)));

/** The app stands upright, even when it was opened on a tablet that lies on its side. */
function uprightWindow() {
  const window = Dimensions.get('window');
  return {width: Math.min(window.width, window.height), height: Math.max(window.width, window.height)};
}
