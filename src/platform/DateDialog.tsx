import DateTimePickerModal from 'react-native-modal-datetime-picker';

export interface DateDialogProps {
  visible: boolean;
  /** The day on which it opens. */
  date: Date;
  label?: string;
  /** Gets each day that is picked. In a browser a date that is typed passes through others. */
  onPick: (date: Date) => void;
  /** The dialog has ended, with a choice or without. */
  onClose: () => void;
}

/** The platform's own date picker. In a browser it opens at the element around it. */
export const DateDialog = ({visible, date, onPick, onClose}: DateDialogProps) => (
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
