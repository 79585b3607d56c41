import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {bg_game} from '@/core/net/endpoints';
import {image} from '@/core/theme/images';
import {GameScreen} from './GameScreen';
import {useGame} from './useGame';

// This file is loaded on demand, so that only users who play load the graphics of the games.

export const Lucky = screenWrapper()((props: ScreenProps) => (
  <GameScreen game={useGame(getParams<'Lucky'>(props))} background={image.img_bg} replayRoute="Lucky" />
));

/** The game that the server currently offers: the slot machine or the prize wheel. */
export const Slot = screenWrapper()((props: ScreenProps) => {
  const {quo_num} = getParams<'Slot'>(props);
  const game = useGame({quo_num, loadsActiveGame: true});
  const {headName, routeName} = game.activeGame ?? {};
  return <GameScreen game={game} background={{uri: bg_game}} title={headName} replayRoute={routeName} />;
});
