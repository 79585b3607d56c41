import {observer} from 'mobx-react-lite';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type FlashMessage, openFlashMessage} from '@/core/alert/dropDownHolder';
import {isReadingPicture} from '@/core/device/readingPictures';
import {ButtonMain} from './ButtonMain';

interface NextButtonProps {
  title?: string;
  isComplete: boolean;
  isLoading?: boolean;
  /** Disables the button even if the form is complete, for example after the job has been submitted. */
  disabled?: boolean;
  onNext: () => void;
  /** Called when the user taps the button while the form is incomplete, to show what is missing. */
  showMissing: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A transparent overlay that handles presses on a disabled button, and can be focused by keyboard. It must be rendered
 * on top of the button, not inside it, because browsers don't send press events to the children of a disabled button.
 */
export const DisabledButtonArea = ({onPress}: {onPress: () => void}) => (
  <Pressable role="button" aria-label="ดูว่ายังขาดอะไร" onPress={onPress} style={styles.greyTap} />
);

/**
 * The button that submits a form or opens its next step. While the form is incomplete, the button is disabled, and a
 * tap on it shows what is missing. It is also disabled while a picked image is loading, as the form would otherwise be
 * sent without it.
 */
export const NextButton = observer((props: NextButtonProps) => {
  const {title = 'ถัดไป', isComplete, disabled, onNext, showMissing, style} = props;
  const isReading = isReadingPicture();
  const isLoading = props.isLoading || isReading;
  return (
    <View style={style}>
      <ButtonMain
        title={title}
        isLoading={isLoading}
        disabled={!isComplete || isLoading || disabled}
        onPress={onNext}
      />
      {!isComplete && !isReading && <DisabledButtonArea onPress={showMissing} />}
    </View>
  );
});

/** A warning to show, or a function to call, after a tap on the disabled button. Falsy if the form can be sent. */
export type DisabledReason = string | FlashMessage | (() => unknown) | false | undefined;

interface FormButtonProps extends Omit<NextButtonProps, 'isComplete' | 'showMissing'> {
  /** Why the form can't be sent yet. Falsy if it can. */
  disabledReason: DisabledReason;
}

/**
 * A `NextButton` that is disabled while there is a `disabledReason`. A tap then shows the reason, or calls it if it is
 * a function.
 */
export const FormButton = ({disabledReason, ...button}: FormButtonProps) => {
  const showMissing = () => {
    if (typeof disabledReason === 'function') disabledReason();
    else if (disabledReason)
      openFlashMessage(typeof disabledReason === 'string' ? {type: 'warn', header: disabledReason} : disabledReason);
  };
  return <NextButton {...button} isComplete={!disabledReason} showMissing={showMissing} />;
};

const styles = StyleSheet.create({greyTap: {...StyleSheet.absoluteFill, cursor: 'auto'}});
