import {View} from 'react-native';
import {normalize} from '@/core/scaling';

export const HeaderRight = () => <View style={{paddingRight: normalize(12)}} />;
