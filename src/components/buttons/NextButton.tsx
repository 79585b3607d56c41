import {StyleSheet, View} from 'react-native';
import {ButtonMain} from './ButtonMain';

interface NextButtonProps {
  title?: string;
  isComplete: boolean;
  onNext: () => void;
  /** Leads to what is missing. */
  showMissing: () => void;
}

/** Leads on from a form. The form is long: a tap on the grey button leads to the first place with something missing. */
export const NextButton = ({title = 'ถัดไป', isComplete, onNext, showMissing}: NextButtonProps) => (
  <View>
    <ButtonMain title={title} disabled={!isComplete} onPress={onNext} />
    {!isComplete && (
      <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} onResponderRelease={showMissing} />
    )}
  </View>
);
