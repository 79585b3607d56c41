import {ButtonList} from '@/components/buttons/ButtonList';
import {memoField} from '@/kit/base/memoField';
import {Caption} from './Caption';
import {choicesOf, OptionField, type OptionFieldProps} from './OptionField';

/** One option a line, with its picture. */
export const RadioListCustom = memoField((props: OptionFieldProps) => (
  <OptionField {...props}>
    <Caption label={props.item.label} isRequire={props.item.isRequire} />
    {choicesOf(props).map(({key, option, choice}) => (
      <ButtonList key={key} {...choice} icon={option.icon} />
    ))}
  </OptionField>
));
