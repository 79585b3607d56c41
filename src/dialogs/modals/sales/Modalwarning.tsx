import {type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

/** A text, and half the time in milliseconds that it stays. */
export type ModalwarningHandle = ModalHandle<[text: string, period: number]>;

interface ModalwarningProps {
  ref?: Ref<ModalwarningHandle>;
  /** Called once it has closed itself. */
  onModalHide?: () => void;
}

/** A warning that closes by itself. */
export function Modalwarning({ref, onModalHide}: ModalwarningProps) {
  const dialog = useDialog<[string, number]>('Modalwarning');
  const {visible, open, close, values} = dialog;
  const end = useRef<ReturnType<typeof setTimeout>>(undefined);
  const onHide = useRef(onModalHide);
  onHide.current = onModalHide;

  useImperativeHandle(ref, () => ({
    openModal(text = '', period = 0) {
      open(text, period);
      // While it shows, another text doesn't make it stay longer.
      if (visible) return;
      clearTimeout(end.current);
      end.current = setTimeout(() => {
        close();
        onHide.current?.();
      }, 2 * period);
    },
  }));
  useEffect(() => () => clearTimeout(end.current), []);

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard>
        <DialogPicture source={icon.sad} size={200} />
        <Text style={styles.text_warning}>{values[0]}</Text>
      </DialogCard>
    </DialogFrame>
  );
}
