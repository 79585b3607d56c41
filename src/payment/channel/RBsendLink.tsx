/*
 * Opens a sheet with a phone form and asks the server to send the payment link to the number
 * entered. The caller passes the request, and perhaps a phone number, through `open`; the form
 * appears only when there is a request. A failure takes one of two paths, depending on whether the
 * response was lost, and that decides what the form shows as its failure text.
 */
import {type Ref, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useRequest} from '@/components/screen/useRequest';
import {PhoneForm} from '@/components/sheets/PhoneForm';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {isResponseLost} from '@/core/net/request';
import type {CardLinkRequest} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {SheetHandle} from '@/core/types/sheets';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {Text} from '@/platform/Text';
import {requestCardPaymentPage} from './cardLink';

/** Handle of the sheet. `open` receives the request for the payment page and, if known, the customer's phone number. */
export type RBsendLinkHandle = SheetHandle<[request: CardLinkRequest, tel?: string]>;

/** A sheet that sends the customer the link to the online payment page by text message. */
export function RBsendLink({ref}: {ref?: Ref<RBsendLinkHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [request, tel] = values;
  return (
    <TitledSheet visible={visible} onClose={close} height={normalizeUp(500)} title="ส่งลิงค์ชำระเงิน (บัตรเครดิต)">
      {request && <LinkForm request={request} tel={tel ?? ''} />}
    </TitledSheet>
  );
}

function LinkForm({request, tel}: {request: CardLinkRequest; tel: string}) {
  const sendRequest = useRequest();
  /** The failure message if the response to the last request was lost, otherwise empty. */
  const [reason, setReason] = useState('');
  // `tel` comes after the spread, so the number entered in the form replaces one already in the
  // request.
  const send = (phone: string) =>
    sendRequest(() => requestCardPaymentPage({...request, tel: phone}), undefined, {
      // After a lost response the outcome is unknown, so its message becomes the form's failure
      // text and no flash message opens. For any other failure the message is flashed, and the
      // form falls back to its fixed text about a possible earlier payment.
      showFailure(message, failure) {
        const isLost = isResponseLost(failure);
        // Clearing matters on a retry: if the first attempt loses its response and the second is
        // refused, the first message would otherwise stay in place of the fixed text.
        setReason(isLost ? message : '');
        if (!isLost) openFlashMessage({type: 'warn', header: message});
      },
    });
  return (
    <PhoneForm
      tel={tel}
      title="ส่งลิ้งค์"
      animationSize={150}
      send={send}
      successContent={
        <>
          <Text style={styles.done}>ระบบส่งลิงค์ชำระเงินให้ลูกค้าเรียบร้อยแล้ว</Text>
          <Text style={styles.note}>หากมีการชำระเงินจากลูกค้า ระบบจะส่งแจ้งเตือนมายัง แอปพลิเคชัน</Text>
        </>
      }
      failureContent={
        reason ? (
          <Text style={styles.warning}>{reason}</Text>
        ) : (
          <>
            <Text style={styles.warning}>เลขรายการนี้อาจมีการชำระเข้ามาแล้ว</Text>
            <Text style={styles.warning}>กรุณาส่งเลขรายการให้เจ้าหน้าที่ เพื่อตรวจสอบ</Text>
          </>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  done: {...fontStyle.Bold20, color: color.black, textAlign: 'center'},
  note: {...fontStyle.Regular18, marginTop: normalize(4), color: color.gray, textAlign: 'center'},
  warning: {...fontStyle.Medium18, color: color.red_main, textAlign: 'center'},
});
