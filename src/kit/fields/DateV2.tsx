import {View} from 'react-native';
import {currentTime} from '@/core/clock';
import {toDate} from '@/core/lib/dates/dates';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';
import {holidayKeys} from '../base/calendar/monthGrid';
import {midnight} from '../base/calendar/selection';
import {type DateLimits, dateLimits, laterDate} from '../base/dateLimits';
import {laterCalendar} from '../base/laterCalendar';
import {memoField} from '../base/memoField';
import {useFirstDay} from '../base/useFirstDay';
import {useOpenings} from '../base/useOpenings';
import {useTodayRecord} from '../base/useTodayRecord';
import {ValueButton} from '../base/ValueButton';
import {Icon} from '../pieces/Icon';
import {useStyles, useTheme} from '../theme/KuvProvider';
import {Caption} from './Caption';
import {acceptsTyping, type FieldProps, isRequired} from './fieldProps';
import {fieldStyles} from './styles';

const CalendarModal = laterCalendar(async () => (await import('../calendar/CalendarModal')).CalendarModal);

type DateProps = FieldProps & Pick<FormField, 'firstDate' | 'lastDate' | 'initialDate' | 'holidays' | 'holidayMode'>;

/**
 * The day printed on an ID card and those of a journey can be Sundays and holidays. The payment asks on which day the
 * cover starts.
 */
const HOLIDAY_TAKERS = ['id_expire_date', 'start_date', 'end_date'];

/** The limits of a field, some of which follow the answer to `start_date`. */
function limitsOf({refs, firstDate, lastDate}: DateProps, startDate: unknown): DateLimits {
  const limits = dateLimits({firstDate, lastDate});
  const start = toDate(startDate) ?? undefined;
  if (refs === 'date_warranty' && start) return {...limits, first: laterDate(start, 1)};
  if (refs === 'end_date' && firstDate === 'travelStart') return {...limits, first: start};
  return limits;
}

const DateField = memoField(({startDate, ...props}: DateProps & {startDate: unknown}) => {
  const {refs, value, item, label, format, holidays = [], holidayMode, initialDate, onChangeText} = props;
  const {color, fnc} = useTheme();
  const styles = useStyles(fieldStyles);
  const takesHolidays = HOLIDAY_TAKERS.includes(refs);
  const today = useTodayRecord(
    takesHolidays ? undefined : async (full_day) => fnc.POST!(fnc.CHECK_HOLIDAY!, {full_day}),
  );
  const calendar = useOpenings();
  const {first, last} = limitsOf(props, startDate);
  const now = currentTime();
  const isEditable = acceptsTyping(props);

  useFirstDay(refs, value, first, (ref, day) => onChangeText?.(ref, day, item));

  return (
    <View style={[styles.containerInputLabel, props.containerInputStyle]}>
      <Caption label={label} isRequired={isRequired(props)} style={props.labelStyle} />
      <ValueButton
        label={label}
        text={convertStrToFormat(value, format)}
        disabled={!isEditable}
        onPress={calendar.open}
        style={[styles.styleInput, {backgroundColor: isEditable ? color.white : color.place}]}
        textStyle={[styles.fontInput, !isEditable && {color: color.gray}, props.valueStyle]}
      >
        <Icon
          iconType="Entypo"
          iconName="calendar"
          iconSize={normalize(16)}
          iconColor={isEditable ? color.red_main : color.gray}
        />
      </ValueButton>
      {calendar.count > 0 && (
        <CalendarModal
          key={calendar.count}
          isVisible={calendar.isOpen}
          mode="single"
          // Not before the first day: what the calendar opens on can be confirmed as it is.
          initialDate={toDate(value) ?? initialDate ?? (first && first > now ? first : now)}
          // A journey may end on the day on which it starts only when the start has no time of day.
          minDate={refs === 'end_date' ? (first ?? now) : midnight(first ?? now)}
          maxDate={last ?? now}
          language="th"
          holiday={holidayKeys(holidays)}
          holidayMode={holidayMode !== false}
          textHoliday="วันหยุด"
          over={today}
          takesHolidays={takesHolidays}
          colorOptions={{
            selectedDateBackgroundColor: color.red_solf,
            changeYearModalColor: color.red_solf,
            confirmButtonColor: color.red_solf,
            weekDaysColor: color.red_main,
          }}
          onFail={calendar.close}
          onCancel={calendar.close}
          onConfirm={(day) => {
            calendar.close();
            onChangeText?.(refs, day, item);
          }}
        />
      )}
    </View>
  );
});

/** A day out of the calendar with the holidays. An answer that lies before the first day is moved to it. */
export const DateV2 = ({state, ...props}: DateProps & {state?: ValueMap}) => (
  <DateField {...props} startDate={state?.start_date} />
);
