import {useEffect, useRef, useState} from 'react';
import {currentTime} from '@/core/clock';
import {isSet} from '@/core/forms/given';
import type {HolidayResponse} from '@/core/lib/dates/coverDates';
import {dateText} from '@/core/lib/dates/dates';
import {type CoverDateWarning, textWarning} from '@/core/lib/dates/holidayCheck';
import {getFailureMessage} from '@/core/net/request';
import {startReadingTimer} from '@/core/startReadingTimer';
import {type CalendarMode, type CalendarSelection, selectDay, startOfDay} from './selection';

const WARNING_MS = 3000;
/** Time in milliseconds for which the arrows ignore further presses. */
const ARROW_LOCK_MS = 300;
/** Time until the closing animation of the calendar has finished. */
const CLOSING_MS = 300;

export interface CalendarInput {
  mode: CalendarMode;
  initialDate?: Date;
  startDate?: Date;
  endDate?: Date;
  /** Called with the selected day, or in range mode with the first and the last day. */
  onConfirm?: (date: Date, endDate?: Date) => void;
  onCancel?: () => void;
  /** Asks the server whether a day ("YYYY-MM-DD") can be selected. If omitted, days aren't checked. */
  checkDay?: (day: string) => Promise<HolidayResponse>;
}

type DayWarning = Pick<CoverDateWarning, 'message' | 'description'>;

/** Like `useState`, but resets the value to `undefined` after `duration` milliseconds. */
function useTemporary<T>(duration: number) {
  const [value, setValue] = useState<T>();
  useEffect(() => {
    if (value === undefined) return;
    return startReadingTimer(() => setValue(undefined), duration);
  }, [value, duration]);
  return [value, setValue] as const;
}

/** Returns a warning if the server rejects a day or the request fails. */
async function fetchWarning(
  day: Date,
  checkDay: NonNullable<CalendarInput['checkDay']>,
): Promise<DayWarning | undefined> {
  try {
    const {success, result} = await checkDay(dateText(day));
    const isRefused = success && (result?.text_holiday?.type || isSet(result?.status_holiday));
    return isRefused ? textWarning(result.text_holiday ?? {}, dateText(day)) : undefined;
  } catch (failure) {
    return {message: `* ไม่สามารถเลือกวันที่ (${dateText(day, 'DD-MM-YYYY')})`, description: getFailureMessage(failure)};
  }
}

const firstOfMonth = (date: Date) => new Date(date.getFullYear(), date.getMonth(), 1);

function initialSelection({mode, initialDate, startDate, endDate}: CalendarInput): CalendarSelection {
  if (mode === 'single') return {date: startOfDay(initialDate ?? currentTime())};
  return {startDate: startDate && startOfDay(startDate), endDate: endDate && startOfDay(endDate)};
}

/** Manages the displayed month and the selected days of a calendar. */
export function useCalendar(input: CalendarInput) {
  const {mode, initialDate, onConfirm, onCancel, checkDay} = input;
  const [month, setMonth] = useState(() => firstOfMonth(initialDate ?? currentTime()));
  const [selection, setSelection] = useState(() => initialSelection(input));
  const [confirmedSelection, setConfirmedSelection] = useState(selection);
  const [warning, setWarning] = useTemporary<DayWarning>(WARNING_MS);
  const [isLocked, setLocked] = useTemporary<boolean>(ARROW_LOCK_MS);
  /** The tapped day that the server is still checking. */
  const [pendingDay, setPendingDay] = useState<Date>();
  const checkCount = useRef(0);
  const resetTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resetTimer.current), []);

  /**
   * Selects a day, unless `checkDay` rejects it. If the user taps another day during the check, the first day isn't
   * selected.
   */
  async function tap(day: Date) {
    const next = selectDay(mode, selection, day);
    if (!checkDay) return setSelection(next);
    if (day.getTime() === pendingDay?.getTime()) return;

    checkCount.current++;
    const check = checkCount.current;
    setPendingDay(day);
    // Clears the selection with which the calendar was opened. Otherwise, the user could confirm it by mistake if the
    // tapped day is rejected.
    if (selection === confirmedSelection) setSelection({});

    const refusal = await fetchWarning(day, checkDay);
    if (check !== checkCount.current) return;
    setPendingDay(undefined);
    if (refusal) setWarning(refusal);
    else setSelection(next);
  }

  /** Resets the calendar to a selection after the closing animation. */
  function resetTo(newSelection: CalendarSelection) {
    checkCount.current++;
    setPendingDay(undefined);
    clearTimeout(resetTimer.current);
    resetTimer.current = setTimeout(() => {
      setSelection(newSelection);
      setMonth(firstOfMonth(newSelection.date ?? newSelection.startDate ?? initialDate ?? currentTime()));
    }, CLOSING_MS);
  }

  function cancel() {
    onCancel?.();
    resetTo(confirmedSelection);
  }

  function confirm() {
    const {date, startDate, endDate = startDate} = selection;
    const first = date ?? startDate;
    if (!first) return cancel();
    if (mode === 'single') onConfirm?.(first);
    else onConfirm?.(first, endDate);
    setConfirmedSelection(selection);
    resetTo(selection);
  }

  function step(months: number) {
    if (isLocked) return;
    setMonth(new Date(month.getFullYear(), month.getMonth() + months, 1));
    setLocked(true);
  }

  const showYear = (year: number) => setMonth(new Date(year, month.getMonth(), 1));

  return {month, step, showYear, selection, pendingDay, tap, warning, confirm, cancel};
}
