// Job types. The servers compare these strings, so don't change their spelling.

export const NEW_WORK = 'งานใหม่';
export const RENEWED_WORK = 'งานต่ออายุ';

/** A code transfer: the take-over of a customer's policy from another broker. */
export const TAKEN_OVER_WORK = 'งานโอนโค้ด';

/** The transfer of a customer's existing COVID policy, whose premium is refunded. */
export const TRANSFERRED_WORK = 'งานโอนย้ายrarezัe';

/** Label of `TRANSFERRED_WORK` for the user. */
export const TRANSFERRED_WORK_LABEL = 'งานโอนกรมเดิม(rarezัe)';
