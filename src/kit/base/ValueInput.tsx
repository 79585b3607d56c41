import {type Ref, useEffectEvent, useLayoutEffect, useState} from 'react';
import {Platform, type StyleProp, type TextInputInstance, type TextInputProps, type TextStyle} from 'react-native';
import {ungrouped} from '@/core/lib/text/digits';
import {convertStrToFormat, typedMoney} from '@/core/lib/text/formats';
import {keepCaret, keepsTyped, selectAgain, selectOnFocus, takesAllOnFocus} from '@/platform/keepCaret';
import {TextInput} from '@/platform/TextInput';

interface ValueInputProps extends Omit<TextInputProps, 'value'> {
  value?: unknown;
  /**
   * How the value is shown once the box has been left; until then, and while it is typed in, it is shown as stored. On
   * phones only amounts and dates change so when they are typed in.
   * Phone numbers and dates are shown so from the start, as everywhere else, and so is what follows from another answer.
   */
  format?: string;
  /** An amount that has its commas also while it is typed in. */
  isGrouped?: boolean;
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

const formedAtOnce = ['phone_number', 'date'];

/** Whether two texts differ only in case, blanks, dashes or the kind of their digits. */
const isAlike = (one: string, other: string) => ungrouped(one).toLowerCase() === ungrouped(other).toLowerCase();

/**
 * The text box of a form field. Phones leave a blank behind a word that they suggest. It stands in the box until that is
 * left, as another word may follow, but is never part of the answer. A password may begin or end with one. The point of
 * an amount stands there in the same way, with decimals that the answer doesn't take: without them the next digit would
 * make the whole number longer.
 */
export function ValueInput({
  value,
  format,
  isGrouped = false,
  style,
  focusStyle,
  onFocus,
  onBlur,
  onChangeText,
  ...props
}: ValueInputProps) {
  const [isFocused, setFocused] = useState(false);
  const [wasLeft, setLeft] = useState(false);
  // What was typed, and what the box showed before, which comes back when an answer is refused.
  const [held, hold] = useState<readonly string[]>([]);
  const [typed = ''] = held;
  const text = value === undefined || value === null || value === false ? '' : String(value);
  const [first] = useState(text);
  // What is typed first takes the place of the sum that a box begins with, and a second tap puts the cursor into it.
  const isSum = isGrouped || format?.startsWith('money') === true;
  const keyboard = keyboards[format ?? ''];
  const lacksPoint = Platform.OS !== 'android' && (isSum || !format) && pointless.includes(props.keyboardType);
  // A browser fills in boxes that have no focus. What else changes there follows from another answer.
  const isGiven = !typed && text !== first;
  const isWritten = wasLeft || formedAtOnce.includes(format ?? '') || isGrouped || isGiven;
  const beingTyped = isGrouped ? typedMoney(text) : text;
  const formatted = isWritten && format ? convertStrToFormat(text, format) : beingTyped;
  const staysTyped = keepsTyped && isFocused && !isSum;
  const written = isFocused && !(staysTyped && isAlike(formatted, text)) ? beingTyped : formatted;
  const isUnfinished =
    typed.trim() === text ||
    // Browsers tell no cursor of an e-mail address, which would end up behind it without the blank.
    (format === 'email' && typed.replace(/\s/g, '') === text) ||
    (format?.startsWith('money') && typed.replace(/\.[\d.]*$/, '') === beingTyped);
  const kept = staysTyped ? held.find((each) => isAlike(each, text)) : undefined;
  const shown = kept ?? (typed !== text && isUnfinished ? typed : written);
  // On a busy phone the first key may come with the focus. Selected now, it would be replaced by the next one.
  const selectSum = useEffectEvent(() => isSum && !held.length && selectAgain(shown.length));
  useLayoutEffect(() => {
    if (isFocused) selectSum();
  }, [isFocused]);
  return (
    <TextInput
      {...(isSum && takesAllOnFocus)}
      {...props}
      keyboardType={lacksPoint ? 'decimal-pad' : (props.keyboardType ?? keyboard?.keyboardType)}
      returnKeyType={props.returnKeyType ?? keyboard?.returnKeyType}
      value={shown}
      style={[style, isFocused && focusStyle]}
      onChange={keepCaret}
      onChangeText={(changed) => {
        hold([changed, shown]);
        onChangeText?.(props.secureTextEntry ? changed : changed.trim());
      }}
      onFocus={(event) => {
        setFocused(true);
        selectOnFocus(event, isSum);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        setLeft(true);
        hold([]);
        onBlur?.(event);
      }}
    />
  );
}
