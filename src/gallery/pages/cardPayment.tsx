/*
 * Shows the components for card payments with local state and a simulated server. Importing the
 * module replaces `api.any` on the shared client, so other code using that client in the same
 * session gets the simulated answers too. After 1.5 seconds a plain payment receives a link, while
 * one with an instalment filter fails.
 */
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {CardSelectInstall} from '@/components/cards/CardSelectInstall';
import {CardTypeInstall} from '@/components/cards/CardTypeInstall';
import {PaySelect} from '@/components/cards/PaySelect';
import {CardForm, PADDING} from '@/components/layout';
import {delay} from '@/core/clock';
import {settings} from '@/core/config';
import {api} from '@/core/net/request';
import type {CardLinkRequest} from '@/core/records/payment';
import {CardPaidCredit} from '@/payment/channel/CardPaidCredit';
import {CardType} from '@/payment/channel/CardType';
import {PayCardLink} from '@/payment/channel/PayCardLink';
import {PaySelectCard} from '@/payment/channel/PaySelectCard';
import {routed} from '../routed';

/**
 * Basis of the plain payment; `byInstalments` spreads it and adds the choice of instalments.
 */
const payment = {quo_num: 'KV2612-00019', amount_pay: 19_645.21, tel: '0812345678'};
/**
 * Resolves at once without storing anything.
 */
const saveChoices = async () => undefined;
/**
 * `str` is fixed text, not calculated: 3,275 * 6 is 19,650, slightly above the 19,645.21 of
 * `amount_pay`. It has to be edited by hand when the amount or `type_pay` changes.
 */
const byInstalments = {...payment, chanel_main: 'ผ่อนบัตรเครดิต' as const, type_pay: 6, str: '(3,275*6)'};

// Replaces the server. Requests with instalments fail with a connection error.
api.any = (async ({data}: {data: CardLinkRequest}) => {
  await delay(1500);
  // Reports a failed connection through `ok: false`, without throwing, so the caller has to look
  // at the result.
  if (data.installmentPeriodFilter) return {ok: false, problem: 'CONNECTION_ERROR'};
  // Two levels of success: `ok` stands for the transport, and `success` inside `data` for the
  // server's own verdict.
  return {ok: true, data: {success: true, message: '', result: {webPaymentUrl: settings.webSite}}};
}) as unknown as typeof api.any;

function CardPayment() {
  // Shared by the three selectors of the first card, so choosing in one replaces the choice of the
  // others.
  const [method, setMethod] = useState('kuv');
  const [payer, setPayer] = useState('self');
  // Set by three controls, but only `CardTypeInstall` gets the value back; the two
  // `CardSelectInstall` elements just report changes.
  const [slips, setSlips] = useState('รวมยอด');
  return (
    <ScrollView contentContainerStyle={{padding: PADDING}}>
      <CardForm>
        <PaySelect type="โอนเงิน" onChange={setMethod} />
        <PaySelectCard state={{type_pay: 0}} type={method} onChange={setMethod} />
        <PaySelectCard state={{type_pay: 8}} type={method} onChange={setMethod} />
      </CardForm>
      <CardForm index={1} viewStyle={{gap: 12}}>
        <CardType type={payer} onChange={setPayer} />
        <CardTypeInstall type={slips} onChange={setSlips} />
        <CardSelectInstall sms onChange={setSlips} />
        <CardSelectInstall onChange={setSlips} />
      </CardForm>
      <CardForm index={1}>
        <PayCardLink state={payment} saveChoices={saveChoices} />
      </CardForm>
      <CardForm index={1}>
        <PayCardLink state={byInstalments} saveChoices={saveChoices} />
      </CardForm>
      <CardForm index={1}>
        <CardPaidCredit state={payment} />
      </CardForm>
    </ScrollView>
  );
}

/** Components of the screens for card payments and instalments. */
export default routed(CardPayment);
