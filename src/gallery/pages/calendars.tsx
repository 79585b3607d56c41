/*
 * Opens one calendar at a time from a list of buttons and shows the days that were confirmed. The
 * title of a button is also the identifier of its calendar: pressing stores it in `open`, and each
 * modal compares `open` with its own title. Confirming or cancelling clears it again. The
 * provider's theme carries a `POST` that answers locally, in place of the one from `AppTheme`.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {DatePickerModal} from '@/components/pickers/DatePickerModal';
import {PagedCalendar} from '@/components/pickers/PagedCalendar';
import {delay} from '@/core/clock';
import {AppTheme} from '@/core/theme/appTheme';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {CalendarModal} from '@/kit/calendar/CalendarModal';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {Text} from '@/platform/Text';

/**
 * Sunday is tested first, so a Sunday that is also the first of a month counts as `sunday`: 1
 * September 2024 is such a day. An ordinary day gives an empty string, which the caller treats as
 * no holiday.
 */
function holidayType(day: Date) {
  if (day.getDay() === 0) return 'sunday';
  return day.getDate() === 1 ? 'holiday' : '';
}

/** Simulates the server's check for holidays, with a delay. Sundays and the first day of each month are holidays. */
const POST = async (_: string, body: object): Promise<ResponseEnvelope> => {
  await delay(600);
  // A `full_day` that can't be parsed gives an invalid date, whose day numbers are NaN. Neither
  // test matches then, and the answer is no holiday.
  const type = holidayType(new Date((body as OpenRecord).full_day));
  return {success: true, message: '', result: {status_holiday: !!type, text_holiday: {type}}};
};

/**
 * Copies both levels, the theme and its `fnc`, so that only `POST` differs here and `AppTheme`
 * itself stays unchanged. `POST` must come after the spread, or the original would win.
 */
const theme = {...AppTheme, fnc: {...AppTheme.fnc, POST}};
/**
 * Months count from 0 in this constructor, so 4 means May and the 2 used further down means March.
 */
const may = new Date(2024, 4, 15);
/**
 * Colours for the first calendar only; the others get no `colorOptions`.
 */
const red = {
  selectedDateBackgroundColor: color.red_solf,
  confirmButtonColor: color.red_solf,
  weekDaysColor: color.red_main,
};

/** The calendars of date fields and date filters. */
export default function Calendars() {
  // Title of the open calendar, or an empty string when none is open. The titles in the button
  // list and in the `isVisible` tests must match exactly, or a button opens nothing.
  const [open, setOpen] = useState('');
  const [picked, setPicked] = useState('');
  const close = () => setOpen('');
  // Takes one day or several, so the single and range calendars can share it. A range from 7 to 16
  // May 2024 reads `7/5/2567 - 16/5/2567`, as the Thai locale counts years in the Buddhist era. A
  // missing day is joined as empty text.
  const confirm = (...days: (Date | undefined)[]) => {
    setPicked(days.map((day) => day?.toLocaleDateString('th-TH')).join(' - '));
    close();
  };
  return (
    <KuvProvider theme={theme}>
      <View style={{padding: 20}}>
        <Text style={fontStyle.Regular18}>เลือก: {picked}</Text>
        {['วันคุ้มครอง', 'ช่วงวัน', 'วันกรอง', 'English', 'วันโอนเงิน'].map((title) => (
          <ButtonMain key={title} title={title} onPress={() => setOpen(title)} />
        ))}
        <CalendarModal
          isVisible={open === 'วันคุ้มครอง'}
          mode="single"
          language="th"
          initialDate={may}
          minDate={new Date(2024, 4, 8)}
          holiday={['2024-5-1', '2024-5-22', '2024-5-6']}
          holidayMode
          over={{type: 'over18', time: '18:00'}}
          colorOptions={red}
          onConfirm={confirm}
          onCancel={close}
        />
        <CalendarModal
          isVisible={open === 'ช่วงวัน'}
          mode="range"
          language="th"
          initialDate={may}
          startDate={new Date(2024, 4, 7)}
          endDate={new Date(2024, 4, 16)}
          onConfirm={confirm}
          onCancel={close}
        />
        <DatePickerModal
          isVisible={open === 'วันกรอง'}
          mode="single"
          language="th"
          initialDate={new Date(2025, 2, 31)}
          onConfirm={confirm}
          onCancel={close}
        />
        <CalendarModal
          isVisible={open === 'English'}
          mode="single"
          language="en"
          initialDate={may}
          over={{}}
          onConfirm={confirm}
          onCancel={close}
        />
        <ModalFrame visible={open === 'วันโอนเงิน'} onClose={close}>
          <PagedCalendar type="date_start" lastDate={new Date()} _ref="date_warranty" onPress={confirm} />
        </ModalFrame>
      </View>
    </KuvProvider>
  );
}
