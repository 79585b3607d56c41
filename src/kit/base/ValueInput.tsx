import {type Ref, useEffectEvent, useLayoutEffect, useState} from 'react';
import {Platform, type StyleProp, type TextInputInstance, type TextInputProps, type TextStyle} from 'react-native';
import {normalizeLines, normalizeText} from '@/core/lib/text/text';
import {
  handleCaretChange,
  restoreCaretPosition,
  selectAllAgain,
  selectAllOnFocusProps,
  selectOnFocus,
} from '@/platform/caret';
import {TextInput} from '@/platform/TextInput';
import {isMoneyFormat, shownText, type TextBoxState} from './shownText';

interface ValueInputProps extends Omit<TextInputProps, 'value'>, Pick<TextBoxState, 'format' | 'isGrouped'> {
  value?: unknown;
  focusStyle?: StyleProp<TextStyle>;
  ref?: Ref<TextInputInstance>;
}

const digits = {keyboardType: 'number-pad', returnKeyType: 'done'} as const;
/** Keyboards that have no point on an iPhone, the second one only in its browser. */
const keyboardsWithoutPoint: readonly unknown[] = ['phone-pad', 'numeric'];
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
  return multiline ? normalizeLines(typed) : normalizeText(typed);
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
  const [box, setBox] = useState<Omit<TextBoxState, 'format' | 'isGrouped'>>({
    initialAnswer: answer,
    isFocused: false,
    wasLeft: false,
    lastTexts: [],
  });
  const {isFocused, lastTexts} = box;
  const shown = shownText(answer, {format, isGrouped, ...box});
  // What is typed first takes the place of the sum that a box begins with, and a second tap puts the cursor into it.
  const isSum = isMoneyFormat(format);
  const keyboard = keyboards[format ?? ''];
  const lacksPoint =
    Platform.OS !== 'android' && (isSum || !format) && keyboardsWithoutPoint.includes(props.keyboardType);
  // On a busy phone the first key may come with the focus. Selected now, it would be replaced by the next one.
  const selectSum = useEffectEvent(() => {
    if (isSum && !lastTexts.length) selectAllAgain(shown.length);
  });
  useLayoutEffect(() => {
    if (isFocused) selectSum();
  }, [isFocused]);
  const restoreCaret = useEffectEvent(() => {
    if (isFocused) restoreCaretPosition(shown);
  });
  useLayoutEffect(() => {
    if (lastTexts.length) restoreCaret();
  }, [lastTexts]);
  return (
    <TextInput
      {...(isSum && selectAllOnFocusProps)}
      {...props}
      keyboardType={lacksPoint ? 'decimal-pad' : (props.keyboardType ?? keyboard?.keyboardType)}
      returnKeyType={props.returnKeyType ?? keyboard?.returnKeyType}
      value={shown}
      style={[style, isFocused && focusStyle]}
      onChange={handleCaretChange}
      onChangeText={(typed) => {
        setBox((before) => ({...before, lastTexts: [typed, shown]}));
        onChangeText?.(parseTyped(typed, props));
      }}
      onFocus={(event) => {
        setBox((before) => ({...before, isFocused: true}));
        selectOnFocus(event, isSum);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setBox((before) => ({...before, isFocused: false, wasLeft: true, lastTexts: []}));
        onBlur?.(event);
      }}
    />
  );
}
