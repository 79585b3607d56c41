/*
 * Sends the reminder for one instalment to the number that the user confirms. The reminder and an
 * optional phone number come in through the sheet's ref. `ReminderForm` previews the text, hands
 * the number to `PhoneForm` and posts the request when the form calls `send`. A failure text
 * travels back through the `message` state into the form's failure content.
 */
import {type Ref, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useRequest} from '@/components/screen/useRequest';
import {PhoneForm} from '@/components/sheets/PhoneForm';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {convertFormatToStr} from '@/core/lib/text/formats';
import {SMS_INSTALLMENT} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {InstallmentContract, InstallmentRow} from '@/core/records/installment';
import {height, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {SheetHandle} from '@/core/types/sheets';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {Text} from '@/platform/Text';

/** An instalment with the contract data that the server needs for the text message. */
type SmsReminder = InstallmentRow &
  Pick<InstallmentContract, 'quo_num' | 'number_car' | 'numpay' | 'tel'> & {
    /** The text that the customer receives. */
    msg: string;
  };

/**
 * `phone` is the number handed to the form. The `tel` inside the reminder is not used for that,
 * and the number from the form replaces it in the request.
 */
export type RBsmsInstallmentHandle = SheetHandle<[reminder: SmsReminder, phone?: string]>;

/** Sheet for reminding the customer of an instalment by text message. Asks for the phone number. */
export function RBsmsInstallment({ref}: {ref?: Ref<RBsmsInstallmentHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [reminder, phone] = values;
  // The height is half of `height`, with `normalizeUp(380)` as its lower bound.
  return (
    <TitledSheet
      visible={visible}
      onClose={close}
      height={Math.max(height / 2, normalizeUp(380))}
      title="ส่งข้อความแจ้งเตือนค่างวด"
    >
      {reminder && <ReminderForm reminder={reminder} phone={phone} />}
    </TitledSheet>
  );
}

function ReminderForm({reminder, phone}: {reminder: SmsReminder; phone?: string}) {
  // Text of the last failure. `useRequest` receives the setter as `showFailure`, and the text is
  // rendered in `failureContent`.
  const [message, setMessage] = useState('');
  const request = useRequest();
  const {msg, amount, date, index} = reminder;
  // `tel` must come after the spread, or the reminder's own number would win. The server gets some
  // values under a second name as well: instalment 3 over "2500.50" is sent with `index` and
  // `current_count` 3, and with `amount` and `money` "2500.50".
  const send = (tel: string) =>
    request(
      () => POST(SMS_INSTALLMENT, {...reminder, tel, money: amount, date_pay: date, current_count: index}),
      undefined,
      {showFailure: setMessage},
    );
  // The preview has a single line, so line breaks become spaces; otherwise only the first line of
  // the message would show. An empty message gets no preview.
  return (
    <>
      {msg !== '' && (
        <Text numberOfLines={1} style={styles.preview}>
          {msg.replaceAll('\n', ' ')}
        </Text>
      )}
      <PhoneForm
        tel={convertFormatToStr(phone)}
        title="ส่งข้อความ"
        animationSize={100}
        send={send}
        successContent={<Text style={[styles.result, {color: color.green}]}>ระบบส่งข้อความแจ้งเตือนให้ลูกค้าเรียบร้อยแล้ว</Text>}
        failureContent={<Text style={styles.result}>{message}</Text>}
      />
    </>
  );
}

/**
 * `result` is red for failures. The success text puts green after it in the style array, where the
 * later colour wins.
 */
const styles = StyleSheet.create({
  preview: {...fontStyle.Regular16, marginTop: normalize(8), color: color.gray, textAlign: 'center'},
  result: {...fontStyle.Medium18, color: color.red_main, textAlign: 'center'},
});
