import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {showWarnings} from '@/core/alert/dropDownHolder';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import {missingDayMessage} from '../channel/ConfirmPayment';
import {fetchClosedDayReason} from './coverDay';
import type {PaymentSettings, PaymentUser} from './paymentSettings';

/** A necessary change to the first day of cover, for example because the chosen day has passed. */
interface DayCorrection {
  /** The new day; an empty string if the user has to choose one. */
  day: string;
  /** Why the user has to choose another day. */
  refusal?: string;
}

export type CoverDay = ReturnType<typeof useCoverDay>;

interface CoverDayOptions {
  /** Line of business; motor if missing. */
  flow?: string;
  settings: PaymentSettings;
  user: PaymentUser;
  getLatest(): PaymentRecord;
  /**
   * Returns the first day of cover that was loaded with a travel or life quotation. For other insurance, returns
   * `undefined`, as the server has to check the day again.
   */
  getQuotedDay(): string | undefined;
  /** Changes the first day of cover on the screen. */
  change(day: string): Promise<void>;
}

const showLines = (message: string) => showWarnings(message.split('\n'));

/** Returns functions that check whether cover can start on a day, and that correct the chosen day if it can't. */
export function useCoverDay(props: ScreenProps, options: CoverDayOptions) {
  const {flow, settings, user, getLatest, getQuotedDay, change} = options;
  const request = useRequest(props, {latestWins: true});
  const needsOpenDay = () => !settings.isAnyDayOpen?.(getLatest(), user);

  /** Whether cover can start on this day. If not, the user is told why. */
  const isOpen = async (day: string) => {
    if (!needsOpenDay()) return true;
    const fetchRefusal = async () => {
      const message = await fetchClosedDayReason(day);
      return {success: !message, message: message ?? '', result: undefined};
    };
    return request(fetchRefusal, undefined, {showFailure: showLines});
  };

  /** Checks whether cover can still start on the chosen day. Resolves to `undefined` if no correction is necessary. */
  const findCorrection = async (): Promise<DayCorrection | undefined> => {
    const {date_warranty, quo_num_old} = getLatest();
    // For some sales the first day is preset, and can't be chosen.
    const fixedDay = settings.startPatch?.(getLatest(), user).date_warranty;
    if (fixedDay) return fixedDay === date_warranty ? undefined : {day: fixedDay};
    // An earlier correction may have cleared the day.
    if (!date_warranty) return {day: '', refusal: missingDayMessage(flow)};

    // For travel and life insurance, a quoted day is valid until it has passed. The server only has to check it for
    // renewals.
    const isQuoted = date_warranty === getQuotedDay() && !quo_num_old;
    const refusal = await fetchClosedDayReason(date_warranty, !isQuoted && needsOpenDay());
    return refusal ? {day: '', refusal} : undefined;
  };

  /** Changes or clears the first day of cover on the screen. Shows a message if there is a new day. */
  const applyCorrection = async ({day}: DayCorrection) => {
    await change(day);
    if (day) showWarnings([`วันที่เริ่มคุ้มครองเปลี่ยนเป็น ${convertStrToFormat(day, 'date_war')}`]);
  };

  return {isOpen, findCorrection, applyCorrection};
}
