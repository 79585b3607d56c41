/** The routes whose screens are still to come. Whoever builds one takes it off this list. */
export const notBuilt: readonly string[] = [
  'Lucky',
  'Ranking',
  'RankingCampaign',
  'ReportSales',
  'SelectCampaign',
  'Slot',
];
