/*
 * Gives the shared search bar the theme's picture and input font; both are set after the caller's
 * props and therefore override them.
 */
import type {ImageSourcePropType} from 'react-native';
import {normalize} from '@/core/scaling';
import {SearchBar, type SearchBarProps} from '../base/SearchBar';
import {useStyles, useTheme} from '../theme/KuvProvider';
import {fieldStyles} from './styles';

/** The search bar at the top of a list. */
export function InputSearch(props: SearchBarProps) {
  const {image} = useTheme();
  const {fontInput} = useStyles(fieldStyles);
  return (
    <SearchBar
      {...props}
      picture={image.img_navbar as ImageSourcePropType}
      textStyle={[fontInput, {fontSize: normalize(18)}]}
    />
  );
}
