/*
 * Shows suggested life packages as two lists, one with four best sellers and one empty, so both
 * cases can be seen.
 */
import type {LifePackageSet} from '@/core/records/life';
import {SuggestedPackages} from '@/life/needs/SuggestedPackages';
import {picture} from '../picture';
import {routed} from '../routed';

/**
 * Turns the remaining arguments into the additional packages; without any, the list is empty, as
 * for the third company. Ages, type and premium are the same in every sample.
 */
const suggestion = (company: string, fill: string, count: number, ...riders: string[]): LifePackageSet => ({
  set_package_name: company,
  set_type: 'สุขภาพ',
  main: {company, logo_path: picture(fill, 200, 200)},
  additional: riders.map((name_package) => ({name_package})),
  min_age: 15,
  max_age: 65,
  total_premium: 12_000,
  count,
});
/**
 * Ordered by falling count, from 1,204 to 2.
 */
const bestSellers = [
  suggestion('รุ่งอรุณประกันชีวิต', '#f08a24', 1_204, 'ชดเชยรายวันกรณีเข้าพักรักษาตัวในโรงพยาบาล', 'โรคร้ายแรง'),
  suggestion('สายธารประกันชีวิตและสุขภาพแห่งประเทศไทย', '#7aa2d6', 31, 'อุบัติเหตุส่วนบุคคล'),
  suggestion('ร่มโพธิ์ประกันชีวิต', '#ef6a6a', 8),
  suggestion('ปิ่นทองประกันชีวิต', '#698FF2', 2, 'โรคร้ายแรง'),
];

/** Life packages after the questions about a customer's needs. */
export default routed(() => <SuggestedPackages packages={[bestSellers, []]} />);
