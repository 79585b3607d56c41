import {View} from 'react-native';
import {normalize} from '@/core/scaling';
import {ICON_SIZE} from './barStyles';

/** An empty view that is as wide as the icon at the other end of a header, so that the title is centred. */
export const HeaderBlank = () => <View style={{width: ICON_SIZE, pointerEvents: 'none'}} />;

export const HeaderBlankIpad = () => <View style={{width: normalize(40)}} />;
