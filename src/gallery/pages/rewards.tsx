/*
 * Shows cards for prizes, winners and a reward game, with filled and empty data side by side. The
 * prize records build on each other by spreading, so a change to `won` also reaches the sent and
 * the rejected prize. `AccorRewardHistory` is repeated with an empty record, and `AccorRewardNoti`
 * without any `item`.
 */
import {ContentScrollView} from '@/components/layout';
import type {RewardHistoryItem} from '@/core/records/reward';
import {AccorRewardHistory} from '@/dialogs/cards/sales/AccorRewardHistory';
import {AccorRewardNoti} from '@/dialogs/cards/sales/AccorRewardNoti';
import {PlayLucky, RewardHistory} from '@/unused/cards';
import {picture} from '../picture';

/**
 * A prize still waiting to be shipped, and so without a shipping date or tracking number.
 */
const won: RewardHistoryItem = {
  date_get_reward: '2026-12-20 14:05:00',
  date_time: '2026-12-20 14:05:00',
  r_name: 'บัตรกำนัลห้างสรรพสินค้า 1,000 บาท',
  r_img: picture('#F08A24', 200, 300),
  quo_num: 'KV6912-00012',
  shipping_status: 'waiting',
  status_work: 'active',
};
/**
 * Adds the shipping fields to the same prize. The page derives a third one from it by changing
 * `status_work` to `reject`, which therefore keeps the date and the tracking number.
 */
const sent = {...won, shipping_status: 'sending', date_shipping: '2026-12-30', ems_track: 'EN582621151TH'};

/**
 * Spread into the same object as `rewards`, so the address parts are top-level fields of the
 * history item.
 */
const address = {
  address: '99/123 หมู่บ้านสวนสุขใจ ซอยลาดพร้าว 101',
  district: 'คลองจั่น',
  city: 'บางกะปิ',
  province: 'กรุงเทพมหานคร',
  postcode: '10240',
};

const winner = {
  date_get_reward: '2026-12-20 14:05:00',
  cuscode: 'KV10022',
  name: 'อารีย์ สุขใจ',
  r_name: 'ทองคำ 1 สลึง',
};

const job = {quo_num: 'KV6912-00012', name: 'สมหญิง', tel: '0812345678', number_car: '1กข1234'};

/** Cards about prizes, winners and a reward game. */
export default function Rewards() {
  return (
    <ContentScrollView contentContainerStyle={{gap: 12}}>
      <AccorRewardHistory item={{...address, rewards: [won, sent, {...sent, status_work: 'reject'}]}} />
      <AccorRewardHistory item={{}} />
      <AccorRewardNoti item={[winner, {...winner, cuscode: 'KV10031', name: 'กนกวรรณ ศรีสุวรรณภูมิพัฒนาการดีเลิศ'}]} />
      <AccorRewardNoti />
      <RewardHistory item={job} />
      <PlayLucky item={job} value={[]} />
    </ContentScrollView>
  );
}
