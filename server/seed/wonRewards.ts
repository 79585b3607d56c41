/*
 * Supplies the rewards that one agent has won and a list of first-prize winners. Both take their
 * prizes from the `rewards` table and compute their dates from the current time, so they keep the
 * same age whenever they are requested.
 */
import type {WinnerRow} from '@/core/records/reward';
import {ago, day, stamp} from '../clock';
import type {WonReward} from '../world/points';
import {rewards} from './rewards';

/**
 * Taken by position, so reordering `rewards` would change which prize each name means.
 */
const [gold, fuel, voucher] = rewards;

/**
 * A day has 1440 minutes; the other 195 move the time back by a further 3 hours 15 minutes.
 */
const daysAgo = (days: number) => stamp(ago(days * 1440 + 195));

/**
 * The age also forms the quotation number: 3 days gives `KV-00997`. `parcel` is spread last so
 * that it can replace defaults such as `status_work`.
 */
const won = (reward: (typeof rewards)[number], days: number, parcel: Partial<WonReward>): WonReward => ({
  ...reward,
  cuscode: 'KV10001',
  quo_num: `KV-00${1000 - days}`,
  date_get_reward: daysAgo(days),
  date_time: daysAgo(days),
  r_img: reward.uri,
  status_work: 'active',
  ...parcel,
});

/** Returns won rewards in each delivery state, newest first. */
export const wonRewards = (): WonReward[] => [
  won(voucher, 3, {shipping_status: 'waiting'}),
  won(fuel, 38, {shipping_status: 'sending', date_shipping: day(-20), ems_track: 'EN582621151TH'}),
  won(voucher, 75, {shipping_status: 'sending', date_shipping: day(-52), status_work: 'reject'}),
];

/** Returns sample winners of the first prize. */
export const winners = (): WinnerRow[] => [
  {date_get_reward: daysAgo(12), cuscode: 'KV10022', name: 'อารีย์ สุขใจ', r_name: gold.r_name},
  {date_get_reward: daysAgo(41), cuscode: 'KV10057', name: 'สมพงษ์ ดีงาม', r_name: gold.r_name},
  {date_get_reward: daysAgo(73), cuscode: 'KV10031', name: 'กนกวรรณ ศรีสุวรรณภูมิพัฒนา', r_name: gold.r_name},
];
