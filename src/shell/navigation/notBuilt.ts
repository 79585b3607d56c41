/** The routes whose screens are still to come. Whoever builds one takes it off this list. */
export const notBuilt: readonly string[] = [
  'AllComPos',
  'ComCheerTele',
  'ComInfo',
  'Coupon',
  'Lucky',
  'MyCoupon',
  'PayComPos',
  'Ranking',
  'RankingCampaign',
  'ReportSales',
  'RewardNoti',
  'RewardsHistory',
  'SelectCampaign',
  'Slot',
  'WaitCom',
  'WaitComPos',
];
