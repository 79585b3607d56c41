import type {OpenRecord} from '@/core/types/records';
import type {World} from './world';

/** How many plays of the reward games a user has earned with a job, and how many of them they have used. */
export interface Points {
  cuscode: string;
  quo_num: string;
  got: number;
  /** Number of plays that have been used. */
  used: number;
}

export interface WonReward extends OpenRecord {
  cuscode: string;
  quo_num: string;
  date_get_reward: string;
}

export const pointsOf = ({points}: World, cuscode: string) => {
  const own = points.filter((each) => each.cuscode === cuscode);
  return {
    total_point: own.reduce((sum, {got, used}) => sum + got - used, 0),
    total_history: own.reduce((sum, {used}) => sum + used, 0),
  };
};
