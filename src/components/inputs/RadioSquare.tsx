import {ButtonSquare} from '@/components/buttons/ButtonSquare';
import {Row} from '@/components/layout';
import {memoField} from '@/kit/base/memoField';
import {Text} from '@/platform/Text';
import {look} from './look';
import {choicesOf, OptionField, type OptionFieldProps} from './OptionField';

/** Small options beside the caption, which wrap; a unit may follow. */
export const RadioSquare = memoField((props: OptionFieldProps) => {
  const {label, lastword, btnStyle, fontInput} = props.item;
  return (
    <OptionField {...props}>
      <Row justifyContent="space-between" style={look.squaresLine}>
        {label ? <Text style={look.caption}>{label}</Text> : null}
        <Row style={look.squares}>
          {choicesOf(props).map(({key, choice}) => (
            <ButtonSquare key={key} {...choice} btnStyle={btnStyle} fontInput={fontInput} />
          ))}
        </Row>
        {lastword ? <Text style={look.caption}>{lastword}</Text> : null}
      </Row>
    </OptionField>
  );
});
