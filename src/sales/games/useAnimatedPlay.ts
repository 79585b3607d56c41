import {useEffect, useRef, useState} from 'react';
import {useBusy} from '@/components/screen/useBusy';
import type {RewardItem} from '@/core/records/reward';

export interface AnimatedGameProps {
  /** In the server's order. */
  rewards: readonly RewardItem[];
  /** There are points left to play with. */
  canPlay: boolean;
  /** Plays. Completes with the position of the won entry, or with -1 when there is nothing to show. */
  onPressButton: (rewards: readonly RewardItem[]) => Promise<number>;
  /** Called when the show of the won entry is over. */
  getWinner: (reward: RewardItem, index: number) => void;
}

interface PlayAnimation {
  /** Begins the motion that ends at an entry. */
  start: (index: number) => void;
  /** How long it lasts, in milliseconds. */
  duration: number;
  /** How long the game is then seen at rest, before the result covers it. */
  rest: number;
}

/**
 * One play after the other, each with its show. Timers end it, since the end of an animation doesn't come in a hidden
 * tab. `prizeIndex` is the index of the prize at which the game rests.
 */
export function useAnimatedPlay(
  {rewards, onPressButton, getWinner}: AnimatedGameProps,
  {start, duration, rest}: PlayAnimation,
) {
  const [isLoadingResult, setLoadingResult] = useState(false);
  const [prizeIndex, setPrizeIndex] = useState<number>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const wait = (time: number) =>
    new Promise<void>((resolve) => {
      timer.current = setTimeout(resolve, time);
    });

  const {isBusy, run: startPlay} = useBusy(async () => {
    setLoadingResult(true);
    const index = await onPressButton(rewards);
    setLoadingResult(false);
    if (index < 0) return;
    start(index);
    await wait(duration);
    if (rewards[index].type !== 'empty') setPrizeIndex(index);
    await wait(rest);
    setPrizeIndex(undefined);
    getWinner(rewards[index], index);
  });
  return {isLoadingResult, isBusy, prizeIndex, startPlay};
}
