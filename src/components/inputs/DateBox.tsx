import {isMissingOrIncomplete} from '@/core/forms/missing';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {FormField} from '@/core/types/form';
import {ValueButton} from '@/kit/base/ValueButton';
import {Glyph} from '@/platform/Glyph';
import {isEditable} from './fieldProps';
import {inputStyles} from './inputStyles';

interface DateBoxProps {
  item: FormField;
  value: unknown;
  isUnderlined?: boolean;
  onPress: () => void;
}

/** The box with the date of a field. Pressing it opens the date picker. */
export const DateBox = ({item, value, isUnderlined, onPress}: DateBoxProps) => {
  const editable = isEditable(item);
  return (
    <ValueButton
      label={item.label}
      text={convertStrToFormat(value, item.format)}
      disabled={!editable}
      onPress={onPress}
      style={[
        isUnderlined ? inputStyles.underline : inputStyles.box,
        isUnderlined && isMissingOrIncomplete(item, value) && inputStyles.alertUnderline,
        !editable && {backgroundColor: color.place},
      ]}
      textStyle={[inputStyles.value, isUnderlined && {textAlign: 'right'}, !editable && {color: color.gray}]}
    >
      {!isUnderlined && (
        <Glyph set="Entypo" name="calendar" size={normalize(16)} color={editable ? color.red_main : color.gray} />
      )}
    </ValueButton>
  );
};
