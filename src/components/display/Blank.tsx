import {View} from 'react-native';
import {normalize} from '@/core/scaling';

/** Empty space between blocks. */
export const Blank = ({height = 50}: {height?: number}) => <View style={{height: normalize(height)}} />;

export const EmptyHeight = ({height = 10}: {height?: number}) => <Blank height={height} />;

/** Stands where a page or list has not loaded yet. */
export const Loading = () => <View />;
