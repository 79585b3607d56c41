/** The routes whose screens are still to come. Whoever builds one takes it off this list. */
export const notBuilt: readonly string[] = [
  'Coupon',
  'Lucky',
  'MyCoupon',
  'Ranking',
  'RankingCampaign',
  'ReportSales',
  'RewardNoti',
  'RewardsHistory',
  'SelectCampaign',
  'Slot',
];
