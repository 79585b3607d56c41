import {observer} from 'mobx-react-lite';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type FlashMessage, openFlashMessage} from '@/core/alert/dropDownHolder';
import {isReadingPicture} from '@/core/device/readingPictures';
import {ButtonMain} from './ButtonMain';

interface NextButtonProps {
  title?: string;
  isComplete: boolean;
  isLoading?: boolean;
  /** Something that the user sees keeps it grey, such as a job that was sent. */
  disabled?: boolean;
  onNext: () => void;
  /** Leads to what is missing. */
  showMissing: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Takes the presses on a grey button, which hears none itself and is passed over by the keyboard. It lies over it: in a
 * browser nothing inside hears any.
 */
export const DisabledButtonArea = ({onPress}: {onPress: () => void}) => (
  <Pressable role="button" aria-label="ดูว่ายังขาดอะไร" onPress={onPress} style={styles.greyTap} />
);

/**
 * Leads on from a form. A tap on the grey button leads to the first answer that is missing. It waits for a picture that
 * is still being read: without it the form would go with an older one, or with none.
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

/** What the user is told who presses a grey button, or what is done for them. */
export type DisabledReason = string | FlashMessage | (() => unknown) | false | undefined;

interface FormButtonProps extends Omit<NextButtonProps, 'isComplete' | 'showMissing'> {
  /** Why the form can't be sent yet. */
  disabledReason: DisabledReason;
}

/** The same below a form that is in sight as a whole: the grey button tells what is missing. */
export const FormButton = ({disabledReason, ...button}: FormButtonProps) => {
  const showMissing = () => {
    if (typeof disabledReason === 'function') disabledReason();
    else if (disabledReason)
      openFlashMessage(typeof disabledReason === 'string' ? {type: 'warn', header: disabledReason} : disabledReason);
  };
  return <NextButton {...button} isComplete={!disabledReason} showMissing={showMissing} />;
};

const styles = StyleSheet.create({greyTap: {...StyleSheet.absoluteFill, cursor: 'auto'}});
