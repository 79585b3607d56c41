/**
 * Flags for the kind of user. Agents have none of them, and a user can have several. `isTele` and `isKVX` both mark
 * tele-sales staff, but they can differ.
 */
export interface UserKind {
  /** A member: buys for themselves, at a price without the agent's commission (except for life insurance). */
  isMember: boolean;
  /** A general user: has registered without an agent, and buys for themselves at the full price. */
  isClient: boolean;
  /** A referrer: passes on customers instead of selling, and sees fewer tabs than other users. */
  isTeam: boolean;
  /** Tele-sales staff, according to the user code. */
  isTele: boolean;
  /** Tele-sales staff, according to a flag in the profile. */
  isKVX: boolean;
}

/** Whether the user buys for themselves. Screens then hide commissions and options for sellers. */
export const isCustomer = ({isMember, isClient}: Pick<UserKind, 'isMember' | 'isClient'>) => isMember || isClient;

/** Whether the user's profile shows their points for the reward games, with a link to a game. */
export const hasGamesInProfile = ({isTele, isClient, isTeam}: Pick<UserKind, 'isTele' | 'isClient' | 'isTeam'>) =>
  !isTele && !isClient && !isTeam;
