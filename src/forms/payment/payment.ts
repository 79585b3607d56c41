import {frozen} from '@/core/frozen';
import {isByInstalments, offeredChannels, type PayChannel} from '@/core/lib/payment/channels';
import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer} from '@/core/session/who';
import {icon} from '@/core/theme/icons';
import type {FieldOption, FormField} from '@/core/types/form';
import {coverDate} from '@/forms/fields/entries';
import {type Choice, form, input, numberPad, options, radio} from '@/forms/fields/fields';

// Fields for the payment and delivery of a sale, and for the start of its cover. Callers destructure some of the forms,
// so the order of the fields matters.

const channels: readonly FieldOption[] = offeredChannels.map(({channel, label, icon: name}) => ({
  label,
  value: channel,
  icon: icon[name],
}));

/** A payment method, optionally preceded by its label. By default, the label is the name of the method. */
type ChannelChoice = PayChannel | readonly [label: string, channel: PayChannel];

const channelList = (): FormField => ({
  id: 0,
  ref: 'chanel_main',
  type: 'RADIO_LIST',
  label: 'เลือกช่องทางชำระเงิน',
  data: channels,
});
const channelChoice = (choices: readonly ChannelChoice[], settings?: FormField) =>
  radio(0, 'chanel_main', 'เลือกช่องทางชำระเงิน', choices, settings);

const paymentPattern = (settings?: FormField) =>
  radio(
    1,
    'type_pay',
    'รูปแบบการจ่าย / งวด',
    [
      ['จ่ายเต็ม', 0],
      ['จ่ายหักผลตอบแทน', 1],
    ],
    settings,
  );

const deliveryField = () => radio(2, 'chanel_trans', 'ช่องทางจัดส่ง', ['ปกติ', 'EMS', 'Kerry']);

/**
 * The payment fields for motor insurance. For instalments, the payment screen turns `type_pay` into a dropdown for
 * their number, which needs the placeholder.
 */
export const form_payment_1 = form(
  channelList(),
  paymentPattern({labelKey: 'label', valueKey: 'value', placeholder: 'เลือกงวดผ่อน', format: 'instalments'}),
  deliveryField(),
  coverDate(3),
);

export const form_payment_1_non = form(
  channelList(),
  paymentPattern(),
  deliveryField(),
  coverDate(3, undefined, undefined, {non: true}),
);

/**
 * The payment fields for members. `type_pay` is only added for instalments (`data_installment_member`), as members
 * always get the commission as a discount.
 */
export const form_payment_1_member = form(channelList(), deliveryField(), coverDate(3));

const transferOrCard: readonly ChannelChoice[] = ['โอนเงิน', ['ตัดบัตร(จ่ายเต็ม)', 'ตัดบัตรเครดิต']];

/** Label of the date on which a life insurance policy starts. */
export const CONTRACT_DAY = 'วันทำสัญญา';
const contractDate = () => coverDate(3, undefined, CONTRACT_DAY);

export const form_payment_1_life = form(channelChoice(transferOrCard), deliveryField(), contractDate());

/**
 * The payment fields for life insurance premiums that are paid several times a year. The payment interval
 * (`pay_period`) is shown after the name of the payment method.
 */
export const form_payment_1_life_install = form(
  channelChoice(['ผ่อนชำระ'], {attach: 'pay_period'}),
  deliveryField(),
  contractDate(),
);

/** Creates the field for an additional discount, which the seller enters. */
const discountForm = (label: string) =>
  form(input(3, 'discount', label, {format: 'money', inputProp: numberPad, inputStyle: {textAlign: 'center'}}));

export const form_payment_7 = discountForm('ส่วนลดเพิ่มเติม');
export const form_payment_7_tele = discountForm('เทเลเซลลดให้ลูกค้า');

/**
 * The fields for selecting the payee, keyed by payment method. For methods without an entry, the user can't select a
 * payee.
 */
export type PayeeMap = Readonly<Partial<Record<string, readonly FormField[]>>>;

export const payeeFields = (...choices: readonly Choice[]): FormField[] => [
  {ref: 'chanel', type: 'RADIO', containerStyle: {marginTop: 0}, data: options(...choices)},
];

const createPayeeMap = (offered: typeof offeredChannels): PayeeMap =>
  Object.fromEntries(
    offered.map(({channel, payees: labels}) => [
      channel,
      payeeFields(...Object.entries(labels).map(([payee, label]): Choice => [label, payee])),
    ]),
  );

export const form_payment_6 = frozen(createPayeeMap(offeredChannels));
export const form_payment_6_life = frozen(
  createPayeeMap(offeredChannels.filter(({channel}) => !isByInstalments(channel))),
);

const instalmentOptions = (...counts: number[]): readonly FieldOption[] =>
  frozen(counts.map((value) => ({label: `${value} งวด`, value})));

export const data_installments = instalmentOptions(3, 4, 6, 7, 8, 10, 11);
export const data_installments_non = instalmentOptions(3, 6, 7, 8, 10);
export const data_installments_card = instalmentOptions(3, 6, 7, 8, 10);
export const data_installments_member = instalmentOptions(3, 6, 8, 10);

/** The field in which members select the number of instalments. */
export const data_installment_member = form({
  id: 1,
  ref: 'type_pay',
  label: 'รูปแบบการจ่าย',
  type: 'RADIO',
  data: data_installments_member,
});

export const data_chanel_trans: readonly FieldOption[] = frozen(options('ปกติ', 'EMS', 'Kerry'));
export const data_chanel_trans_policy: readonly FieldOption[] = frozen(
  options('EMS', 'Kerry', ['E-Policy', 'e-policy']),
);

/**
 * The field for selecting an instalment plan. The plans depend on the amount to pay, so the payment screen adds them.
 */
export const install_plan = frozen<FormField>({
  id: 1,
  ref: 'install_plan',
  label: 'เลือกแผนการผ่อน',
  type: 'DROPDOWN',
  data: [],
  placeholder: 'แผนการผ่อน',
  isRequire: true,
});

/**
 * The field for the instalment conditions if equal instalments are the only option. Customers and tele-sales staff
 * don't see the remark about when the commission is paid.
 */
export const data_type3_installment = frozen<FormField>({
  id: 4,
  ref: 'condition_install',
  label: 'เงื่อนไขการผ่อนค่างวด',
  type: 'RADIO',
  isRequire: true,
  data: [
    {
      label: 'หารค่างวดเท่ากันทุกงวด',
      value: '000002',
      // Evaluated when a screen copies the field, as another user may sign in after this file has been loaded.
      get sub_title() {
        return sessionStore.isTele || isCustomer(sessionStore) ? '' : 'จ่ายค่าคอมงวดที่ 2';
      },
    },
  ],
});
