import {useEffect, useRef, useState} from 'react';
import {currentTime} from '@/core/clock';
import {isSet} from '@/core/forms/given';
import {dateText} from '@/core/lib/dates/dates';
import {textWarning} from '@/core/lib/dates/holidayCheck';
import {messageOf} from '@/core/net/request';
import type {ResponseEnvelope} from '@/core/types/records';
import {type CalendarMode, type CalendarSelection, choose, midnight} from './selection';

const WARNING_SHOWN = 3000;
const ARROWS_LOCKED = 300;
/** By then the picker has closed, and nobody sees it change. */
const CLOSED = 300;

export interface CalendarInput {
  mode: CalendarMode;
  initialDate?: Date;
  startDate?: Date;
  endDate?: Date;
  /** Gets the chosen day; in range mode the first and the last one. */
  onConfirm?: (date: Date, endDate?: Date) => void;
  onCancel?: () => void;
  /** Asks the server whether a day ("YYYY-MM-DD") may be chosen. Without it every day may. */
  checkDay?: (day: string) => Promise<ResponseEnvelope>;
}

/** What a calendar shows and has chosen. It outlives the closing of the picker. */
export function useCalendar({mode, initialDate, startDate, endDate, onConfirm, onCancel, checkDay}: CalendarInput) {
  const [month, setMonth] = useState(() => firstOfMonth(initialDate ?? currentTime()));
  const [selection, setSelection] = useState<CalendarSelection>(() =>
    mode === 'single'
      ? {date: midnight(initialDate ?? currentTime())}
      : {startDate: startDate && midnight(startDate), endDate: endDate && midnight(endDate)},
  );
  const [saved, setSaved] = useState(selection);
  const [warning, setWarning] = useState<{message?: string; description?: string}>();
  const [isLocked, setLocked] = useState(false);
  /** The tapped day for which no answer has come yet. */
  const [asked, setAsked] = useState<Date>();
  const newestQuestion = useRef(0);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!warning) return;
    const timer = setTimeout(() => setWarning(undefined), WARNING_SHOWN);
    return () => clearTimeout(timer);
  }, [warning]);

  useEffect(() => {
    if (!isLocked) return;
    const timer = setTimeout(() => setLocked(false), ARROWS_LOCKED);
    return () => clearTimeout(timer);
  }, [isLocked]);

  useEffect(() => () => clearTimeout(closing.current), []);

  /** Only the answer to the latest tap counts. */
  async function tap(day: Date) {
    if (!checkDay) return setSelection(choose(mode, selection, day));
    // Tapped again, a day waits for the answer that is on its way.
    if (day.getTime() === asked?.getTime()) return;
    const question = ++newestQuestion.current;
    const isLatest = () => question === newestQuestion.current;
    setAsked(day);
    // Whatever the answer is, the day with which the calendar opened isn't meant.
    if (selection === saved) setSelection({});
    try {
      const {success, result} = await checkDay(dateText(day));
      if (!isLatest()) return;
      const isRefused = success && (result?.text_holiday?.type || isSet(result?.status_holiday));
      if (isRefused) setWarning(textWarning(result.text_holiday ?? {}, dateText(day)));
      else setSelection(choose(mode, selection, day));
    } catch (failure) {
      // A day about which the server can't be asked isn't chosen.
      if (isLatest())
        setWarning({message: `* ไม่สามารถเลือกวันที่ (${dateText(day, 'DD-MM-YYYY')})`, description: messageOf(failure)});
    } finally {
      if (isLatest()) setAsked(undefined);
    }
  }

  function close(kept: CalendarSelection) {
    newestQuestion.current++;
    setAsked(undefined);
    clearTimeout(closing.current);
    closing.current = setTimeout(() => {
      setSelection(kept);
      setMonth(firstOfMonth(kept.date ?? kept.startDate ?? initialDate ?? currentTime()));
    }, CLOSED);
  }

  function confirm() {
    const {date, startDate: start, endDate: end = start} = selection;
    const first = date ?? start;
    if (!first) return cancel();
    if (mode === 'single') onConfirm?.(first);
    else onConfirm?.(first, end);
    setSaved(selection);
    close(selection);
  }

  function cancel() {
    onCancel?.();
    close(saved);
  }

  function step(months: number) {
    if (isLocked) return;
    setMonth(new Date(month.getFullYear(), month.getMonth() + months, 1));
    setLocked(true);
  }

  const showYear = (year: number) => setMonth(new Date(year, month.getMonth(), 1));

  return {month, step, showYear, selection, asked, tap, warning, confirm, cancel};
}

const firstOfMonth = (date: Date) => new Date(date.getFullYear(), date.getMonth(), 1);
