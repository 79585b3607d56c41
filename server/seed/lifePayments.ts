/*
 * Adds sample life insurance jobs for an agent and a member. A local helper turns an insured
 * person's name, a yearly premium and a payment period into one job and hands it to `seeds.other`.
 * Its last argument sets the state: if left out, the payment choices stay blank.
 */
import type {PaymentDetail} from '@/core/records/payment';
import type {Account} from '../world/account';
import {campaigns} from './coupons';
import {accountHolderAsCustomer, personAsCustomer} from './customers';
import {lifeInsurers, logo} from './insurers';
import type {JobSeeds} from './jobSeeds';
import {periods} from './lifePackages';

const [{name: company}] = lifeInsurers;

/** Creates life insurance sales at the payment step, some of them already paid. */
export function seedLifePayments(seeds: JobSeeds, agent: Account, member: Account) {
  /** Values of a job before the user selects the payment method, the delivery and the first day of cover. */
  const open = {chanel_main: '', show_ems_type: '', date_warranty: null} satisfies Partial<PaymentDetail>;

  // `overrides` is spread last, so it wins over the other job values. An argument replaces `open`
  // as a whole, so jobs with `tran-succ` don't get its blank fields.
  const sale = (account: Account, insured: string, year: number, pay_period: string, overrides: object = open) => {
    // Expects exactly three words with single spaces between them; a fourth word would be dropped.
    const [title, firstname, lastname] = insured.split(' ');
    // Rounds up, so the instalments of a year never add up to less than the yearly premium.
    const premium = Math.ceil(year / periods[pay_period]);
    // The sum insured is 12 times the yearly premium, so 25,500 gives 306,000.
    seeds.other(account, 'LIFE', {
      days: 1,
      company,
      premium,
      overrides: {
        ...personAsCustomer(title, firstname, lastname),
        sex: title === 'นาย' ? 'M' : 'F',
        main: {
          company,
          logo_path: logo(company),
          name_package: 'ออมมั่นคง 20/10',
          sum_insured: year * 12,
          premium: year,
        },
        additional: [],
        total_premium: year,
        total_premium_per_period: premium,
        pay_period,
        sign_method: 'offline',
        ...overrides,
      },
    });
  };
  const {code_show, condition_map} = campaigns()[0];

  sale(agent, 'นาย ณัฐวุฒิ ศรีสุวรรณ', 25_500, 'รายปี');
  sale(agent, 'นางสาว กัญญารัตน์ ตั้งเจริญวัฒนากุล', 32_400, 'รายเดือน');
  sale(agent, 'นาง ลัดดา พรหมมา', 5_400, 'รายเดือน');
  sale(agent, 'นาย วีระศักดิ์ อินทร์แก้ว', 41_000, 'รายปี', {
    status: 'tran-succ',
    coupon_addon: condition_map.value,
    code_show,
    condition_map,
  } satisfies Partial<PaymentDetail>);

  // `sale` splits this text again, so title and name together must make three words.
  const {title, name} = accountHolderAsCustomer(member);
  sale(member, `${title} ${name}`, 18_900, 'รายปี');
  sale(member, `${title} ${name}`, 9_600, 'รายปี', {status: 'tran-succ'});
}
