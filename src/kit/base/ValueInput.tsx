import {type Ref, useEffectEvent, useLayoutEffect, useState} from 'react';
import {Platform, type StyleProp, type TextInputInstance, type TextInputProps, type TextStyle} from 'react-native';
import {normalizeLines, normalizeThaiText} from '@/core/lib/text/text';
import {
  handleCaretChange,
  restoreCaretPosition,
  selectAllAgainOnIos,
  selectAllOnFocusProps,
  selectOnFocusInBrowsers,
} from '@/platform/caret';
import {TextInput} from '@/platform/TextInput';
import {isMoneyFormat, shownText, type TextBoxState} from './shownText';

interface ValueInputProps extends Omit<TextInputProps, 'value'>, Pick<TextBoxState, 'format' | 'isGrouped'> {
  value?: unknown;
  focusStyle?: StyleProp<TextStyle>;
  ref?: Ref<TextInputInstance>;
}

const digits = {keyboardType: 'number-pad', returnKeyType: 'done'} as const;
/** Keyboards that can lack a decimal point on iPhones. Fields that may need one use `decimal-pad` instead. */
const keyboardsWithoutPoint: readonly unknown[] = ['phone-pad', 'numeric'];
/** Default keyboard settings by answer format. */
const keyboards: Readonly<Record<string, Pick<TextInputProps, 'keyboardType' | 'returnKeyType'> | undefined>> = {
  phone_number: {...digits, keyboardType: 'phone-pad'},
  money: {...digits, keyboardType: 'decimal-pad'},
  money_digit: {...digits, keyboardType: 'decimal-pad'},
  id_card: digits,
  email: {keyboardType: 'email-address'},
};

/** Normalises typed text, except for passwords. */
function parseTyped(typed: string, {secureTextEntry, multiline}: TextInputProps): string {
  if (secureTextEntry) return typed;
  return multiline ? normalizeLines(typed) : normalizeThaiText(typed);
}

/** The text box of a form field. `onChangeText` receives normalised text, except for passwords. */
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
    wasBlurred: false,
    lastTexts: [],
  });
  const {isFocused, lastTexts} = box;
  const shown = shownText(answer, {format, isGrouped, ...box});
  // An amount is selected on focus, so that typing replaces it. A second tap places the caret.
  const isAmount = isMoneyFormat(format);
  const keyboard = keyboards[format ?? ''];
  const lacksPoint =
    Platform.OS !== 'android' && (isAmount || !format) && keyboardsWithoutPoint.includes(props.keyboardType);
  // Selects the amount, unless the user has already typed a character, as can happen on slow phones. The next character
  // would replace it.
  const selectAmount = useEffectEvent(() => {
    if (isAmount && !lastTexts.length) selectAllAgainOnIos(shown.length);
  });
  useLayoutEffect(() => {
    if (isFocused) selectAmount();
  }, [isFocused]);
  const restoreCaret = useEffectEvent(() => {
    if (isFocused) restoreCaretPosition(shown);
  });
  useLayoutEffect(() => {
    if (lastTexts.length) restoreCaret();
  }, [lastTexts]);
  return (
    <TextInput
      {...(isAmount && selectAllOnFocusProps)}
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
        selectOnFocusInBrowsers(event, isAmount);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setBox((before) => ({...before, isFocused: false, wasBlurred: true, lastTexts: []}));
        onBlur?.(event);
      }}
    />
  );
}
