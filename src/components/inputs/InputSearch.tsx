import {size} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {SearchBar, type SearchBarProps} from '@/kit/base/SearchBar';

/** The search bar at the top of list screens. */
export const InputSearch = (props: SearchBarProps) => (
  <SearchBar {...props} picture={image.img_navbar2} textStyle={{fontSize: size.input}} />
);
