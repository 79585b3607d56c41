import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {Row} from '@/components/layout';
import {isMissingOrIncomplete} from '@/core/forms/missing';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {FormField} from '@/core/types/form';
import {memoField} from '@/kit/base/memoField';
import {ValueButton} from '@/kit/base/ValueButton';
import {Glyph} from '@/platform/Glyph';
import {Caption} from './Caption';
import {answerKey, type FieldProps, isEditable} from './fieldProps';
import {inputStyles} from './inputStyles';

export interface DropdownProps extends Omit<FieldProps, 'onChangeText'> {
  btnStyle?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  /** Called when the user presses the field, to show its options. */
  onPress?(item: FormField, data: FormField['data']): void;
}

/**
 * A field whose options open in a sheet. Displays `value` itself, not the label of the matching option. Has no width
 * or margin of its own; `DropdownCustom` adds those of a form field.
 */
export const DropdownCustomNoFlex = memoField(
  ({item, value, containerStyle, btnStyle, fontStyle, onPress, onLayout}: DropdownProps) => {
    const {label, placeholder, data, format, inputProp, isRequire} = item;
    const editable = isEditable(item);
    const isUnderlined = inputProp?.styleType === 'underline';
    const isAlerting = isMissingOrIncomplete(item, value);
    const Frame = isUnderlined ? Row : View;
    return (
      <Frame style={containerStyle} onLayout={onLayout && ((event) => onLayout(event, answerKey(item)))}>
        <Caption label={label} isRequire={isRequire && !isUnderlined} />
        <ValueButton
          label={label || placeholder}
          text={convertStrToFormat(value, format)}
          disabled={!editable}
          onPress={() => onPress?.(item, data)}
          style={[
            isUnderlined ? inputStyles.underline : inputStyles.box,
            isAlerting && (isUnderlined ? inputStyles.alertUnderline : inputStyles.alertBox),
            !isUnderlined && !editable && inputStyles.readOnly,
            btnStyle,
          ]}
          textStyle={[inputStyles.value, isUnderlined && {textAlign: 'right'}, fontStyle]}
        >
          {!isUnderlined && (
            <Glyph
              set="Entypo"
              name="chevron-down"
              size={normalize(16)}
              color={editable ? color.red_main : color.gray}
            />
          )}
        </ValueButton>
      </Frame>
    );
  },
);

export const DropdownCustom = ({containerStyle, ...props}: DropdownProps) => (
  <DropdownCustomNoFlex {...props} containerStyle={[inputStyles.field, containerStyle]} />
);
