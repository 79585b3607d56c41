/** An entry of the list from which each play of a reward game wins one. The server's order decides which. */
export interface RewardItem {
  id_reward: number | string;
  /** "reward" for a prize, "empty" for the entry without one. */
  type: string;
  price?: number | string;
  /** Every such play wins it; the number 0 marks the entry that all other plays get. */
  r_priority: number | string;
  r_name: string;
  /** File name of its picture; in the history its address. */
  r_img?: string;
  /** Address of its picture. */
  uri?: string;
}

/** The game that is on offer. */
export interface ActiveGame {
  /** "Slot" for the slot machine, anything else for the wheel. */
  typeGame?: string;
  headName?: string;
  /** Where the next play begins. */
  routeName?: string;
}

/** A point that is spent on a play. */
export interface SpentPoint {
  flow: 'update';
  /** 1 for a prize. */
  status_win: 0 | 1;
  /** Which play it is with the points of the quotation. */
  spin_count: number;
  quo_num: string;
  id_cus?: string;
}

/** A point that is earned by a job, or spent. */
export type SpinRecord = {flow: 'New'; id_cus?: string; quo_num: string; type: 'receive'; platform: 'APP'} | SpentPoint;

/** A prize that a user has won. */
export interface RewardHistoryItem {
  id_reward?: number | string;
  date_get_reward?: string;
  /** When it was recorded. */
  date_time?: string;
  r_name?: string;
  r_img?: string;
  /** The quotation whose point was spent. */
  quo_num?: string;
  /** "waiting", or "sending" once it is on its way. */
  shipping_status?: string;
  /** "reject" for a cancelled prize. */
  status_work?: string;
  date_shipping?: string | null;
  /** The parcel's number. */
  ems_track?: string | null;
}

/** The user's prizes, and where they are sent. */
export interface RewardHistoryReply {
  address?: string;
  district?: string;
  city?: string;
  province?: string;
  postcode?: string;
  rewards?: readonly RewardHistoryItem[];
}

/** Who has won a prize that is announced. */
export interface WinnerRow {
  date_get_reward?: string;
  cuscode?: string;
  name?: string;
  r_name?: string;
}
