import {LayoutAnimation} from 'react-native';

/** Lets the next change of layout slide into place. */
export const animationSlide = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
