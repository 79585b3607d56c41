import {observer} from 'mobx-react-lite';
import {ActivityIndicator, type ActivityIndicatorProps, Platform} from 'react-native';
import {isLoadingCardShown} from '@/core/alert/loadingCards';
import {normalize} from '@/core/scaling';

/** On a tablet it grows with everything else; iOS has two sizes only. */
export const LARGE_SPINNER = Platform.OS === 'ios' ? 'large' : normalize(36);

/** Turns while something is on its way. Under a loading card, which tells the same, only its place is left. */
export const Spinner = observer(({size, ...props}: ActivityIndicatorProps) => (
  <ActivityIndicator {...props} size={size === 'large' ? LARGE_SPINNER : size} animating={!isLoadingCardShown()} />
));
