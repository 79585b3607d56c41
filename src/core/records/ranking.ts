import type {PickedFile} from '@/core/types/files';
import type {ServerFlag} from '@/core/types/records';
import type {MoneyValue} from './payment';

/** A user who requests a higher rank. `sale` is their sales total of the last three months. */
export interface RankHolder {
  cuscode?: string | null;
  rank_type?: number | string | false | null;
  sale?: MoneyValue;
}

/** A request for a higher rank, based on sales or on a licence card. Values for the other kind are empty. */
export interface RankRequest {
  /** The kind of request, in Thai. */
  type: string;
  /** Code of the user. */
  kwb: RankHolder['cuscode'];
  rank_now: RankHolder['rank_type'];
  amount_sale: string;
  /** Image of the licence card. */
  filecheck: PickedFile | '';
  type_card: string;
  type_insure: string;
}

/** A seller in a ranking. */
export interface RankingRow {
  /** Position in the ranking. If missing, `position` is used. The server misspells the key. */
  current_posotion?: number | string | null;
  position?: number | string | null;
  cuscode: string;
  name?: string;
  total_sale?: MoneyValue;
}

/** The user's own result in a ranking. */
interface RankingSelf {
  current_posotion?: number | string | null;
  /** Percentage of the user's expiring policies that were renewed. Only set in the renewal ranking. */
  percent?: number | string | null;
  /** Total premium of the renewed policies in baht. Only set in the renewal ranking. */
  total_amount?: MoneyValue;
}

export interface RankingPictures {
  /** URL of the image that the banner's information button opens. */
  img_exam?: string | null;
  imgBanner?: string | null;
}

export interface SalesRanking extends RankingPictures {
  allRank?: readonly RankingRow[] | null;
  selfRank?: RankingSelf | null;
  /** Whether to show the button for the team's ranking. */
  enable_team?: ServerFlag;
}

export interface RenewalRanking extends RankingPictures {
  log?: readonly RankingRow[] | null;
  self?: RankingSelf | null;
}

/** Campaigns available to the user, and their banners. */
export interface CampaignCheck {
  /** Whether the campaign "Kuv Special Bonus" is available. */
  KSBshow?: ServerFlag;
  imgBanner?: string;
  imgBanner_sale_2p?: string;
}

/** Sales of a month (`SumCurData`) and of the same month in the previous year (`SumOldData`), in baht. */
export interface BonusFigures {
  SumCurData?: MoneyValue;
  SumOldData?: MoneyValue;
  /** Number of jobs whose premiums add up to `SumCurData`. */
  sumcur?: number | null;
}
