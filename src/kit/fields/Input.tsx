/*
 * Renders the boxed and the underlined text field from one shared component. Typed text is cleaned
 * first, then measured against the length limits, and only then reported; the field holds no text
 * itself and shows the `value` it is given. The two exports differ in their styles and in whether
 * the value is formatted before it reaches `ValueInput`.
 */
import {View} from 'react-native';
import {isEmptyAnswer} from '@/core/forms/empty';
import {isMissingOrIncomplete} from '@/core/forms/missing';
import {convertStrToFormat, storesOnlyDigits, textCheckFormat} from '@/core/lib/text/formats';
import {memoField} from '../base/memoField';
import {ValueInput} from '../base/ValueInput';
import {useStyles, useTheme} from '../theme/KuvProvider';
import {Caption} from './Caption';
import {type FieldProps, isRequired, isTypingAllowed, looksEditable} from './fieldProps';
import {fieldStyles} from './styles';

/**
 * Only a default: `inputProp` is spread after it and can choose another keyboard.
 */
const digitKeyboard = {keyboardType: 'number-pad', returnKeyType: 'done'} as const;

/**
 * A text field. `onChangeText` receives the text as cleaned by `textCheckFormat`. Changes that would make the answer
 * too long are ignored.
 */
function TextField({isUnderlined, ...props}: FieldProps & {isUnderlined: boolean}) {
  const {refs, value, item, label, placeholder, rule, format, onChangeText} = props;
  // `maxLength` is kept from the native input, which would count the raw text. `handleTyping`
  // applies it to the cleaned answer instead.
  const {numPlus, styleType, maxLength: inputMaxLength, ...inputProp} = props.inputProp ?? {};
  const styles = useStyles(fieldStyles);
  const {color} = useTheme();
  const isAlerting = isMissingOrIncomplete({...props, ref: refs}, value, props.anyLength);

  // Cleans typed and stored text alike, so that their lengths can be compared.
  const parseAnswer = (text: string) => textCheckFormat(refs, text, props);
  const handleTyping = (typed: string) => {
    const answer = parseAnswer(typed);
    // The smallest limit decides, and a limit that is missing or 0 doesn't count. With limits of
    // 13 and 10, an answer of 11 characters is too long.
    const isTooLong = [rule?.length, props.maxLength, inputMaxLength].some((limit) => limit && answer.length > limit);
    // Allows the user to shorten an answer that is already too long.
    const isShorter = answer.length < parseAnswer(String(value ?? '')).length;
    // With a limit of 5 and a stored answer of 8 characters, deleting one is reported although 7
    // is still too long, but adding one is not.
    if (!isTooLong || isShorter) onChangeText?.(refs, answer, item);
  };

  return (
    <View style={[styles.containerInputLabel, props.containerInputStyle]}>
      <Caption label={label} isRequired={isRequired(props)} style={props.labelStyle} />
      <ValueInput
        aria-label={label ?? placeholder}
        secureTextEntry={refs === 'password'}
        {...(storesOnlyDigits(refs) && digitKeyboard)}
        {...inputProp}
        value={isUnderlined ? convertStrToFormat(value, format) : value}
        format={format}
        editable={isTypingAllowed(props)}
        placeholder={placeholder}
        placeholderTextColor={color.gray_2}
        autoCapitalize="none"
        autoCorrect={false}
        onChangeText={handleTyping}
        focusStyle={isUnderlined ? styles.focusedUnderline : styles.focused}
        style={[
          isUnderlined ? styles.input_custom : styles.input,
          isEmptyAnswer(value) && styles.hint,
          props.valueStyle,
          !looksEditable(props) && styles.readOnly,
          isUnderlined ? styles.styleInputCustom : styles.styleInput,
          isAlerting && styles.styleInputAlert,
          props.inputStyle,
        ]}
      />
    </View>
  );
}

export const Input = memoField((props: FieldProps) => <TextField {...props} isUnderlined={false} />);

/** An underlined text field. Amounts keep their display format even while the user is typing. */
export const InputCustom = memoField((props: FieldProps) => <TextField {...props} isUnderlined />);
