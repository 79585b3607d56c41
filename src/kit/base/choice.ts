import type {GestureResponderEvent} from 'react-native';

/** What the option buttons of a form field take. They draw the caller's choice and keep none themselves. */
export interface ChoiceButtonProps {
  title?: string;
  sub_title?: string;
  active?: boolean;
  /** A unit or remark, shown in brackets after the title. */
  attach?: string | number;
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
}

/** Title and remark, whichever there are. The remark stays on one line. */
export const optionLabel = ({title, attach}: ChoiceButtonProps) =>
  [title, attach && `(${attach})`.replaceAll(' ', '\u00a0')].filter(Boolean).join(' ');
