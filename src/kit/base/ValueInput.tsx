import {type Ref, useEffectEvent, useLayoutEffect, useState} from 'react';
import {Platform, type StyleProp, type TextInputInstance, type TextInputProps, type TextStyle} from 'react-native';
import {asRead, linesAsRead} from '@/core/lib/text/text';
import {keepCaret, putCaretBack, selectAgain, selectOnFocus, takesAllOnFocus} from '@/platform/keepCaret';
import {TextInput} from '@/platform/TextInput';
import {isMoney, shownText, type TextBox} from './shownText';

interface ValueInputProps extends Omit<TextInputProps, 'value'>, Pick<TextBox, 'format' | 'isGrouped'> {
  value?: unknown;
  focusStyle?: StyleProp<TextStyle>;
  ref?: Ref<TextInputInstance>;
}

const digits = {keyboardType: 'number-pad', returnKeyType: 'done'} as const;
/** Keyboards that have no point on an iPhone, the second one only in its browser. */
const pointless: readonly unknown[] = ['phone-pad', 'numeric'];
/** The keyboards for answers of a format, where the field doesn't name one. */
const keyboards: Readonly<Record<string, Pick<TextInputProps, 'keyboardType' | 'returnKeyType'> | undefined>> = {
  phone_number: {...digits, keyboardType: 'phone-pad'},
  money: {...digits, keyboardType: 'decimal-pad'},
  money_digit: {...digits, keyboardType: 'decimal-pad'},
  id_card: digits,
  email: {keyboardType: 'email-address'},
};

/** The answer for a typed text. A password stays as it was typed. */
function parseTyped(typed: string, {secureTextEntry, multiline}: TextInputProps): string {
  if (secureTextEntry) return typed;
  return multiline ? linesAsRead(typed) : asRead(typed);
}

/** The text box of a form field. Its answer is the text as it reads, and a password as it was typed. */
export function ValueInput({
  value,
  format,
  isGrouped,
  style,
  focusStyle,
  onFocus,
  onBlur,
  onChangeText,
  ...props
}: ValueInputProps) {
  const answer = value === undefined || value === null || value === false ? '' : String(value);
  const [box, setBox] = useState<Omit<TextBox, 'format' | 'isGrouped'>>({
    first: answer,
    isFocused: false,
    wasLeft: false,
    held: [],
  });
  const {isFocused, held} = box;
  const shown = shownText(answer, {format, isGrouped, ...box});
  // What is typed first takes the place of the sum that a box begins with, and a second tap puts the cursor into it.
  const isSum = isMoney(format);
  const keyboard = keyboards[format ?? ''];
  const lacksPoint = Platform.OS !== 'android' && (isSum || !format) && pointless.includes(props.keyboardType);
  // On a busy phone the first key may come with the focus. Selected now, it would be replaced by the next one.
  const selectSum = useEffectEvent(() => {
    if (isSum && !held.length) selectAgain(shown.length);
  });
  useLayoutEffect(() => {
    if (isFocused) selectSum();
  }, [isFocused]);
  const keepPlace = useEffectEvent(() => {
    if (isFocused) putCaretBack(shown);
  });
  useLayoutEffect(() => {
    if (held.length) keepPlace();
  }, [held]);
  return (
    <TextInput
      {...(isSum && takesAllOnFocus)}
      {...props}
      keyboardType={lacksPoint ? 'decimal-pad' : (props.keyboardType ?? keyboard?.keyboardType)}
      returnKeyType={props.returnKeyType ?? keyboard?.returnKeyType}
      value={shown}
      style={[style, isFocused && focusStyle]}
      onChange={keepCaret}
      onChangeText={(typed) => {
        setBox((before) => ({...before, held: [typed, shown]}));
        onChangeText?.(parseTyped(typed, props));
      }}
      onFocus={(event) => {
        setBox((before) => ({...before, isFocused: true}));
        selectOnFocus(event, isSum);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setBox((before) => ({...before, isFocused: false, wasLeft: true, held: []}));
        onBlur?.(event);
      }}
    />
  );
}
