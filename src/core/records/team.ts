import type {ServerFlag} from '@/core/types/records';
import type {CheerSaleRow} from './commission';
import type {MoneyValue} from './payment';

/** A period for which sales can be requested. `startOf` and `endOf` are sent back to the server unchanged. */
export interface SalesPeriod {
  /** Index in the list of periods. */
  id: number;
  label: string;
  startOf: string;
  endOf: string;
}

/** A request for sales in a period. `filter` is the Thai name of a line of business, or "ทั้งหมด" for all of them. */
export interface SalesRequest {
  f_startOf: string;
  f_endOf: string;
  filter: string;
}

/** Sales of the user (`sale_s`) and of the user's team (`sale_t`), in baht. */
export interface AccumulatedSales {
  sale_s?: MoneyValue;
  sale_t?: MoneyValue;
}

/** A team member with their sales in a period. */
export interface SalesMemberRow {
  id_cus: string;
  name?: string;
  profile_img?: string | null;
  /** The member's rank as a seller, not their place in a ranking. */
  position?: number | string;
  total_sale?: MoneyValue;
}

/** A job that counts towards a member's sales. */
export interface SalesJobRow {
  quo_num: string;
  type_insure?: string;
  /** Date and time of the sale. */
  date_add?: string | null;
  total?: MoneyValue;
  /** The user's commission in per cent: `per_invite` for recruiting the seller, `per_rank` for the user's own rank. */
  per_invite?: number | string;
  per_rank?: number | string;
  com_rank?: MoneyValue;
  /** Whether the policyholder is a government officer. */
  isGovernmentOfficer?: ServerFlag;
}

/** A month whose sales by telephone can be fetched. */
export interface TeleSalesMonth {
  /** Index in the list of months. */
  id: number;
  label: string;
  value: string;
}

/** Sales by telephone in a month. */
export interface TeleSales extends AccumulatedSales {
  data_sale?: readonly CheerSaleRow[];
  /** Despite its name, 0 if there are no sales. */
  isEmpty?: number | string;
}

/** A person recruited by a team member. */
export interface SubMember {
  cuscode: string;
  name?: string;
  rank_type?: string;
  profile_img?: string | null;
  /** The member's own sales. */
  total_sale?: MoneyValue;
  total_members?: number;
}

/** A team member, with the members whom they recruited. */
export interface TeamMemberRow extends SubMember {
  /** Colours of the rank badge: background (`color`) and text (`color_font`). */
  color?: string;
  color_font?: string;
  tel?: string | null;
  user_email?: string | null;
  total_sale_team?: MoneyValue;
  members?: readonly SubMember[] | null;
}

/** A user, and the number of people in their team. */
export interface MemberCounts extends Partial<Pick<SubMember, 'cuscode' | 'name' | 'rank_type' | 'profile_img'>> {
  total_member?: number;
  /** Members recruited directly by the user. */
  s_member?: number;
  /** All other members of the team. */
  t_member?: number;
}
