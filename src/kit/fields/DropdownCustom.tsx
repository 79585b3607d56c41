/*
 * Shows the stored answer in a button that looks like an input, and leaves the picking to its
 * owner. A press only calls `onPress`; the owner opens the sheet, stores the choice and passes it
 * back as `value`. The border turns to the alert style while the answer is missing or incomplete.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {isMissingOrIncomplete} from '@/core/forms/missing';
import {normalize} from '@/core/scaling';
import {memoField} from '../base/memoField';
import {ValueButton} from '../base/ValueButton';
import {Icon} from '../pieces/Icon';
import {useStyles, useTheme} from '../theme/KuvProvider';
import {Caption} from './Caption';
import {type FieldProps, isRequired, looksEditable} from './fieldProps';
import {fieldStyles} from './styles';

interface DropdownCustomProps extends FieldProps {
  /**
   * Applied before `containerInputStyle`, which wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
  /** Opens the sheet with the options. */
  onPress?: () => void;
}

/** A field whose answer is picked from a bottom sheet. Displays the stored answer without formatting it. */
export const DropdownCustom = memoField((props: DropdownCustomProps) => {
  // Without a `label`, the placeholder becomes the button's accessible name; it isn't displayed as
  // text. A null answer shows as empty text, but 0 shows as "0".
  const {label, placeholder, value, onPress} = props;
  const styles = useStyles(fieldStyles);
  const {color} = useTheme();
  // One flag decides whether the button can be pressed, whether it has the read-only style, and
  // the colour of the arrow.
  const isEditable = looksEditable(props);
  return (
    <View style={[styles.containerInputLabel, props.style, props.containerInputStyle]}>
      <Caption label={label} isRequired={isRequired(props)} style={props.labelStyle} />
      <ValueButton
        label={label ?? placeholder}
        text={String(value ?? '')}
        disabled={!isEditable}
        onPress={onPress}
        style={[
          styles.styleInput,
          isMissingOrIncomplete(props, value) && styles.styleInputAlert,
          !isEditable && styles.readOnly,
        ]}
        textStyle={[styles.fontInput, props.valueStyle]}
      >
        <Icon
          iconType="Entypo"
          iconName="chevron-down"
          iconSize={normalize(16)}
          iconColor={isEditable ? color.red_main : color.gray}
        />
      </ValueButton>
    </View>
  );
});
