import {observer} from 'mobx-react-lite';
import {ActivityIndicator, type ActivityIndicatorProps, Platform} from 'react-native';
import {isLoadingCardShown} from '@/core/alert/loadingCards';
import {normalize} from '@/core/scaling';

/** Size of a large spinner. Scales with the layout, except on iOS, which only supports two sizes. */
export const LARGE_SPINNER = Platform.OS === 'ios' ? 'large' : normalize(36);

/** A loading indicator. While a `LoadingCard` is visible, the spinner is hidden but keeps its space. */
export const Spinner = observer(({size, ...props}: ActivityIndicatorProps) => (
  <ActivityIndicator {...props} size={size === 'large' ? LARGE_SPINNER : size} animating={!isLoadingCardShown()} />
));
