import {Dimensions, PixelRatio} from 'react-native';

/** The size on which every screen is designed. */
const DESIGN_WIDTH = 375;
const DESIGN_HEIGHT = 812;

// Read once: turning the phone or resizing the window later changes no size.
export const {width, height} = uprightWindow();

const hasRoom = (window: {width: number}) => window.width >= 600;

/** Whether the window has room for the layouts of tablets. */
export const isTablet = hasRoom({width});

/** Whether that has changed since: a foldable was opened or closed. */
export const isRefolded = () => hasRoom(uprightWindow()) !== isTablet;

/** A horizontal design size, fitted to the window's width. */
export const scale = (n: number) => (width / DESIGN_WIDTH) * n;

/** A vertical design size, fitted to the window's height. */
export const verticalScale = (n: number) => (height / DESIGN_HEIGHT) * n;

/** `scale`, rounded to the nearest physical pixel and then to the nearest whole number. */
export const normalize = (n: number) => Math.round(PixelRatio.roundToNearestPixel(scale(n)));

/**
 * The window of the upright app. A tablet may lie on its side while the app starts, which turns only then. A phone that
 * gives another app the upper half of its screen has a low window, but none that turns.
 */
function uprightWindow() {
  const {width, height} = Dimensions.get('window');
  const screen = Dimensions.get('screen');
  return width > height && screen.width > screen.height ? {width: height, height: width} : {width, height};
}
