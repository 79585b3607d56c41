/*
 * Shows the price tables of life packages, using one sample plan and a quarterly copy of it.
 */
import {ScrollView} from 'react-native';
import {PADDING} from '@/components/layout';
import type {PricedPlan} from '@/life/packages/premium';
import {MemberPricePackage, PinkPricePackage} from '@/life/packages/priceTables';

/**
 * The premiums add up: 11,904 + 17,360.50 + 120 = 29,384.50. The total is formatted text, while
 * the amount per period is a number. The quarterly copy uses a fourth of it, 7,346.125, rounded to
 * 7,346.13. Change these figures together.
 */
const plan: PricedPlan = {
  set_package_name: 'สุขภาพยืนยาว',
  company: 'รุ่งอรุณประกันชีวิต',
  age: 36,
  sex: 'F',
  pay_period: 'รายปี',
  main: {name_package: 'สุขภาพยืนยาว 90/20', premium: 11_904},
  additional: [
    {name_package: 'ค่ารักษาพยาบาลเหมาจ่ายตามจริง ผู้ป่วยในและผู้ป่วยนอก แผนพรีเมียร์', premium: 17_360.5},
    {name_package: 'ชดเชยรายวัน', premium: 120},
  ],
  total_premium: '29,384.50',
  total_premium_per_period: 29_384.5,
};

/** The price of a life package: not calculated yet, yearly, quarterly, and for a member. */
const LifePrices = () => (
  <ScrollView contentContainerStyle={{padding: PADDING, gap: 12}}>
    <PinkPricePackage />
    <PinkPricePackage plan={plan} />
    <PinkPricePackage plan={{...plan, pay_period: 'ราย 3 เดือน', total_premium_per_period: 7_346.13}} />
    <MemberPricePackage plan={plan} />
  </ScrollView>
);

export default LifePrices;
