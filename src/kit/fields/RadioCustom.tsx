import {View} from 'react-native';
import {memoField} from '../base/memoField';
import {optionChoices} from '../base/optionChoices';
import {ButtonSelect} from '../pieces/ButtonSelect';
import {useStyles} from '../theme/KuvProvider';
import {Caption} from './Caption';
import {type FieldProps, isRequired} from './fieldProps';
import {fieldStyles} from './styles';

/** Options side by side. */
export const RadioCustom = memoField((props: FieldProps) => {
  const {refs, value, item, label, data, rule, onChangeText} = props;
  const styles = useStyles(fieldStyles);
  if (rule?.disabled) return <View />;
  const choices = optionChoices(data, value, (picked) => onChangeText?.(refs, picked, item));
  return (
    <View role="radiogroup" aria-label={label} style={[styles.containerInputLabel, props.containerInputStyle]}>
      <Caption label={label} isRequired={isRequired(props)} style={[styles.label, props.labelStyle]} />
      <View style={styles.options}>
        {choices.map(({key, option, choice}) => !option.hidden && <ButtonSelect key={key} {...choice} />)}
      </View>
    </View>
  );
});
