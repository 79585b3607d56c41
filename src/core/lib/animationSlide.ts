import {LayoutAnimation} from 'react-native';

/** Animates the next layout change on Android and iOS. */
export const animationSlide = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
