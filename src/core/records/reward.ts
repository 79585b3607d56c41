/** An item in the prize list of a reward game. */
export interface RewardItem {
  id_reward: number | string;
  /** "reward" for a prize, "empty" for the item without a prize. */
  type: string;
  price?: number | string;
  /**
   * Which plays win the item: 10 means every tenth play for the same quotation, 0 means plays that win no other item.
   * A play that could win several items wins the first of them.
   */
  r_priority: number | string;
  r_name: string;
  /** File name of the image. In the list of the user's prizes, its URL. */
  r_img?: string;
  /** URL of the image. */
  uri?: string;
}

/** The currently available game. */
export interface ActiveGame {
  /** "Slot" for the slot machine, anything else for the wheel. */
  typeGame?: string;
  headName?: string;
  /** Route that opens when the user plays again. */
  routeName?: string;
}

/** A point spent on a play. */
export interface SpentPoint {
  flow: 'update';
  /** 1 if a prize was won. */
  status_win: 0 | 1;
  /** 1 for the quotation's first play, 2 for its second, and so on. */
  spin_count: number;
  quo_num: string;
  id_cus?: string;
}

/** A point that was earned with a job, or spent on a play. */
export type SpinRecord = {flow: 'New'; id_cus?: string; quo_num: string; type: 'receive'; platform: 'APP'} | SpentPoint;

/** A prize that the user has won. */
export interface RewardHistoryItem extends Partial<Pick<RewardItem, 'id_reward' | 'r_name' | 'r_img'>> {
  date_get_reward?: string;
  /** Time at which the prize was recorded. */
  date_time?: string;
  /** Quotation number of the job that earned the winning play. */
  quo_num: string;
  /** "waiting", or "sending" once the prize has been shipped. */
  shipping_status?: string;
  /** "reject" for a cancelled prize. */
  status_work?: string;
  date_shipping?: string | null;
  /** Tracking number of the parcel. */
  ems_track?: string | null;
}

/** The user's prizes and delivery address. */
export interface RewardHistoryReply {
  address?: string;
  district?: string;
  city?: string;
  province?: string;
  postcode?: string;
  rewards?: readonly RewardHistoryItem[];
}

/** An entry in the list of announced winners. */
export interface WinnerRow {
  date_get_reward?: string;
  cuscode?: string;
  name?: string;
  r_name?: string;
}
