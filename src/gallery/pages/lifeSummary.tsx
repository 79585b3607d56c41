/*
 * Mounts one dialog and two sheets for a life plan, the buttons that open them, and three pie
 * charts. Each button calls `open` through a ref with one of the sample records declared at the
 * top, so a record's fields must suit the component it is passed to. The refs are filled once the
 * dialogs have mounted, hence the `?.` in the press handlers. The charts take another path: `pie`
 * builds a two-row table, and `policyYearAmounts` turns it into the figures that `SharePie` draws.
 */
import {useRef} from 'react';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ContentScrollView} from '@/components/layout';
import type {LifeSummary} from '@/core/records/life';
import {ModalLifeDetail, type ModalLifeDetailHandle} from '@/dialogs/modals/life/ModalLifeDetail';
import {policyYearAmounts} from '@/life/summary/policyYearAmounts';
import {RBLifeCoverage, type RBLifeCoverageHandle} from '@/life/summary/RBLifeCoverage';
import {RBLifeMainDetail, type RBLifeMainDetailHandle} from '@/life/summary/RBLifeMainDetail';
import {SharePie} from '@/life/summary/SharePie';

/**
 * The totals agree with each other: 6 × 29,325 = 175,950 and 10 × 29,325 = 293,250, the ten
 * matching the plan's `pay_time`.
 */
const paid = {age: 35, premium: 29_325, total_premium: 175_950, all_premium: 293_250, surrender_case: 98_532};
const back = {age: 12, payback: 9_000, total_payback: 54_000, all_payback: 396_000};
const plan: LifeSummary['main'] = {
  name_package: 'แบบประกันสะสมทรัพย์ออมมั่นคงพร้อมเงินคืนทุกสองปี 20/10',
  type: 'สะสมทรัพย์',
  coverage_time: 20,
  pay_time: 10,
  maturity_benefit: '0',
  tax_allowance: 'yes',
  ishave_payback: 'yes',
  detail: ['รับเงินคืน 3% ของทุนประกัน ทุก 2 ปีกรมธรรม์'],
};
const rider = {
  name_package: 'ค่ารักษาพยาบาลเหมาจ่าย',
  coverage: [{coverage: 'ค่าห้อง ค่าอาหาร และค่าบริการพยาบาลต่อวัน', value: '4,000'}],
};
/** Returns sample figures for a pie chart. As all premiums add up to 100 baht, the arguments are percentages. */
const pie = (total_premium: number, total_payback: number) => {
  // Both rows get the same `total_payback`, so between ages 30 and 31 only the premium total
  // changes.
  const row = {premium: 0, payback: 0, total_payback};
  const table = [
    {...row, age: 30, total_premium},
    {...row, age: 31, total_premium: 100},
  ];
  // The last argument equals the age in the first row, the one holding `total_premium`; the row
  // for age 31 supplies the full 100.
  return policyYearAmounts({age: 30, main: plan, table, additional: []}, 30);
};

/** Dialogs, sheets and charts about a life plan and its policy years. */
export default function LifeSummaryPieces() {
  const year = useRef<ModalLifeDetailHandle>(null);
  const main = useRef<RBLifeMainDetailHandle>(null);
  const coverage = useRef<RBLifeCoverageHandle>(null);
  return (
    <ContentScrollView>
      <ButtonMain title="เบี้ยประกัน" onPress={() => year.current?.open(paid, 'premium')} />
      <ButtonMain title="เงินจ่ายคืน" onPress={() => year.current?.open(back, 'payback')} />
      <ButtonMain title="แบบประกันหลัก" onPress={() => main.current?.open(plan)} />
      <ButtonMain title="สัญญาเพิ่มเติม" onPress={() => coverage.current?.open(rider)} />
      {[pie(1, 1), pie(30, 5), pie(100, 135)].map((figures) => (
        <SharePie key={figures.payback_percentage} figures={figures} />
      ))}
      <ModalLifeDetail ref={year} />
      <RBLifeMainDetail ref={main} />
      <RBLifeCoverage ref={coverage} />
    </ContentScrollView>
  );
}
