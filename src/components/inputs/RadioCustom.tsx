import {ButtonSelect} from '@/components/buttons/ButtonSelect';
import {Row} from '@/components/layout';
import {memoField} from '@/kit/base/memoField';
import {Caption} from './Caption';
import {inputStyles} from './inputStyles';
import {createFieldButtons, OptionField, type OptionFieldProps} from './OptionField';

/** A field with its options side by side. */
export const RadioCustom = memoField((props: OptionFieldProps) => (
  <OptionField {...props}>
    <Caption label={props.item.label} isRequire={props.item.isRequire} />
    <Row alignItems="stretch" style={inputStyles.options}>
      {createFieldButtons(props).map(
        ({key, option, buttonProps}) => !option.hidden && <ButtonSelect key={key} {...buttonProps} />,
      )}
    </Row>
  </OptionField>
));
