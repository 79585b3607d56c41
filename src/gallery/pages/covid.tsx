/*
 * Shows the Covid insurance cards with two sample plans and a few fixed records. Pressing a plan
 * in the comparison card changes the chosen index, which decides both the highlighted plan and the
 * plan whose remarks appear below. The remaining cards don't depend on that choice.
 */
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {PADDING} from '@/components/layout';
import type {CovidPlan} from '@/core/records/covid';
import {AccorAddressCovid, AccorCoverCovid, AccorCusCovid, AccorInsCovid} from '@/dialogs/cards/covid/AccorCovid';
import {AccorOtherCovid} from '@/dialogs/cards/covid/AccorOtherCovid';
import {CardCompareCovid_New} from '@/quoting/covid/CardCompareCovid';
import {CardRemarkCovid} from '@/quoting/covid/CardRemarkCovid';
import {ContentPaymentCovid} from '@/quoting/covid/ContentPaymentCovid';
import {picture} from '../picture';

/**
 * Builds plans that differ only in company and commission rate.
 */
const plan = (company: string, per_com: number): CovidPlan => ({
  typecovid: 'ประกันโควิด',
  company,
  logo_path: picture('#698FF2', 200, 200),
  name_package: 'เจอ จ่าย จบ พร้อมค่ารักษาพยาบาล',
  amount: 1_250.5,
  amount_before_vat: 1_164,
  per_com,
  age: '1-65',
  waiting_time: 14,
  detail3: 100_000,
  remark1: 'ไม่คุ้มครองโรคที่เป็นมาก่อนการทำประกันภัย',
  remark3: 'ผู้เอาประกันภัยซื้อได้ไม่เกิน 1 กรมธรรม์',
});
/**
 * The second plan has a rate of 0, so the cards also meet a plan without commission.
 */
const plans = [plan('บูรพาร่มเย็นประกันภัย', 15), plan('ภูผาประกันภัย', 0)];

const customer = {nameplan: 'สมหญิง รักดีมีสุขสันต์วัฒนา', telplan: '0812345678', idcard: '1100200300405'};
const policy = {company: 'บูรพาร่มเย็นประกันภัย', date_warranty: '2026-03-05', date_exp: '2027-03-05'};
/**
 * `comtax` matches the first plan: 15% of 1,164 is 174.60, and less 3% that leaves 169.36.
 */
const sale = {beanet_price: 1_250.5, comtax: 169.36, file_ins: picture('#7aa2d6', 900, 600)};

export default function Covid() {
  // An index into `plans`, also used to look up the remarks, so it must stay within the list.
  const [chosen, setChosen] = useState(0);
  // One flag serves both plans, so choosing another plan leaves it as it was.
  const [isCheck, setCheck] = useState(false);
  return (
    <ScrollView contentContainerStyle={{padding: PADDING}}>
      <CardCompareCovid_New items={plans.map((each, at) => ({...each, select: at === chosen}))} onPress={setChosen} />
      <CardRemarkCovid items={plans[chosen]} isCheck={isCheck} onChangeText={(_, value) => setCheck(value)} />
      <ContentPaymentCovid />
      <AccorCusCovid item={customer} />
      <AccorAddressCovid item={{}} value={[]} />
      <AccorInsCovid item={policy} />
      <AccorCoverCovid item={plans[0]} />
      <AccorOtherCovid item={sale} />
      <AccorOtherCovid item={{file_ins: 'SMS'}} />
    </ScrollView>
  );
}
