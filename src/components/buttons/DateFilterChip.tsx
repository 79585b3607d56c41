import {useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {calendarColors} from '@/components/pickers/calendarColors';
import {DatePickerModal} from '@/components/pickers/DatePickerModal';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

export interface DateFilterProps {
  /** Name of the filter. Passed to `onChange` together with the picked day. */
  refs?: string;
  /** The day by which the list is currently filtered, formatted for display. */
  value?: string;
  /** Shown while no day is selected. */
  titleDate?: string;
}

interface DateFilterChipProps extends DateFilterProps {
  tint: string;
  style?: StyleProp<ViewStyle>;
  /** Called with the name of the filter and the picked day, or with "clear" when the user removes the day. */
  onChange?: (refs: string, date?: Date) => void;
}

/** A chip for filtering a list by day. The parent stores the selected day. */
export function DateFilterChip({refs = '', value, titleDate, tint, style, onChange}: DateFilterChipProps) {
  const [isOpen, setOpen] = useState(false);
  const confirm = (date?: Date) => {
    setOpen(false);
    if (date) onChange?.(refs, date);
  };
  return (
    <Row style={[styles.chip, style]}>
      <Touchable onPress={() => setOpen(true)} style={styles.area}>
        <Text style={[styles.label, {color: tint}]}>{value || titleDate}</Text>
        {!value && <Glyph set="AntDesign" name="calendar" size={normalize(20)} color={tint} />}
      </Touchable>
      {!!value && (
        <Touchable onPress={() => onChange?.('clear')} style={styles.area} hitSlop={normalize(8)} aria-label="ล้างวันที่">
          <Glyph set="AntDesign" name="close-circle" size={normalize(20)} color={color.red_text_coupon} />
        </Touchable>
      )}
      <DatePickerModal
        isVisible={isOpen}
        mode="single"
        language="th"
        holidayMode={false}
        textHoliday="วันหยุด"
        colorOptions={calendarColors}
        onCancel={() => setOpen(false)}
        onConfirm={confirm}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  chip: {gap: normalize(8), paddingHorizontal: normalize(10), borderColor: color.primary_black},
  area: {flexDirection: 'row', alignItems: 'center', gap: normalize(8), paddingVertical: normalize(4)},
  label: {fontFamily: fontType.bold, fontSize: size.s18},
});
