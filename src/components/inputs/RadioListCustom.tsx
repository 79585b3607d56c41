import {ButtonList} from '@/components/buttons/ButtonList';
import {memoField} from '@/kit/base/memoField';
import {Caption} from './Caption';
import {createFieldButtons, OptionField, type OptionFieldProps} from './OptionField';

/** A field with one option per line. Options can have an image. */
export const RadioListCustom = memoField((props: OptionFieldProps) => (
  <OptionField {...props}>
    <Caption label={props.item.label} isRequire={props.item.isRequire} />
    {createFieldButtons(props).map(({key, option, buttonProps}) => (
      <ButtonList key={key} {...buttonProps} icon={option.icon} />
    ))}
  </OptionField>
));
