import type {GamePoints} from '@/core/records/account';
import type {RewardHistoryItem} from '@/core/records/reward';
import type {World} from './world';

/** The points that a user has earned with a job. Playing a reward game costs one point. */
export interface Points {
  cuscode: string;
  quo_num: string;
  /** Number of points earned (`got`) and spent (`used`). */
  got: number;
  used: number;
}

export interface WonReward extends RewardHistoryItem {
  cuscode: string;
}

export const pointsOf = ({points}: World, cuscode: string) => {
  const own = points.filter((each) => each.cuscode === cuscode);
  return {
    total_point: own.reduce((sum, {got, used}) => sum + got - used, 0),
    total_history: own.reduce((sum, {used}) => sum + used, 0),
  } satisfies GamePoints;
};
