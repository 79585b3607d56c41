import {View} from 'react-native';
import {normalize} from '@/core/scaling';

/** Empty vertical space, for example at the end of a page. */
export const Blank = ({height = 50}: {height?: number}) => <View style={{height: normalize(height)}} />;

export const EmptyHeight = ({height = 10}: {height?: number}) => <Blank height={height} />;

/** Empty placeholder for content that isn't rendered yet. */
export const Loading = () => <View />;
