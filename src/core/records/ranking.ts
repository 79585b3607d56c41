import type {Mark} from '@/core/types/records';
import type {MoneyValue} from './payment';

/** Whose rank is to change. `sale` are the sales of the last three months. */
export interface RankHolder {
  cuscode?: string | null;
  rank_type?: number | string | false | null;
  sale?: MoneyValue;
}

/** A seller in a ranking. */
export interface RankingRow {
  /** The misspelt name is the server's; without it `position` counts. */
  current_posotion?: number | string | null;
  position?: number | string | null;
  cuscode: string;
  name?: string;
  total_sale?: MoneyValue;
}

/** Where the user stands. */
export interface RankingSelf {
  current_posotion?: number | string | null;
  /** How many percent of their policies they have renewed, and for how many baht. */
  percent?: number | string | null;
  total_amount?: MoneyValue;
}

export interface RankingPictures {
  /** Address of an example picture. */
  img_exam?: string | null;
  imgBanner?: string | null;
}

export interface SalesRanking extends RankingPictures {
  allRank?: readonly RankingRow[] | null;
  selfRank?: RankingSelf | null;
  /** The ranking can be narrowed to the user's team. */
  enable_team?: Mark;
}

export interface RenewalRanking extends RankingPictures {
  log?: readonly RankingRow[] | null;
  self?: RankingSelf | null;
}

/** Which campaigns the user can follow, and their banners. */
export interface CampaignCheck {
  /** The special bonus is on. */
  KSBshow?: Mark;
  imgBanner?: string;
  imgBanner_sale_2p?: string;
}

/** The sales of a month beside those of the same month a year before, in baht. */
export interface BonusFigures {
  SumCurData?: MoneyValue;
  SumOldData?: MoneyValue;
  /** How many jobs the month has. */
  sumcur?: number | null;
}
