import {useEffect} from 'react';
import {Keyboard} from 'react-native';
import DateTimePickerModal from 'react-native-modal-datetime-picker';

export interface DateDialogProps {
  visible: boolean;
  /** Date at which the picker opens. Ignored in browsers, except on iPhones and iPads, where users can't pick it. */
  date: Date;
  label?: string;
  /**
   * Called with each picked date. In browsers, also called with intermediate dates while the user is typing, and on
   * iPhones and iPads with `undefined` if the user resets the picker.
   */
  onPick: (date: Date | undefined) => void;
  /** Called when the dialog closes, whether or not a date was picked. */
  onClose: () => void;
}

/** The native date picker. In browsers, it opens at the element that contains this component. */
export function DateDialog({visible, date, onPick, onClose}: DateDialogProps) {
  // Takes the focus from a field behind the dialog, so that its keyboard doesn't open again when the dialog closes.
  useEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);
  return (
    <DateTimePickerModal
      isVisible={visible}
      mode="date"
      date={date}
      locale="th-TH"
      confirmTextIOS="ตกลง"
      cancelTextIOS="ยกเลิก"
      onConfirm={(day) => {
        onClose();
        onPick(day);
      }}
      onCancel={onClose}
    />
  );
}
