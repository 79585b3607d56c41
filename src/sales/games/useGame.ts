import {useEffect, useRef, useState} from 'react';
import {Image} from 'react-native';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useLoad} from '@/components/screen/useLoad';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {delay} from '@/core/clock';
import {GET_REWARDS, GET_ROUTE_NAME} from '@/core/net/endpoints';
import {GET, getFailureMessage, isResponseLost} from '@/core/net/request';
import type {ActiveGame, RewardItem} from '@/core/records/reward';
import {sessionStore} from '@/core/session/sessionStore';
import {hasGamesInProfile} from '@/core/session/who';
import {type PlayOutcome, play, type StepFailure} from './play';
import {currentPlayer, requireNonNullResult} from './player';
import {settlePlays} from './settlePlays';

const noGame: ActiveGame = {};

/** Maximum time in milliseconds to wait for the game's images. The game also works without them. */
const IMAGE_TIMEOUT = 2000;

async function preloadImages(rewards: readonly RewardItem[]) {
  const images = rewards.map(async ({uri}) => uri && Image.prefetch(uri));
  await Promise.race([Promise.allSettled(images), delay(IMAGE_TIMEOUT)]);
}

async function loadGame(loadsActiveGame: boolean) {
  const [rewards, pointsLeft, activeGame] = await Promise.all([
    requireNonNullResult(GET(GET_REWARDS)),
    currentPlayer().fetchPoints(),
    loadsActiveGame ? requireNonNullResult(GET(GET_ROUTE_NAME)) : noGame,
  ]);
  void settlePlays();
  await preloadImages(rewards);
  return {success: rewards.length > 0, message: '', result: {rewards, pointsLeft, activeGame}};
}

function showPlayFailure(failure: unknown, quo_num?: string) {
  // The user may still have points of other jobs, so the message says where to use them.
  const canPlayInProfile = quo_num && hasGamesInProfile(sessionStore);
  const hint = canPlayInProfile && !isResponseLost(failure) ? '\nใช้สิทธิ์ของงานอื่นได้ที่หน้า "โปรไฟล์"' : '';
  openFlashMessage({type: 'warn', header: 'เล่นเกมส์ไม่สำเร็จ', desc: getFailureMessage(failure) + hint});
}

/** A failed step of a play, shown while the user decides whether to repeat it. */
export interface RetryPrompt extends StepFailure {
  /** Called with whether to try again. */
  decide(again: boolean): void;
}

/** Asks the user whether to repeat a failed step. Leaving the screen is treated as "no". */
function useRetryPrompt() {
  const [retryPrompt, setRetryPrompt] = useState<RetryPrompt>();
  const giveUp = useRef(() => {});
  useEffect(() => () => giveUp.current(), []);

  const askToRetry = (failure: StepFailure) =>
    new Promise<boolean>((resolve) => {
      giveUp.current = () => resolve(false);
      const decide = (again: boolean) => {
        setRetryPrompt(undefined);
        resolve(again);
      };
      setRetryPrompt({...failure, decide});
    });
  return {retryPrompt, askToRetry};
}

interface GameOptions {
  /** The quotation whose points are spent. By default, the server selects it. */
  quo_num?: string;
  /** Whether to load the `ActiveGame`, which contains the title and the kind of the game. */
  loadsActiveGame?: boolean;
}

/** Loads a reward game with its prizes and the user's points, and runs one play at a time. */
export function useGame({quo_num, loadsActiveGame = false}: GameOptions) {
  const {result, change, ...state} = useLoad(() => loadGame(loadsActiveGame));
  const setPointsLeft = (pointsLeft: number) => change((game) => ({...game, pointsLeft}));
  const startRequest = useLatestRequest();
  const isRunning = useRef(false);
  const [isPlaying, setPlaying] = useState(false);
  const {retryPrompt, askToRetry} = useRetryPrompt();

  /** Lets the next play begin. The screen has to call it after each finished play. */
  const allowNextPlay = () => {
    isRunning.current = false;
    setPlaying(false);
  };

  /** Plays once. Resolves to how the play has ended, or to `undefined` if there is no result to show. */
  const runPlay = async (): Promise<PlayOutcome | undefined> => {
    if (isRunning.current || !result) return undefined;
    isRunning.current = true;
    setPlaying(true);

    const isLatest = startRequest();
    const updatePointsLeft = (left: number) => {
      if (isLatest()) setPointsLeft(left);
    };
    const player = currentPlayer();
    const outcome = await play({rewards: result.rewards, quo_num}, player, {
      onPoints: updatePointsLeft,
      confirmRetry: (failure) => isLatest() && askToRetry(failure),
    }).catch((failure) => {
      if (isLatest()) showPlayFailure(failure, quo_num);
      return undefined;
    });
    // Finishes plays that the user has abandoned, as the connection may be back.
    void settlePlays();

    if (!isLatest()) return undefined;
    if (outcome?.end === 'finished') return outcome;
    allowNextPlay();
    if (outcome?.end === 'noPoints') return outcome;

    // Restores the number of points from before the failed play, as its point may not have been spent. Then fetches the
    // current number.
    setPointsLeft(result.pointsLeft);
    player.fetchPoints().then(updatePointsLeft, () => {});
    return undefined;
  };

  return {...state, ...result, isReady: !!result, isPlaying, retryPrompt, runPlay, allowNextPlay};
}
