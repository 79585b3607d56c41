import {observer} from 'mobx-react-lite';
import {ActivityIndicator, type ActivityIndicatorProps} from 'react-native';
import {isLoadingCardShown} from '@/core/alert/loadingCards';

/** Turns while something is on its way. Under a loading card, which tells the same, only its place is left. */
export const Spinner = observer((props: ActivityIndicatorProps) => (
  <ActivityIndicator {...props} animating={!isLoadingCardShown()} />
));
