import DateTimePickerModal from 'react-native-modal-datetime-picker';

export interface DateDialogProps {
  visible: boolean;
  /** The day on which it opens. */
  date: Date;
  label?: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

/** The platform's own date picker. In a browser it opens at the element around it. */
export const DateDialog = ({visible, date, onConfirm, onCancel}: DateDialogProps) => (
  <DateTimePickerModal
    isVisible={visible}
    mode="date"
    date={date}
    locale="th-TH"
    confirmTextIOS="ตกลง"
    cancelTextIOS="ยกเลิก"
    onConfirm={onConfirm}
    onCancel={onCancel}
  />
);
