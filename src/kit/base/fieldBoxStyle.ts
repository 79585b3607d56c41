import type {ViewStyle} from 'react-native';

/**
 * Style of a field's outer container, which aligns the boxes of fields in a row. Don't use `flex: 1` instead: in
 * browsers, fields in a column could then all have the same height.
 */
export const fieldBoxStyle: ViewStyle = {
  width: '100%',
  flexShrink: 1,
  alignSelf: 'stretch',
  justifyContent: 'flex-end',
};
