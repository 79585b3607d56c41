import {LayoutAnimation} from 'react-native';

/** Animates the next layout change. */
export const animationSlide = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
