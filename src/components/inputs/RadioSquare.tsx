/*
 * Puts the options of a field on one line with its label and unit; the options wrap if they need
 * more width. `createFieldButtons` gives each option its button props and reports a pick under the
 * field's `ref`, while `OptionField` adds the box and the radio group role.
 */
import {ButtonSquare} from '@/components/buttons/ButtonSquare';
import {Row} from '@/components/layout';
import {memoField} from '@/kit/base/memoField';
import {Text} from '@/platform/Text';
import {inputStyles} from './inputStyles';
import {createFieldButtons, OptionField, type OptionFieldProps} from './OptionField';

/** A field with small options between its label and a unit (`lastword`). */
export const RadioSquare = memoField((props: OptionFieldProps) => {
  // An empty `label` or `lastword` renders no element, so the line has no gap for it.
  const {label, lastword, btnStyle, fontInput} = props.item;
  return (
    <OptionField {...props}>
      <Row justifyContent="space-between" style={inputStyles.squaresLine}>
        {label ? <Text style={inputStyles.caption}>{label}</Text> : null}
        <Row style={inputStyles.squares}>
          {createFieldButtons(props).map(({key, buttonProps}) => (
            <ButtonSquare key={key} {...buttonProps} btnStyle={btnStyle} fontInput={fontInput} />
          ))}
        </Row>
        {lastword ? <Text style={inputStyles.caption}>{lastword}</Text> : null}
      </Row>
    </OptionField>
  );
});
