import {View} from 'react-native';
import {calendarColors} from '@/components/pickers/calendarColors';
import {toDate} from '@/core/lib/dates/dates';
import {CHECK_HOLIDAY} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {holidayKeys} from '@/kit/base/calendar/monthGrid';
import {midnight} from '@/kit/base/calendar/selection';
import {dateLimits} from '@/kit/base/dateLimits';
import {laterCalendar} from '@/kit/base/laterCalendar';
import {memoField} from '@/kit/base/memoField';
import {useFirstDay} from '@/kit/base/useFirstDay';
import {useOpenings} from '@/kit/base/useOpenings';
import {useTodayRecord} from '@/kit/base/useTodayRecord';
import {Caption} from './Caption';
import {DateBox} from './DateBox';
import {type FieldProps, refOf} from './fieldProps';
import {look} from './look';

const DatePickerModal = laterCalendar(async () => (await import('@/components/pickers/DatePickerModal')).default);

const checkDay = (full_day: string) => POST(CHECK_HOLIDAY, {full_day});

/** A day out of the calendar with the holidays. An answer that lies before the first day is moved to it. */
export const InputDateV2 = memoField(({item, value, containerStyle, onChangeText}: FieldProps) => {
  const {label, isRequire, holidays = sessionStore.holiday ?? [], holidayMode, initialDate} = item;
  const {first, last} = dateLimits(item);
  const today = useTodayRecord(checkDay);
  const calendar = useOpenings();

  useFirstDay(refOf(item), value, first, (ref, day) => onChangeText?.(ref, day, item));

  return (
    <View style={[look.field, containerStyle]}>
      <Caption label={label} isRequire={isRequire} />
      <DateBox item={item} value={value} onPress={calendar.open} />
      {calendar.count > 0 && (
        <DatePickerModal
          key={calendar.count}
          isVisible={calendar.isOpen}
          mode="single"
          initialDate={toDate(value) ?? initialDate ?? first}
          minDate={first && midnight(first)}
          maxDate={last}
          language="th"
          holiday={holidayKeys(holidays)}
          holidayMode={holidayMode !== false}
          textHoliday="วันหยุด"
          over={today}
          colorOptions={calendarColors}
          onFail={calendar.close}
          onCancel={calendar.close}
          onConfirm={(day) => {
            calendar.close();
            onChangeText?.(refOf(item), day);
          }}
        />
      )}
    </View>
  );
});
