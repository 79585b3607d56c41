/*
 * Shows the QR payment card for one of several sales, chosen with the buttons below it. Importing
 * the module replaces `api.any` on the shared `api` object, so the card's requests are answered
 * here, and the amount alone decides whether the answer is a code, a failure or nothing.
 */
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {ButtonSelect} from '@/components/buttons/ButtonSelect';
import {CardForm, PADDING, Row} from '@/components/layout';
import {instalmentQrRows, QR_CAR} from '@/constants/payment/qrRows';
import {api} from '@/core/net/request';
import {CardThaiQR} from '@/dialogs/cards/payment/CardThaiQR';
import {routed} from '../routed';

const number =
  '00020101021230630016A00000067701011201150000000000000000220KV26120001900100TEST5303764540819645.215802TH6304A1B2';
const text_day = '24-12-2569 เวลา 23:59 น.';

// Replaces the server: the QR code for an amount of 1 never loads, and the one for 2 fails to load.
api.any = (async ({data}: {data: {amount: number}}) => {
  // A promise that never settles keeps the request pending for as long as the card is shown.
  if (data.amount === 1) return new Promise(() => {});
  // The failure is a resolved value with `ok: false`, not a thrown error.
  if (data.amount === 2) return {ok: false, problem: 'NETWORK_ERROR'};
  return {ok: true, data: {success: true, message: '', result: {number, is_validate: true, text_day}}};
}) as unknown as typeof api.any;

const sale = {
  quo_num: 'KV2612-00019',
  idcar: '3ขก-4521',
  amount_inc: 20_000,
  priceprb: 645.21,
  discount: 1000,
  tel: '0812345678',
};
/**
 * The amounts follow from the sale. The full price is 20,000 − 1,000 + 645.21 = 19,645.21, the
 * first instalment is the 5,396 in `str`, and the later one is 2,850 plus a fine of 200, which
 * makes 3,050.
 */
const states = {
  เต็มจำนวน: {state: sale, amount: 19_645.21, data: QR_CAR},
  ผ่อน: {state: {...sale, type_pay: '0601', str: '(5,396*1)+(2,850*5)'}, amount: 5396, data: QR_CAR},
  ค่างวด: {
    state: {...sale, type_pay: '0602', index: 2, numpay: 6, type_attach: 'รวมยอด' as const, amount: 2850, fine: 200},
    amount: 3050,
    data: instalmentQrRows(sale),
  },
  กำลังโหลด: {state: sale, amount: 1, data: QR_CAR},
  ล้มเหลว: {state: sale, amount: 2, data: QR_CAR},
};

function Sample() {
  // Selecting another state passes new props to the same card instance, as the card has no `key`.
  const [shown, setShown] = useState<keyof typeof states>('เต็มจำนวน');
  return (
    <ScrollView contentContainerStyle={{padding: PADDING}}>
      <CardForm>
        <CardThaiQR title="บริษัท คูฟ อินชัวรันส์ โบรคเกอร์ จำกัด" {...states[shown]} />
      </CardForm>
      <Row style={{gap: 4, marginTop: 12}}>
        {(Object.keys(states) as (keyof typeof states)[]).map((name) => (
          <ButtonSelect key={name} title={name} active={name === shown} onPress={() => setShown(name)} />
        ))}
      </Row>
    </ScrollView>
  );
}

/** The Thai QR code of a payment. */
export default routed(Sample);
