import {StyleSheet, View} from 'react-native';
import {ButtonMain} from './ButtonMain';

interface NextButtonProps {
  title?: string;
  isComplete: boolean;
  onNext: () => void;
  /** Leads to what is missing. */
  showMissing: () => void;
}

/** Takes the taps on a grey button, which hears none itself. */
export const GreyTap = ({onPress}: {onPress: () => void}) => (
  <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} onResponderRelease={onPress} />
);

/** Leads on from a form. The form is long: a tap on the grey button leads to the first place with something missing. */
export const NextButton = ({title = 'ถัดไป', isComplete, onNext, showMissing}: NextButtonProps) => (
  <View>
    <ButtonMain title={title} disabled={!isComplete} onPress={onNext} />
    {!isComplete && <GreyTap onPress={showMissing} />}
  </View>
);
