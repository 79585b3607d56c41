import {View} from 'react-native';
import {calendarColors} from '@/components/pickers/calendarColors';
import {toDate} from '@/core/lib/dates/dates';
import {CHECK_HOLIDAY} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {holidayKeys} from '@/kit/base/calendar/monthGrid';
import {startOfDay} from '@/kit/base/calendar/selection';
import {parseDateLimits} from '@/kit/base/dateLimits';
import {lazyCalendar} from '@/kit/base/lazyCalendar';
import {memoField} from '@/kit/base/memoField';
import {useLazyDialog} from '@/kit/base/useLazyDialog';
import {useMoveToFirstDate} from '@/kit/base/useMoveToFirstDate';
import {useTodayRefusal} from '@/kit/base/useTodayRefusal';
import {Caption} from './Caption';
import {DateBox} from './DateBox';
import {answerKey, type FieldProps} from './fieldProps';
import {inputStyles} from './inputStyles';

const DatePickerModal = lazyCalendar(async () => (await import('@/components/pickers/DatePickerModal')).default);

const checkDay = (full_day: string) => POST(CHECK_HOLIDAY, {full_day});

/** A date field whose calendar marks holidays, unless `holidayMode` is `false`. */
export const InputDateV2 = memoField(({item, value, containerStyle, onChangeText}: FieldProps) => {
  const {label, isRequire, holidays = sessionStore.holiday ?? [], holidayMode, initialDate} = item;
  const {first, last} = parseDateLimits(item);
  const todayRefusal = useTodayRefusal(checkDay);
  const calendar = useLazyDialog();

  useMoveToFirstDate(answerKey(item), value, first, (ref, day) => onChangeText?.(ref, day, item));

  return (
    <View style={[inputStyles.field, containerStyle]}>
      <Caption label={label} isRequire={isRequire} />
      <DateBox item={item} value={value} onPress={calendar.open} />
      {calendar.count > 0 && (
        <DatePickerModal
          key={calendar.count}
          isVisible={calendar.isOpen}
          mode="single"
          initialDate={toDate(value) ?? initialDate ?? first}
          minDate={first && startOfDay(first)}
          maxDate={last}
          language="th"
          holiday={holidayKeys(holidays)}
          holidayMode={holidayMode !== false}
          textHoliday="วันหยุด"
          over={todayRefusal}
          colorOptions={calendarColors}
          onFail={calendar.close}
          onCancel={calendar.close}
          onConfirm={(day) => {
            calendar.close();
            onChangeText?.(answerKey(item), day);
          }}
        />
      )}
    </View>
  );
});
