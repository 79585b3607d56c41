/** The routes whose screens are still to come. Whoever builds one takes it off this list. */
export const notBuilt: readonly string[] = ['Ranking', 'RankingCampaign', 'ReportSales', 'SelectCampaign'];
