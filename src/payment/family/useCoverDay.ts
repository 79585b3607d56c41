import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {openWarnings} from '@/core/alert/dropDownHolder';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import {closedDay} from './coverDay';
import type {PaymentSettings, PaymentUser} from './paymentSettings';

interface CoverDay {
  settings: PaymentSettings;
  user: PaymentUser;
  newest(): PaymentRecord;
  /** The day that came with a journey or a life contract. Other insurance has none. */
  quoted(): string | undefined;
  /** Takes another day among the choices. */
  change(day: string): Promise<void>;
}

const tellLines = (message: string) => openWarnings(message.split('\n'));

/** Sees to it that the cover of a payment starts on a day that is open. */
export function useCoverDay(props: ScreenProps, {settings, user, newest, quoted, change}: CoverDay) {
  const request = useRequest(props, {latestWins: true});
  const isAsked = () => !settings.isAnyDayOpen?.(newest(), user);

  return {
    /** Whether the user can choose this day. If not, they are told why. */
    async isOpen(day: string) {
      if (!isAsked()) return true;
      const ask = async () => {
        const message = await closedDay(day);
        return {success: !message, message: message ?? '', result: undefined};
      };
      return request(ask, undefined, {showFailure: tellLines});
    },

    /** The day may have passed since it was chosen. Gives what then changes it, and why it can't be paid for. */
    async check() {
      const {date_warranty = ''} = newest();
      // Some days aren't chosen by anybody.
      const fixed = settings.startsWith?.(newest(), user).date_warranty;
      // What was quoted is right as long as it hasn't passed. A renewal was quoted without a day.
      const isQuoted = date_warranty === quoted() && !newest().quo_num_old;
      const closed = fixed ? undefined : await closedDay(date_warranty, !isQuoted && isAsked());
      const day = closed ? '' : (fixed ?? date_warranty);
      return async () => {
        if (day === date_warranty) return undefined;
        await change(day);
        if (day) openWarnings([`วันที่เริ่มคุ้มครองเปลี่ยนเป็น ${convertStrToFormat(day, 'date_war')}`]);
        return closed;
      };
    },
  };
}
