import {CHECK_HOLIDAY, GET_HOLIDAY, GET_STATUS_REGISTER} from '@/core/net/endpoints';
import {day, timeOfDay} from '../clock';
import {get, open, post, type Route} from '../http/routes';
import {holidays} from '../seed/holidays';

const CUT_OFF = '18:00';

/** Why cover can't start on a day, or the empty text. */
function refusalOf(date: string): string {
  if (holidays().includes(date)) return 'holiday';
  if (new Date(`${date}T00:00`).getDay() === 0) return 'sunday';
  return date === day() && timeOfDay() >= CUT_OFF ? 'over18' : '';
}

export const defaults: Route[] = [
  open('GET', GET_STATUS_REGISTER, () => true),
  post(
    CHECK_HOLIDAY,
    ({body}) => {
      const type = refusalOf(String(body.full_day));
      return {text_holiday: {type, time: type === 'over18' ? CUT_OFF : ''}, status_holiday: type !== ''};
    },
    {full_day: 'วันที่'},
  ),
  get(GET_HOLIDAY, () => holidays()),
];
