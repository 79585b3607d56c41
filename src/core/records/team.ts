import type {Mark} from '@/core/types/records';
import type {CheerSaleRow} from './commission';
import type {MoneyValue} from './payment';

/** A span over which sales are added up. Its bounds only the server reads. */
export interface SalesPeriod {
  /** Its position in the list. */
  id: number;
  label: string;
  startOf: string;
  endOf: string;
}

/** Which sales are asked for: a period, and the Thai name of an insurance type. */
export interface SalesQuestion {
  f_startOf: string;
  f_endOf: string;
  filter: string;
}

/** The user's own sales and those of their team, in baht. */
export interface AccumulatedSales {
  sale_s?: MoneyValue;
  sale_t?: MoneyValue;
}

/** A team member with their sales in a period. */
export interface SalesMemberRow {
  id_cus: string;
  name?: string;
  profile_img?: string | null;
  /** Their rank. */
  position?: number | string;
  total_sale?: MoneyValue;
}

/** A job that counts for a member's sales. */
export interface SalesJobRow {
  quo_num: string;
  type_insure?: string;
  /** Date and time. */
  date_add?: string | null;
  total?: MoneyValue;
  /** Percent for having brought in the seller, and for the position. */
  per_invite?: number | string;
  per_rank?: number | string;
  com_rank?: MoneyValue;
  /** It's a civil servant's policy. */
  isGovernmentOfficer?: Mark;
}

/** A month whose telephone sales can be asked for. */
export interface TeleSalesMonth {
  /** Its position in the list. */
  id: number;
  label: string;
  value: string;
}

/** The telephone sales of a month. */
export interface TeleSales extends AccumulatedSales {
  data_sale?: readonly CheerSaleRow[];
  /** 0 when there are none. */
  isEmpty?: number | string;
}

/** A member of someone's team, as their adviser's card lists them. */
export interface SubMember {
  cuscode: string;
  name?: string;
  rank_type?: string;
  profile_img?: string | null;
  /** Their own sales. */
  total_sale?: MoneyValue;
  total_members?: number;
}

/** A member with those whom they brought in. */
export interface TeamMemberRow extends SubMember {
  /** The colours of their rank. */
  color?: string;
  color_font?: string;
  tel?: string | null;
  user_email?: string | null;
  total_sale_team?: MoneyValue;
  members?: readonly SubMember[] | null;
}

/** How many people someone's team has. */
export interface MemberCounts {
  name?: string;
  cuscode?: string;
  rank_type?: string;
  profile_img?: string | null;
  total_member?: number;
  /** Those whom they brought in themselves. */
  s_member?: number;
  /** Those whom their people brought in. */
  t_member?: number;
}
