import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {ButtonMain} from './ButtonMain';

interface NextButtonProps {
  title?: string;
  isComplete: boolean;
  isLoading?: boolean;
  onNext: () => void;
  /** Leads to what is missing. */
  showMissing: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Takes the taps on a grey button, which hears none itself. */
export const GreyTap = ({onPress}: {onPress: () => void}) => (
  <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} onResponderRelease={onPress} />
);

/** Leads on from a form. A tap on the grey button leads to the first answer that is missing. */
export const NextButton = ({title = 'ถัดไป', isComplete, isLoading, onNext, showMissing, style}: NextButtonProps) => (
  <View style={style}>
    <ButtonMain title={title} disabled={!isComplete || isLoading} isLoading={isLoading} onPress={onNext} />
    {!isComplete && <GreyTap onPress={showMissing} />}
  </View>
);
