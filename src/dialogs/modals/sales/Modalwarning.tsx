import {type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {startReadingTimer} from '@/core/startReadingTimer';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

/** The warning closes after twice the `period`, which is in milliseconds. */
export type ModalwarningHandle = ModalHandle<[text: string, period: number]>;

interface ModalwarningProps {
  ref?: Ref<ModalwarningHandle>;
  /** Called after the warning has closed. */
  onModalHide?: () => void;
}

/** A warning that closes automatically. */
export function Modalwarning({ref, onModalHide}: ModalwarningProps) {
  const dialog = useDialog<[text: string, period: number]>('Modalwarning');
  const {visible, open, close, values} = dialog;
  const [text, period = 0] = values;
  const [count, setCount] = useState(1);

  useImperativeHandle(ref, () => ({
    openModal(...given) {
      // Doesn't restart the countdown of a warning that is already visible.
      if (!visible) setCount(1);
      open(...given);
    },
  }));
  useEffect(() => {
    if (!visible) return;
    return startReadingTimer(() => (count > 0 ? setCount(count - 1) : close()), period);
  }, [visible, count, period, close]);

  return (
    <DialogFrame dialog={dialog} onHidden={onModalHide}>
      <DialogCard>
        <DialogPicture source={icon.sad} size={200} />
        <Text style={styles.text_warning}>{text}</Text>
      </DialogCard>
    </DialogFrame>
  );
}
