import {View} from 'react-native';
import {normalize} from '@/core/scaling';
import {ICON_SIZE} from './barStyles';

/** As wide as the icon at the other end of a bar, which keeps the title in the middle. */
export const HeaderBlank = () => <View style={{width: ICON_SIZE, pointerEvents: 'none'}} />;

export const HeaderBlankIpad = () => <View style={{width: normalize(40)}} />;
