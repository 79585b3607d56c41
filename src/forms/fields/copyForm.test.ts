/*
 * Checks that copied forms are independent of their shared definitions, and that values which
 * depend on the clock or the session are worked out when they are needed, not when the module
 * loads. The tests therefore set the time or `sessionStore` first and copy or read afterwards.
 */
import {sessionStore} from '@/core/session/sessionStore';
import {data_type3_installment, form_payment_1} from '@/forms/payment/payment';
import {copyForm} from './copyForm';
import {defaultStateKeyTravel} from './defaultStates';

afterEach(() => jest.useRealTimers());

test('changing a copied form does not change its definition', () => {
  const picture = {uri: 'a.png'};
  const shared = Object.freeze([{ref: 'a', ic: picture, day: new Date(0), rowitems: Object.freeze([{label: 'old'}])}]);
  const [copy] = copyForm(shared);
  (copy.rowitems[0] as {label: string}).label = 'new';
  // Freezing doesn't protect a date, so the copy needs a `Date` of its own.
  copy.day.setFullYear(2000);
  expect(copy.ic).toBe(picture);
  expect(shared[0].rowitems[0].label).toBe('old');
  expect(shared[0].day).toEqual(new Date(0));
});

test('the limits of the cover date are calculated when the form is copied', () => {
  const date = (now: string) => {
    jest.useFakeTimers({now: new Date(now)});
    const {firstDate, lastDate} = copyForm(form_payment_1)[3];
    return [firstDate, lastDate];
  };
  expect(date('2026-03-02T09:00')).toEqual([new Date('2026-03-02T09:00'), new Date('2026-06-02T09:00')]);
  // Three months after 30 November there is no 30 February, so the limit is the last day of that
  // month.
  expect(date('2026-11-30T09:00')).toEqual([new Date('2026-11-30T09:00'), new Date('2027-02-28T09:00')]);
});

test('from 17:00 on, a manually entered travel quotation starts on the next day by default', () => {
  const dates = (now: string) => {
    jest.useFakeTimers({now: new Date(now)});
    // The spread reads the properties anew, after the clock has been set.
    const {start_date, end_date} = {...defaultStateKeyTravel};
    return [start_date, end_date];
  };
  expect(dates('2026-03-02T16:59')).toEqual(['2026-03-02', '2026-03-05']);
  expect(dates('2026-03-02T17:00')).toEqual(['2026-03-03', '2026-03-05']);
});

test('members and tele-sales staff see no remark about the commission', () => {
  const remark = () => (copyForm(data_type3_installment).data as {sub_title: string}[])[0].sub_title;
  expect(remark()).toBe('จ่ายค่าคอมงวดที่ 2');
  sessionStore.isMember = true;
  expect(remark()).toBe('');
  // Reset, so that the last check depends on `isTele` alone.
  sessionStore.isMember = false;
  sessionStore.isTele = true;
  expect(remark()).toBe('');
});
