// What a job is, as texts that the servers compare. Their spelling is part of what they send and expect.

export const NEW_WORK = 'งานใหม่';
export const RENEWED_WORK = 'งานต่ออายุ';

/** The policy of another broker's customer, which is taken over. */
export const TAKEN_OVER_WORK = 'งานโอนโค้ด';

/** A COVID policy that the customer had before and that moves to the broker. */
export const TRANSFERRED_WORK = 'งานโอนย้ายrarezัe';

/** The same as the user reads it. */
export const TRANSFERRED_WORK_LABEL = 'งานโอนกรมเดิม(rarezัe)';
