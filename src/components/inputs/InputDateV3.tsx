import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Row} from '@/components/layout';
import {currentTime} from '@/core/clock';
import {memoField} from '@/kit/base/memoField';
import {DateDialog} from '@/platform/DateDialog';
import {Caption} from './Caption';
import {DateBox} from './DateBox';
import {answerKey, type FieldProps} from './fieldProps';
import {inputStyles} from './inputStyles';

/**
 * A date field with the date picker of the OS or the browser. The picker always opens on the current date, and ignores
 * `firstDate` and `lastDate`.
 */
export const InputDateV3 = memoField(({item, value, containerStyle, onChangeText}: FieldProps) => {
  const [isOpen, setOpen] = useState(false);
  const [initialDate] = useState(currentTime);
  return (
    <Row style={[inputStyles.field, styles.line, containerStyle]}>
      <Caption label={item.label} />
      <DateBox item={item} value={value} isUnderlined onPress={() => setOpen(true)} />
      <View style={styles.dialog}>
        <DateDialog
          visible={isOpen}
          date={initialDate}
          label={item.label}
          onPick={(date) => onChangeText?.(answerKey(item), date)}
          onClose={() => setOpen(false)}
        />
      </View>
    </Row>
  );
});

const styles = StyleSheet.create({
  line: {alignItems: 'center', justifyContent: 'center'},
  // Placed at the lower edge of the date box, because browsers open their date picker at this element.
  dialog: {position: 'absolute', right: 0, bottom: 0, width: '45%', height: 1},
});
