import type {ViewStyle} from 'react-native';

/**
 * The outer box of a form field. Side by side the fields share the width, and their boxes stand on one line whatever
 * the captions need. (With `flex: 1` a browser would also give fields that stand one below the other one height.)
 */
export const fieldBoxStyle: ViewStyle = {
  width: '100%',
  flexShrink: 1,
  alignSelf: 'stretch',
  justifyContent: 'flex-end',
};
