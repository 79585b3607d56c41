import {StyleSheet} from 'react-native';

/**
 * Style of an image that fills its parent, including the padding. With a width and height of 100%, phones would leave
 * out the padding. Without `auto`, a bundled image would have its original size.
 */
export const imageFill = {...StyleSheet.absoluteFill, width: 'auto', height: 'auto'} as const;
