/*
 * Draws a checklist field row by row and reports each tick to the parent, without keeping state
 * itself. A label serves as React key, as `ref` of the checkbox and as key in `value`, so it must
 * be unique within the list.
 */
import {StyleSheet, View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FormField} from '@/core/types/form';
import {memoField} from '@/kit/base/memoField';

interface DiseaseCheckProps {
  /**
   * Its `data` must be a list of rows with at least one item each, as the first label is the key
   * of the row. The cast below doesn't check this at run time.
   */
  item: FormField;
  /** The ticked options, keyed by label. */
  value: Readonly<Record<string, true>>;
  onCheck: (label: string, isTicked: boolean) => void;
}

/** A checklist of illnesses or symptoms, with one or two per row. */
export const DiseaseCheck = memoField(({item, value, onCheck}: DiseaseCheckProps) => (
  <View style={styles.list}>
    <HeadLine title={item.label} />
    {(item.data as readonly {rowsitems: {label: string}[]}[]).map(({rowsitems}) => (
      <Row key={rowsitems[0].label} alignItems="stretch" style={styles.line}>
        {rowsitems.map(({label}) => (
          <CheckboxCustom
            key={label}
            item={{ref: label, label, labelStyle: styles.label}}
            value={value[label]}
            onChangeText={onCheck}
            style={styles.option}
          />
        ))}
      </Row>
    ))}
  </View>
));

/**
 * `flex: 1` shares a row equally, so a single option takes the full width.
 */
const styles = StyleSheet.create({
  list: {marginTop: normalize(16)},
  line: {gap: normalize(8)},
  option: {flex: 1, minHeight: normalize(44)},
  label: {...fontStyle.Medium16, color: color.gray_input},
});
