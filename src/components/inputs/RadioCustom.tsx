import {ButtonSelect} from '@/components/buttons/ButtonSelect';
import {Row} from '@/components/layout';
import {memoField} from '@/kit/base/memoField';
import {Caption} from './Caption';
import {look} from './look';
import {choicesOf, OptionField, type OptionFieldProps} from './OptionField';

/** Options side by side. */
export const RadioCustom = memoField((props: OptionFieldProps) => (
  <OptionField {...props}>
    <Caption label={props.item.label} isRequire={props.item.isRequire} />
    <Row alignItems="stretch" style={look.options}>
      {choicesOf(props).map(({key, option, choice}) => !option.hidden && <ButtonSelect key={key} {...choice} />)}
    </Row>
  </OptionField>
));
