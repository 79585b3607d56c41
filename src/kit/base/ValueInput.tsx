import {type Ref, useState} from 'react';
import type {StyleProp, TextInputInstance, TextInputProps, TextStyle} from 'react-native';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {keepCaret, keepSelection} from '@/platform/keepCaret';
import {TextInput} from '@/platform/TextInput';

interface ValueInputProps extends Omit<TextInputProps, 'value'> {
  value?: unknown;
  /**
   * How the value is shown once the box has been left; until then, and while it is typed in, it is shown as stored. A
   * phone number has its dashes from the start, as everywhere else, and so has what follows from another answer.
   */
  format?: string;
  focusStyle?: StyleProp<TextStyle>;
  ref?: Ref<TextInputInstance>;
}

const digits = {keyboardType: 'number-pad', returnKeyType: 'done'} as const;
/** The keyboards for answers of a format, where the field doesn't name one. */
const keyboards: Readonly<Record<string, Pick<TextInputProps, 'keyboardType' | 'returnKeyType'> | undefined>> = {
  phone_number: {...digits, keyboardType: 'phone-pad'},
  money: {...digits, keyboardType: 'decimal-pad'},
  money_digit: {...digits, keyboardType: 'decimal-pad'},
  id_card: digits,
  email: {keyboardType: 'email-address'},
};

/** The text box of a form field. Phones leave a blank behind a word that they suggest: it goes when the box is left. */
export function ValueInput({value, format, style, focusStyle, onFocus, onBlur, ...props}: ValueInputProps) {
  const [phase, setPhase] = useState<'fresh' | 'filled' | 'focused' | 'left'>('fresh');
  const text = value === undefined || value === null || value === false ? '' : String(value);
  const [first] = useState(text);
  const keyboard = keyboards[format ?? ''];
  const isWritten = phase === 'left' || (phase === 'fresh' && (format === 'phone_number' || text !== first));
  return (
    <TextInput
      {...props}
      keyboardType={props.keyboardType ?? keyboard?.keyboardType}
      returnKeyType={props.returnKeyType ?? keyboard?.returnKeyType}
      value={isWritten && format ? convertStrToFormat(text, format) : text}
      style={[style, phase === 'focused' && focusStyle]}
      onChange={keepCaret}
      onChangeText={(typed) => {
        // A browser fills in boxes that have no focus.
        if (phase === 'fresh') setPhase('filled');
        return props.onChangeText?.(typed);
      }}
      onFocus={(event) => {
        setPhase('focused');
        keepSelection(event);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setPhase('left');
        const isTyped = props.editable !== false && !props.secureTextEntry;
        if (isTyped && text !== text.trim()) props.onChangeText?.(text.trim());
        onBlur?.(event);
      }}
    />
  );
}
