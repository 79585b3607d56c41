/** A coupon. `status` shows whether the user can collect or use it, or has already done so. */
export interface CouponItem {
  /** Code that identifies the coupon. */
  code_show?: string | null;
  status: string;
  name_campaign?: string;
  detail_campaign?: string;
  /** Value of the coupon in three lines of text, such as "คูปอง", "500" and "บาท". */
  title_box1?: string;
  title_box2?: string;
  title_box3?: string;
  /** Number of coupons available in total (`value_code`) and collected so far (`get_code`). */
  value_code?: number;
  get_code?: number;
  /** Period in which the coupon can be collected (`date_start` to `date_exp`). */
  date_start?: string;
  date_exp?: string;
  /** Period in which the coupon can be used (`start_use_date` to `end_use_date`). */
  start_use_date?: string;
  end_use_date?: string;
  condition?: readonly {detail: string}[] | null;
  /** Label of the coupon in the payment summary, and the coupon's value in baht. */
  condition_map?: {label: string; value: number};
  type_campaign?: string;
  /** Number of the quotation for which the coupon was used. */
  quo_num?: string | null;
}

/**
 * A group of coupons with a heading: either the kind of coupon (`type_campaign`), or whether the coupons can be used
 * for a payment (`type_condition`).
 */
export interface CouponGroup {
  type_campaign?: string | null;
  type_condition?: string | null;
  coupons?: readonly CouponItem[] | null;
}

/** A free gift that can be selected for a payment. */
export interface GiftItem {
  proc_id: string;
  proc_name: string;
  /** URL of the gift's image. */
  proc_img?: string;
  proc_detail?: string;
  /** Value in baht. */
  price?: number;
}

/** A coupon that a customer receives for a motor job with a high premium. */
export interface PromotionCoupon {
  /** URL of the coupon's image, which contains a QR code for redeeming the coupon. */
  Coupon_image?: string;
}
