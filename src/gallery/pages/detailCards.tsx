import {ScrollView} from 'react-native';
import {PADDING} from '@/components/layout';
import {AccorCustomer} from '@/dialogs/cards/AccorCustomer';
import {AccorCustomerNonMotor} from '@/dialogs/cards/AccorCustomerNonMotor';
import {AccorHeadList, AccorHeadNon} from '@/dialogs/cards/AccorHeadList';
import {picture} from '../picture';

const nothing = () => {};

const motor = {
  quo_num: 'KV6912-00001',
  name: 'สมหญิง รักดีมีสุขสันต์วัฒนา',
  tel: '0812345678',
  number_car: '1กข1234',
  address: '99/123 หมู่บ้านสวนสุขใจ ซอยลาดพร้าว 101 แขวงคลองจั่น เขตบางกะปิ กรุงเทพมหานคร 10240',
  addressnew: '12 ถนนนิมมานเหมินท์ ตำบลสุเทพ อำเภอเมืองเชียงใหม่ เชียงใหม่ 50200',
  brand_url: picture('#698FF2', 200, 200),
  brandplan: 'SIAMA',
  seriesplan: 'ARUNA',
  yearplan: '2026',
  sub_seriesplan: '1.5 S AT',
  company_url: picture('#698FF2', 200, 200),
  company: 'บูรพาร่มเย็นประกันภัย',
  type: '1',
  repair_type: 'ซ่อมอู่',
  type_work: 'งานใหม่',
  confirm_kpi: true,
  data: {amount_inc_prb: 14_500},
  amount_inc_prb: 13_973.21,
  assured_insurance_capital1: 450_000,
  oldDetail: {},
};

const accident = {
  quo_num: 'KV6912-00005',
  name: 'ชุติมา แก้วกาญจน์',
  company_url: picture('#698FF2', 200, 200),
  company: 'ธารารักษ์ประกันภัย',
  personal: '2 คน',
  med: 'yes',
  amount_inc_prb: 1_250.5,
};

/** The cards that unfold what is known about a job. */
export default () => (
  <ScrollView contentContainerStyle={{padding: PADDING, gap: 12}}>
    <AccorCustomer item={motor} onPress={nothing} />
    <AccorCustomerNonMotor item={accident} flow="PA" />
    <AccorHeadList item={motor} />
    <AccorHeadNon item={{...accident, flow: 'HEALTH', age: 35}} value={[]} />
  </ScrollView>
);
