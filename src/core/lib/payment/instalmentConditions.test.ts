/*
 * Checks which condition codes a car's instalment field contains, depending on the count, vehicle
 * class, VIP status and the session's `isKVX`.
 */
import {sessionStore} from '@/core/session/sessionStore';
import {changeDataInstallment} from './instalmentConditions';

/**
 * Creates new options for each call, because `changeDataInstallment` modifies them in place and
 * cases would otherwise affect each other.
 */
const record = (more = {}) => ({
  data_type_installment: {
    ref: 'condition_install',
    data: [
      {label: 'งวดแรก 2,500', value: '250002'},
      {label: 'งวดแรก20%', value: '208002', hidden: true},
      {label: 'หารเท่ากัน', value: '000002'},
    ],
  },
  status_vip: false,
  detail: 'A',
  ...more,
});
const codes = (list: ReturnType<typeof changeDataInstallment>) =>
  (list.data as {value: string; hidden?: boolean}[])
    .map(({value, hidden}) => (hidden ? `(${value})` : value))
    .join(' ');

afterEach(() => sessionStore.set({isKVX: false}));

// The count can be a string. With 8 instalments the second option is shown even for motorcycles
// and KVX sessions; with 6 or 7, neither may apply. A taxi keeps its first option unless the count
// is 10.
test.each([
  [3, {}, false, '257502 (208002) 000002'],
  ['6', {}, false, '257502 208002 000002'],
  [7, {}, true, '257502 (208002) 000002'],
  [8, {detail: 'M'}, true, '257502 208002 000002'],
  [6, {detail: 'M', status_vip: true}, false, '257502 (208002) 000004'],
  [6, {detail: 'M', status_vip: '0'}, false, '257502 (208002) 000002'],
  [6, {detail: 'T', status_vip: true}, false, '250002 (208002) 000004'],
  [10, {detail: 'T'}, false, '257502 (208002) 000002'],
])(
  'for %j instalments of a sale with %j (tele-sales: %j), the condition codes are %s (hidden ones in brackets)',
  (count, more, isKVX, expected) => {
    // Has to precede the call, which reads `isKVX` from the store as a default argument.
    sessionStore.set({isKVX});
    expect(codes(changeDataInstallment(record(more), count))).toBe(expected);
  },
);

test.each([
  [{no_car: 730, detail: 'T'}, 'งวดแรก 2,500 บาท'],
  [{no_car: '110', detail: 'T'}, 'งวดแรก25%'],
])('for the car %j and 10 instalments, the first condition has the label "%s"', (car, label) => {
  expect(changeDataInstallment(record(car), 10).data?.[0]).toMatchObject({label, value: '257502'});
});

// The options in `held` do change: the call with 8 unhides "208002", which is why it is still
// visible with 10. Only edits to the returned copies must not get back.
test('changing the returned conditions does not affect the next call', () => {
  const held = record();
  const first = changeDataInstallment(held, 8);
  (first.data as {value: string}[])[1].value = 'changed';
  expect(codes(changeDataInstallment(held, 10))).toBe('257502 208002 000002');
});
