/*
 * Runs the card part of the payment screen against prepared server answers and socket events. The
 * tests follow a payment from the card form or the payment link, through the events that report
 * it, to the final request and the job form. Much of this concerns when the final request may be
 * sent: a lost response, a payment completed elsewhere or an earlier declined card must not lead
 * to a wrong or second one. Answers are keyed by path and can be changed between steps.
 */
import {HISTORY, openPaymentPart, PLAN, payment} from '@test/paymentPart';
import {shownOf} from '@test/shownOf';
import {comes} from '@test/socket';
import {screen} from '@testing-library/react-native';
import {type ComponentType, useState} from 'react';
import type {PaymentRecord} from '@/core/records/payment';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import {choosePicture} from '@/platform/pictures';
import type {ChannelProps} from './channelProps';
import {PayCreditCard} from './PayCreditCard';

// Jest moves `jest.mock` above the imports, so the factory loads its helper with `require` instead
// of using an imported name.
jest.mock('socket.io-client', () => require('@test/socket').sockets);
jest.mock('@/platform/pictures', () => ({choosePicture: jest.fn()}));
jest.mock('@/core/device/permissions', () => ({checkPermission: async () => true}));

const SAVE = '/payment/save-final-credit';
const CONFIRM = 'ยืนยันการชำระเงิน';

const byCard: PaymentRecord = {...payment, chanel_main: 'ตัดบัตรเครดิต'};

/**
 * `given` is spread last, so a test can replace the state or any other prop. `Part` can be a
 * wrapper such as `Holder`.
 */
async function open(given: Partial<ChannelProps> = {}, Part: ComponentType<ChannelProps> = PayCreditCard) {
  const part = await openPaymentPart(Part, {save: SAVE, confirm: CONFIRM, state: byCard, ...given});
  const choose = async (field: string, option: string) => {
    await part.press(field);
    await part.press(option);
  };
  return {...part, choose};
}

/**
 * A new user for each test, because changing the user clears the begun jobs in memory. It also
 * resets `isKVX`, which one test switches on.
 */
let visits = 0;
beforeEach(() => sessionStore.set({cuscode: `user ${++visits}`, isKVX: false}));

test('sends the card details to the staff', async () => {
  const picture = {uri: 'file:///card.png', type: 'image/png', name: 'card.png', width: 100, height: 60};
  jest.mocked(choosePicture).mockResolvedValue(picture);
  const part = await open({state: {...byCard, drivers: '[{"idx":1}]'}});
  await part.type('หมายเลขบัตร', '4111 1111 1111 1111');
  // This number has 17 digits. The request below must contain 16, so the last digit is dropped, as
  // are the spaces typed before.
  await part.type('หมายเลขบัตร', '41111111111111112');
  await part.type('ชื่อผู้ถือบัตร', 'MARY-ANN MEENA');
  await part.choose('เดือน', '04');
  // Next year's date can't have expired, whenever the test runs.
  await part.choose('ปี', String(new Date().getFullYear() + 1));
  // All text fields are filled in, but the picture of the card is still missing.
  expect(part.isReady()).toBe(false);
  await part.press('แนบเอกสาร');
  await part.press('เลือกภาพ');
  await part.press(CONFIRM);

  expect(part.sent()).toMatchObject([
    {id_credit: '4111111111111111', name_credit: 'MARY-ANN MEENA', mm_credit: '04', bill_credit: 'card.png'},
  ]);
  expect(part.saveChoices).toHaveBeenCalledTimes(1);
  // The state passed to the job form equals the one given at the start, so the card details don't
  // travel with it.
  expect(part.moves).toEqual([
    ['route', 'Work1', {item: {type_insure: 'ประกันรถ'}, state: {...byCard, drivers: '[{"idx":1}]'}}],
  ]);
});

test('waits for an online card payment until the server says that the sale is paid', async () => {
  const part = await open();
  await comes('CreditCard', {quo_num: 'Q-2'});
  expect(part.onPaidStateChange).not.toHaveBeenCalled();
  await comes('CreditCard', {quo_num: 'Q-1'});
  expect(screen.getByText('รอการชำระเงินจากลูกค้า')).toBeTruthy();

  // The first event is about another quotation. The second has no quotation number, and the plan isn't paid yet.
  await comes('CreditCardSuccess', {quo_num: 'Q-2'});
  // Without a quotation number the event alone proves nothing. It counts below, once the plan has
  // the status `tran-succ`.
  await comes('CreditCardSuccess', {});
  await part.settle();
  expect([part.isReady(), part.onPaidStateChange.mock.calls]).toEqual([false, [['wait-pay']]]);
  part.answers[PLAN] = {status: 'tran-succ'};
  await comes('CreditCardSuccess', {});
  await part.settle();
  expect(part.onPaidStateChange.mock.calls).toEqual([['wait-pay'], ['Paid!']]);

  await part.press(CONFIRM);
  // The customer entered the card on the payment page, so the request names `CreditCard` as the
  // source and has no card number.
  expect(part.sent().map((body) => [body.clickbank, 'id_credit' in body])).toEqual([['CreditCard', false]]);
});

describe('after a request for an online card payment', () => {
  // The declined card, already in the state when the screen opens. If the plan later contains a
  // different card, the staff have charged that one and nothing is left to send.
  const refused = {id_credit: '4111'};
  const spread = {chanel_main: 'ผ่อนบัตรเครดิต', type_pay: 3, condition_install: '000002'} as const;

  // The last column lists the expected uploads by `clickbank`. The first row has two because the
  // first upload gets no usable answer and is repeated.
  test.each<[string, Partial<PaymentRecord>, unknown, string[]]>([
    ['the customer has paid online', {}, refused, ['CreditCard', 'CreditCard']],
    ['the staff have charged another card', {}, {id_credit: '5555'}, []],
    ['another device has completed the payment', spread, refused, []],
  ])('completes an online card payment only if this is still necessary (%s)', async (_, more, credit_card, sent) => {
    // Records that a payment link for 11,500 baht was requested, without going through the sheet.
    getOrCreateBegunJob('Q-1').payment.asked.card = '11,500';
    const part = await open({state: {...byCard, credit_card: refused, ...more}});
    // Only the third row pays by instalments. There, a successful first instalment shows that the
    // payment was completed elsewhere.
    const contract = {installments: [{index: 1, status: 'success'}]};
    // In the first row this document belongs to the declined card, so it must not be taken for
    // proof of a completed payment.
    const history = {bill_credit1: 'https://a/card.png'};
    const plan = {status: 'tran-succ', credit_card};
    Object.assign(part.answers, {[PLAN]: plan, [HISTORY]: history, '/installment/getDetailByQuo': contract});
    await comes('connect');
    await part.settle();
    // The response to the first upload, if there is one, is lost.
    part.answers[SAVE] = 'SERVER_ERROR';
    await part.press(CONFIRM);
    await part.settle(15_000);
    part.answers[SAVE] = {};
    await part.press(CONFIRM);
    // Matches the paths for full payments and for instalments alike, so an upload to the wrong one
    // would be noticed.
    const uploads = part.requests.filter(({path}) => path.includes('save-final'));
    expect([uploads.map(({body}) => body.clickbank), part.opened().at(-1)]).toEqual([sent, 'Work1']);
  });
});

test('the user can send the payment link again to another phone number', async () => {
  const LINK = '/2c2p/sms_credit_card';
  // With `wait-pay` from the start, the screen opens in the waiting state and needs no event to
  // get there.
  const part = await open({state: {...byCard, isPay: 'wait-pay', status: 'wait-pay', tel: '0812345678'}});
  part.answers[LINK] = {webPaymentUrl: 'https://pay.example/card/1'};
  const links = () => part.requests.filter(({path}) => path === LINK).map(({body}) => body);
  await part.press('ส่งลิงค์อีกครั้ง');
  await part.type('กรุณาระบุเบอร์โทรลูกค้า', '0812345679');
  await part.press('ส่งลิ้งค์');
  expect(links()).toMatchObject([{invoiceNo: 'Q10101', amount: '11,500', tel: '0812345679'}]);
  // The event for the waiting state arrives while the sheet is open. It must neither close the
  // sheet nor bring back the choice of who charges the card.
  await comes('CreditCard', {quo_num: 'Q-1'});
  expect(screen.getByText('ระบบส่งลิงค์ชำระเงินให้ลูกค้าเรียบร้อยแล้ว')).toBeTruthy();
  expect(screen.queryByText('ตัดบัตรกับคูฟ')).toBeNull();

  // The event names this quotation, so it counts without a paid plan status being prepared. The
  // sheet and the button for sending again then disappear.
  await comes('CreditCardSuccess', {quo_num: 'Q-1'});
  await part.settle();
  expect(shownOf('ส่งลิ้งค์', 'ส่งลิงค์อีกครั้ง')).toEqual([]);
  expect(part.isReady()).toBe(true);
});

test('shows a mismatch if the customer pays by QR code instead of card', async () => {
  const part = await open();
  await comes('ThaiQRnotification', {quo_num: 'Q-2'});
  await part.settle();
  expect(part.onPaidStateChange).not.toHaveBeenCalled();
  await comes('ThaiQRnotification', {quo_num: 'Q-1'});
  await part.settle();
  // The sale is reported as paid in spite of the mismatch, but the confirm button goes away, so
  // this payment can't be completed as a card payment.
  expect(part.onPaidStateChange.mock.calls).toEqual([['Paid!']]);
  expect(screen.getByText('ได้รับเงินทาง QR Code แล้ว')).toBeTruthy();
  expect(screen.queryByRole('button', {name: CONFIRM})).toBeNull();
});

test('for one insurer, sends the bank and type of a card instead of its image', async () => {
  // One of three conditions for the insurer's form; the company and the flow `PA` in the state and
  // props below are the others.
  sessionStore.isKVX = true;
  // The same card was declined before, and the customer has also received a payment link.
  const credit_card = {name_credit: 'MANEE'};
  getOrCreateBegunJob('Q-1').payment.asked.card = '11,500';
  // The two lists supply the options for bank and card type. The form shows the names, while the
  // request must contain the codes `006` and `1`.
  const state = {
    ...byCard,
    credit_card,
    company: 'ซมโปะประกันภัย',
    data_bank_sompo: [{bank_name: 'ธนาคารกรุงไทย', bank_code: '006'}],
    data_card_sompo: [{card_type_name: 'VISA', card_type_code: '1'}],
  };
  const part = await open({state, flow: 'PA'});
  await part.type('ชื่อผู้ถือบัตร', 'MANEE');
  await part.choose('เดือน', '04');
  await part.choose('ปี', String(new Date().getFullYear() + 1));
  await part.choose('ธนาคารออกบัตร', 'ธนาคารกรุงไทย');
  await part.choose('ประเภทบัตร', 'VISA');
  expect(screen.queryByRole('button', {name: 'แนบเอกสาร'})).toBeNull();
  // The response is lost, but the card data in the plan later proves that the upload has arrived.
  part.answers[SAVE] = 'NETWORK_ERROR';
  // With the plan out of reach too, the first press can't find out whether the upload has arrived.
  part.answers['/system/get_detailplan_pa_by_quonum'] = 'NETWORK_ERROR';
  await part.press(CONFIRM);
  part.answers['/system/get_detailplan_pa_by_quonum'] = {status: 'tran-succ', credit_card};
  part.answers['/payment/history-payment'] = {bill_credit1: ''};
  await comes('connect');
  await part.settle();
  await part.press(CONFIRM);
  // One upload in all: the second press goes straight to the job form.
  expect(part.sent()).toEqual([expect.objectContaining({flow: 'PA', card_type: '1', bank_code: '006'})]);
  expect(part.opened()).toEqual(['Work1PA']);
});

/** Remembers that the final request was sent, as the payment screen does. */
const Holder = (props: ChannelProps) => {
  // Once `isFinal` is true, `findCardCharger` returns the stored selection instead of deriving
  // `ONLINE` from the payment. A fixed `isFinal` prop would never reach that branch.
  const [isFinal, setFinal] = useState(false);
  return <PayCreditCard {...props} isFinal={isFinal} onFinal={() => setFinal(true)} />;
};

describe('the instalment plan of a card payment', () => {
  const spread: PaymentRecord = {
    ...byCard,
    chanel_main: 'ผ่อนบัตรเครดิต',
    chanel: 'ผ่อนบัตร',
    type_pay: 3,
    condition_install: '000002',
    amount_pay: '6,340',
    prb: 'yes',
    priceprb: '645.21',
  };
  // The two plans differ for the same record. 6,340 / 3 = 2,113.33, rounded up to 2,114 for each
  // online instalment. For the broker, (6,340 - 645.21) / 3 = 1,898.26 becomes 1,899, and the
  // first instalment is 1,899 + 645.21 = 2,544.21, rounded up to 2,545.
  const BROKER = 'รูปแบบการผ่อน (2,545*1)+(1,899*2)';
  const ONLINE = 'รูปแบบการผ่อน (2,114*3)';
  const paid: PaymentRecord = {...spread, status: 'tran-succ', isPay: 'Paid!'};

  test('shows the same instalment plan after the broker has charged the card', async () => {
    // Card data in a paid record shows that the staff charged the card, so the payment counts as
    // final and confirming sends nothing.
    const part = await open({state: {...paid, credit_card: {name_credit: 'MANEE MEENA'}}});
    expect(screen.getByText(BROKER)).toBeTruthy();
    await part.press(CONFIRM);
    expect(part.requests).toEqual([]);
    expect(part.moves).toEqual([['route', 'Work1', {item: {type_insure: 'ประกันรถ'}, state: paid}]]);
  });

  test('still shows the instalment plan after an online card payment has been completed', async () => {
    // Without card data the payment counts as an online one. Confirming stores `ONLINE` as the
    // selection; otherwise the default `BY_BROKER` would switch the display to the broker's plan
    // after the request.
    const part = await open({state: {...paid, credit_card: null}}, Holder);
    part.answers['/payment/save-final-creinstall'] = {};
    await part.press(CONFIRM);
    expect(part.requests.at(-1)?.body).toMatchObject({clickbank: 'CreditCard', arr_price: '["2,114*3"]'});
    expect([part.opened(), shownOf(ONLINE)]).toEqual([['Work1'], [ONLINE]]);
  });
});
