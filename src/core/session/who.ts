/**
 * Who uses the app, by the marks of their profile. Agents have none of them. Some users have two, and the two of
 * tele-sales staff can disagree.
 */
export interface UserKind {
  /** A member: buys for themselves, at a price without the agent's commission. */
  isMember: boolean;
  /** A general user: has registered without an agent, and buys for themselves at the full price. */
  isClient: boolean;
  /** A referrer: recommends the broker to others, and has tabs of their own. */
  isTeam: boolean;
  /** Tele-sales staff by their customer code. */
  isTele: boolean;
  /** Tele-sales staff by the flag of their profile. */
  isKVX: boolean;
}

/** Whether the user buys for themselves. Commissions, and what a seller decides, aren't for them. */
export const isCustomer = ({isMember, isClient}: Pick<UserKind, 'isMember' | 'isClient'>) => isMember || isClient;
