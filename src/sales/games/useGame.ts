import {useCallback, useEffect, useRef, useState} from 'react';
import {Image} from 'react-native';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useLoad} from '@/components/screen/useLoad';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {delay} from '@/core/clock';
import {GET_REWARDS, GET_ROUTE_NAME} from '@/core/net/endpoints';
import {GET, getFailureMessage, isResponseLost} from '@/core/net/request';
import type {ActiveGame, RewardItem} from '@/core/records/reward';
import {type Ending, type Hitch, play} from './play';
import {currentPlayer, taken} from './player';
import {settlePlays} from './settlePlays';

const noGame: ActiveGame = {};

/** How long a game waits for its pictures. Without them it can be played, too. */
const PATIENCE = 2000;

const picturesOf = async (rewards: readonly RewardItem[]) => {
  const loading = rewards.map(async ({uri}) => uri && Image.prefetch(uri));
  await Promise.race([Promise.allSettled(loading), delay(PATIENCE)]);
};

/** A hitch, and how the play goes on from it. */
export interface OpenHitch extends Hitch {
  decide(again: boolean): void;
}

interface GameOptions {
  /** The quotation whose points are played with. */
  quo_num?: string;
  /** The screen plays whatever game the server offers, or at least has its title. */
  isOffered?: boolean;
}

/** A reward game: its prizes, the user's points, and one play at a time. */
export function useGame({quo_num, isOffered = false}: GameOptions) {
  const {result, ...state} = useLoad(async () => {
    const [rewards, total, active] = await Promise.all([
      taken(GET(GET_REWARDS)),
      currentPlayer().points(),
      isOffered ? taken(GET(GET_ROUTE_NAME)) : noGame,
    ]);
    void settlePlays();
    await picturesOf(rewards);
    return {success: rewards.length > 0, message: '', result: {rewards, total, active}};
  });
  const {change} = state;
  const setTotal = useCallback((total: number) => change((before) => ({...before, total})), [change]);
  const startRequest = useLatestRequest();
  const isRunning = useRef(false);
  const [isPlaying, setPlaying] = useState(false);
  const [hitch, setHitch] = useState<OpenHitch>();
  /** Ends a play that waits for the user, who is gone. */
  const leave = useRef(() => {});
  useEffect(() => () => leave.current(), []);

  /** The next play can begin. Whoever shows a result calls it once that is done. */
  const onShown = useCallback(() => {
    isRunning.current = false;
    setPlaying(false);
  }, []);

  /** Completes with nothing when there is no result to show, and the user knows why. */
  const onPlay = async (): Promise<Ending | undefined> => {
    if (isRunning.current || !result) return undefined;
    isRunning.current = true;
    setPlaying(true);
    const isHere = startRequest();
    const onHitch = (met: Hitch) =>
      new Promise<boolean>((settle) => {
        const decide = (again: boolean) => {
          setHitch(undefined);
          settle(again);
        };
        leave.current = () => settle(false);
        if (isHere()) setHitch({...met, decide});
        else settle(false);
      });
    const onPoints = (left: number) => isHere() && setTotal(left);
    const player = currentPlayer();
    const ending = await play({rewards: result.rewards, quo_num}, player, {onPoints, onHitch}).catch((failure) => {
      // The shown points are those of all jobs.
      const hint = quo_num && !isResponseLost(failure) ? '\nใช้สิทธิ์ของงานอื่นได้ที่เมนู "เกมส์ลุ้นของรางวัล"' : '';
      if (isHere()) openFlashMessage({type: 'warn', header: 'เล่นเกมส์ไม่สำเร็จ', desc: getFailureMessage(failure) + hint});
    });
    // The line may be back.
    void settlePlays();
    if (!isHere()) return undefined;
    if (ending?.end === 'won') return ending;
    onShown();
    if (ending?.end === 'noPoints') return ending;

    // What the play took off the shown points may not be spent. Nobody is kept from trying while that isn't known.
    setTotal(result.total);
    player.points().then(
      (left) => isHere() && setTotal(left),
      () => {},
    );
    return ending ?? undefined;
  };

  return {...state, ...result, isReady: !!result, isPlaying, hitch, onPlay, onShown};
}
