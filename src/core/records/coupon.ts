/** A cash-back coupon in its state for the user. */
export interface CouponItem {
  /** The code that names it. */
  code_show?: string | null;
  status: string;
  name_campaign?: string;
  detail_campaign?: string;
  /** What it is worth, in three lines. The middle one is the amount. */
  title_box1?: string;
  title_box2?: string;
  title_box3?: string;
  /** Rights to give out, and given out so far. */
  value_code?: number;
  get_code?: number;
  /** When it is handed out. */
  date_start?: string;
  date_exp?: string;
  /** When it can be used. */
  start_use_date?: string;
  end_use_date?: string;
  condition?: readonly {detail: string}[] | null;
  /** How it stands in the summary of a payment, and the baht that it credits there. */
  condition_map?: {label: string; value: number};
  type_campaign?: string;
  /** The quotation on which it was spent. */
  quo_num?: string | null;
}

/** Coupons under a title: their kind, or whether they fit a payment. */
export interface CouponGroup {
  type_campaign?: string | null;
  type_condition?: string | null;
  coupons?: readonly CouponItem[] | null;
}

/** A free gift that a payment earns. */
export interface GiftItem {
  proc_id: string;
  proc_name: string;
  /** Address of its picture. */
  proc_img?: string;
  proc_detail?: string;
  /** What it is worth in baht. */
  price?: number;
}

/** A coupon that a customer gets with a new policy. */
export interface PromotionCoupon {
  /** The address of its picture, which holds the QR code. */
  Coupon_image?: string;
}
