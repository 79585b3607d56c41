import {useEffect, useRef, useState} from 'react';
import {useBusy} from '@/components/screen/useBusy';
import type {RewardItem} from '@/core/records/reward';

export interface ShownGameProps {
  /** In the server's order. */
  rewards: readonly RewardItem[];
  /** There are points left to play with. */
  canPlay: boolean;
  /** Plays. Completes with the position of the won entry, or with -1 when there is nothing to show. */
  onPressButton: (rewards: readonly RewardItem[]) => Promise<number>;
  /** Called when the show of the won entry is over. */
  getWinner: (reward: RewardItem, index: number) => void;
}

/**
 * One play after the other, each with its show. `start` begins the show of an entry and tells its length in
 * milliseconds: a timer ends it, since the end of an animation doesn't come in a hidden tab.
 */
export function useShow({rewards, onPressButton, getWinner}: ShownGameProps, start: (index: number) => number) {
  const [isAsking, setAsking] = useState(false);
  const end = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(end.current), []);

  const {isBusy, run} = useBusy(async () => {
    setAsking(true);
    const index = await onPressButton(rewards);
    setAsking(false);
    if (index < 0) return;
    await new Promise<void>((over) => {
      end.current = setTimeout(over, start(index));
    });
    getWinner(rewards[index], index);
  });
  return {isAsking, isBusy, run};
}
