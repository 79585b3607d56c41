import {View} from 'react-native';
import {currentTime} from '@/core/clock';
import {toDate} from '@/core/lib/dates/dates';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';
import {holidayKeys} from '../base/calendar/monthGrid';
import {startOfDay} from '../base/calendar/selection';
import {type DateLimits, parseDateLimits, shiftDate} from '../base/dateLimits';
import {lazyCalendar} from '../base/lazyCalendar';
import {memoField} from '../base/memoField';
import {useLazyDialog} from '../base/useLazyDialog';
import {useMoveToFirstDate} from '../base/useMoveToFirstDate';
import {useTodayRefusal} from '../base/useTodayRefusal';
import {ValueButton} from '../base/ValueButton';
import {useCoverStartCheck} from '../calendar/useCoverStartCheck';
import {Icon} from '../pieces/Icon';
import {useStyles, useTheme} from '../theme/KuvProvider';
import type {KitTheme} from '../theme/theme';
import {Caption} from './Caption';
import {type FieldProps, isRequired, isTypingAllowed} from './fieldProps';
import {fieldStyles} from './styles';

const CalendarModal = lazyCalendar(async () => (await import('../calendar/CalendarModal')).CalendarModal);

type DateProps = FieldProps & Pick<FormField, 'firstDate' | 'lastDate' | 'initialDate' | 'holidays' | 'holidayMode'>;

/**
 * Fields that accept Sundays and holidays: the expiry date of an ID card, and the dates of a journey. For all other
 * fields, the server checks the tapped days.
 */
const HOLIDAY_FIELDS = ['id_expire_date', 'start_date', 'end_date'];

/**
 * Returns the first and last date that a field accepts. `date_warranty` must be after `start_date`, and a journey can't
 * end before `start_date`.
 */
function fieldLimits({refs, firstDate, lastDate}: DateProps, startDate: unknown): DateLimits {
  const limits = parseDateLimits({firstDate, lastDate});
  const start = toDate(startDate) ?? undefined;
  if (refs === 'date_warranty' && start) return {...limits, first: shiftDate(start, 1)};
  if (refs === 'end_date' && firstDate === 'travelStart') return {...limits, first: start};
  return limits;
}

/** Returns the range of selectable days, and the day at which the calendar opens. */
function calendarRange({refs, value, initialDate}: DateProps, {first, last}: DateLimits) {
  const now = currentTime();
  const earliest = first ?? now;
  // The default day can't be before the first date, as the user may confirm it immediately.
  const openingDay = first && first > now ? first : now;
  return {
    initialDate: toDate(value) ?? initialDate ?? openingDay,
    // For `end_date`, keeps the time of day: if the start of a journey has one, the journey can't end on the same day.
    minDate: refs === 'end_date' ? earliest : startOfDay(earliest),
    maxDate: last ?? now,
  };
}

const calendarColors = ({color}: KitTheme) => ({
  selectedDateBackgroundColor: color.red_solf,
  changeYearModalColor: color.red_solf,
  confirmButtonColor: color.red_solf,
  weekDaysColor: color.red_main,
});

const DateField = memoField(({startDate, ...props}: DateProps & {startDate: unknown}) => {
  const {refs, value, item, label, format, holidays = [], holidayMode, onChangeText} = props;
  const theme = useTheme();
  const {color} = theme;
  const styles = useStyles(fieldStyles);
  const checkDay = useCoverStartCheck();
  const takesHolidays = HOLIDAY_FIELDS.includes(refs);
  const todayRefusal = useTodayRefusal(takesHolidays ? undefined : checkDay);
  const calendar = useLazyDialog();
  const limits = fieldLimits(props, startDate);
  const isEditable = isTypingAllowed(props);

  useMoveToFirstDate(refs, value, limits.first, (ref, day) => onChangeText?.(ref, day, item));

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
          {...calendarRange(props, limits)}
          language="th"
          holiday={holidayKeys(holidays)}
          holidayMode={holidayMode !== false}
          textHoliday="วันหยุด"
          over={todayRefusal}
          takesHolidays={takesHolidays}
          colorOptions={calendarColors(theme)}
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

/**
 * A date field with a calendar that marks holidays. If the answer is two or more days before the first allowed date, it
 * is replaced by that date.
 */
export const DateV2 = ({state, ...props}: DateProps & {state?: ValueMap}) => (
  <DateField {...props} startDate={state?.start_date} />
);
