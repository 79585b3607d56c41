import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {color} from '@/core/theme/color';
import type {FieldOption} from '@/core/types/form';
import {CurrentAnswerIcon} from '@/kit/base/options/CurrentAnswerIcon';
import {optionRow} from '@/kit/base/options/optionRow';
import {ariaCurrent} from '@/platform/ariaCurrent';
import {Text} from '@/platform/Text';
import {drawerRow} from './drawerRow';
import {memoRow} from './memoRow';

interface RenderSelectProps {
  item: FieldOption;
  index?: number;
  labelKey?: string;
  valueKey?: string;
  /** Name of the key that makes an option's label red. The key's value doesn't matter. */
  fontColor?: string;
  /** Type of the form field. "row" shows an option's value next to its label, unless the option has a `count`. */
  type?: string;
  /** Whether the option is the current answer. */
  isCurrent?: boolean;
  onPress?: () => void;
}

/** An option in `SelectForm`, the bottom sheet for selecting an answer. */
export const RenderSelect = memoRow(
  ({
    item,
    labelKey = 'label',
    valueKey = 'value',
    fontColor = 'fontColor',
    type,
    isCurrent,
    onPress,
  }: RenderSelectProps) => {
    const count = Number(item.count) ? item.count : undefined;
    return (
      <Touchable
        {...ariaCurrent(isCurrent)}
        onPress={() => onPress?.()}
        style={[drawerRow.row, optionRow.row, styles.ends]}
      >
        <Text style={[drawerRow.text, styles.label, fontColor in item && styles.red]}>{item[labelKey]}</Text>
        {count !== undefined && <Text style={[drawerRow.text, styles.red]}>{count}</Text>}
        {count === undefined && type === 'row' && <Text style={drawerRow.text}>{item[valueKey]}</Text>}
        {isCurrent && <CurrentAnswerIcon />}
      </Touchable>
    );
  },
);

const styles = StyleSheet.create({
  ends: {justifyContent: 'space-between'},
  label: {flex: 1},
  red: {color: color.red_main},
});
