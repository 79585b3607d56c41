import type {GestureResponderEvent} from 'react-native';

/** Common props of the option buttons in form fields. */
export interface ChoiceButtonProps {
  title?: string;
  sub_title?: string;
  active?: boolean;
  /** A unit or remark, shown in brackets after the title. */
  attach?: string | number;
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
}

/** Returns the title, followed by `attach` in brackets if set. Non-breaking spaces keep the brackets on one line. */
export const optionLabelWithRemark = ({title, attach}: ChoiceButtonProps) =>
  [title, attach && `(${attach})`.replaceAll(' ', '\u00a0')].filter(Boolean).join(' ');
