/** Someone whom an agent, or one of an agent's people, brought in. */
export interface Member {
  cuscode: string;
  name: string;
  tel: string;
  rank: number;
  /** Who brought them in. */
  adviser: string;
  registered: string;
  /** Sales of the last three months, in baht. */
  sale: number;
}

/** All people below a user, however many steps away. */
export const teamOf = (members: readonly Member[], cuscode: string): Member[] =>
  members.filter(({adviser}) => adviser === cuscode).flatMap((member) => [member, ...teamOf(members, member.cuscode)]);
