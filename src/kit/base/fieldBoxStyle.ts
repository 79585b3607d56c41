import type {ViewStyle} from 'react-native';

/**
 * Style of the outer container of a form field. Fields in a row share the width, and their boxes are aligned even if
 * their captions differ in height. Doesn't use `flex: 1`, as browsers could then give fields in a column the same
 * height.
 */
export const fieldBoxStyle: ViewStyle = {
  width: '100%',
  flexShrink: 1,
  alignSelf: 'stretch',
  justifyContent: 'flex-end',
};
