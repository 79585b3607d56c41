import {useCallback, useRef, useState} from 'react';
import {useLoad} from '@/components/screen/useLoad';
import {useNewest} from '@/components/screen/useNewest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {GET_REWARDS, GET_ROUTE_NAME, GET_TOTAL_POINT} from '@/core/net/endpoints';
import {joinAnswers} from '@/core/net/joinAnswers';
import {GET, messageOf} from '@/core/net/request';
import type {ActiveGame} from '@/core/records/reward';
import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';
import {type Ending, type Hitch, play} from './play';

const noGame: ResponseEnvelope<ActiveGame> = {success: true, message: '', result: {}};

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
    const [rewards, points, active] = await Promise.all([
      GET(GET_REWARDS),
      GET(GET_TOTAL_POINT),
      isOffered ? GET(GET_ROUTE_NAME) : noGame,
    ]);
    const loaded = {
      rewards: rewards.result ?? [],
      total: Number(points.result?.total_point) || 0,
      active: active.result,
    };
    return joinAnswers([rewards, points, active], loaded, !!rewards.result && !!points.result);
  });
  const {change} = state;
  const setTotal = useCallback((total: number) => change((before) => ({...before, total})), [change]);
  const begin = useNewest();
  const isRunning = useRef(false);
  const [isPlaying, setPlaying] = useState(false);
  const [hitch, setHitch] = useState<OpenHitch>();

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
    const isHere = begin();
    const onHitch = (met: Hitch) =>
      new Promise<boolean>((settle) => {
        const decide = (again: boolean) => {
          setHitch(undefined);
          settle(again);
        };
        if (isHere()) setHitch({...met, decide});
      });
    const id_cus = sessionStore.cuscode ?? undefined;
    try {
      const ending = await play({rewards: result.rewards, quo_num, id_cus}, {onPoints: setTotal, onHitch});
      if (!isHere()) return undefined;
      if (ending.end !== 'won') onShown();
      return ending;
    } catch (failure) {
      if (!isHere()) return undefined;
      openFlashMessage({type: 'warn', header: 'เล่นเกมส์ไม่สำเร็จ', desc: messageOf(failure)});
      // What the play has taken off the shown points may not be spent.
      const points = await GET(GET_TOTAL_POINT).catch(() => null);
      if (isHere() && points?.success) setTotal(Number(points.result?.total_point) || 0);
      onShown();
      return undefined;
    }
  };

  return {...state, ...result, isReady: !!result, isPlaying, hitch, onPlay, onShown};
}
