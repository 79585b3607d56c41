import {useEffect, useRef, useState} from 'react';
import {useBusy} from '@/components/screen/useBusy';
import type {RewardItem} from '@/core/records/reward';

export interface AnimatedGameProps {
  /** The entries of the game's prize list, in the server's order. */
  rewards: readonly RewardItem[];
  /** Whether there are points left to play with. */
  canPlay: boolean;
  /** Plays once. Resolves to the index of the won entry, or to -1 if there is no result to show. */
  onPressButton: (rewards: readonly RewardItem[]) => Promise<number>;
  /** Called with the won entry after the animation has ended. */
  getWinner: (reward: RewardItem, index: number) => void;
}

interface PlayAnimation {
  /** Starts the animation, which stops at the prize-list entry with this index. */
  start: (index: number) => void;
  /** Duration of the animation, in milliseconds. */
  duration: number;
  /** How long the stopped game stays visible before the result covers it, in milliseconds. */
  rest: number;
}

/**
 * Runs one play at a time, with its animation. Uses a timer to detect the end of the animation, as browsers don't
 * report it in a hidden tab. `prizeIndex` is the index of the won prize while the game highlights it.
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
