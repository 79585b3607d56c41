/*
 * Checks which action a price check offers, depending on its status, request date and reminder
 * flag, with the current time passed in.
 */
import {priceCheckActionType} from './priceCheckActionType';

/**
 * Months count from zero, so this is 2 May, and a request dated 1 May can be chased.
 */
const now = new Date(2026, 4, 2, 0, 30);

test.each([
  ['wait', '2026-05-02', false, undefined],
  ['wait', '2026-05-01', false, 'chase'],
  ['wait', '2026-05-01', '0', 'chase'],
  ['wait', '2026-05-01', true, undefined],
  ['active-code', '2026-05-02', false, 'view'],
  ['reject', '2026-05-01', true, 'view'],
  ['verify-code', '2026-05-01', false, undefined],
  [undefined, undefined, undefined, undefined],
])(
  'a price check with status=%s, datekey=%s and todayClick=%s offers the action "%s"',
  (status, datekey, todayClick, action) => {
    expect(priceCheckActionType({order_run: 'ORN1', status, datekey, todayClick}, now)).toBe(action);
  },
);
