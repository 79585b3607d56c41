/*
 * Renders the cards of a policy from two records, one for a car and one for an accident policy
 * derived from it. Most cards get the whole car record and pick out what they show.
 * `CardInsuranceDetail` and `CardFollow` also receive the type of insurance as `flow`, taken from
 * the same record so that the two agree. `CardContact` is repeated with an empty record, which
 * shows it without any contact details.
 */
import {ContentScrollView} from '@/components/layout';
import {CardFollow} from '@/followup/jobs/CardFollow';
import {CardCarInfo, CardContact, CardInsuranceDetail, CustomerDetailCard} from '@/followup/jobs/policyCards';
import {picture} from '../picture';

const car = {
  quo_num: 'KV6912-00012',
  name: 'สมหญิง รักดีมีสุขสันต์วัฒนา',
  idcard: '1100200300405',
  address: '99/123 หมู่บ้านสวนสุขใจ ซอยลาดพร้าว 101 แขวงคลองจั่น เขตบางกะปิ กรุงเทพมหานคร 10240',
  type_insure: 'ประกันรถ',
  logo_brand: picture('#698FF2', 200, 200),
  number_car: '1กข1234',
  brandcar: 'SIAMA',
  model_car: 'ARUNA 1.5 S AT 2026',
  id_motor1: 'EN100200',
  id_motor2: 'MRX40500600TH',
  company: 'บูรพาร่มเย็นประกันภัย',
  company_url: picture('#8A5BC2', 200, 200),
  t_repair: 'ชั้น 1 ซ่อมอู่',
  prb_text: 'ซื้อประกัน + พรบ',
  assured_insurance_capital1: 450_000,
  date_warranty: '2026-12-29',
  date_exp: '2027-12-29',
  protect1: 500_000,
  tel_company: '0812345678',
  email_company: 'care@example.com',
  info: {bill_copyinsurance: 'about:blank'},
};
/**
 * Inherits the car's fields and overrides a few. Setting `info` to `undefined` after the spread
 * hides the inherited one, so this record has no `bill_copyinsurance`.
 */
const accident = {...car, type_insure: 'ประกันอุบัติเหตุส่วนบุคคล', personal: '1 คน', med: 'yes', info: undefined};

/** Cards with the details of a policy. */
export default () => (
  <ContentScrollView contentContainerStyle={{gap: 12}}>
    <CustomerDetailCard item={car} />
    <CardCarInfo item={car} />
    <CardInsuranceDetail item={car} flow={car.type_insure} />
    <CardInsuranceDetail item={accident} value={[]} flow={accident.type_insure} />
    <CardContact item={car} />
    <CardContact item={{}} />
    <CardFollow item={car} flow={car.type_insure} />
  </ContentScrollView>
);
