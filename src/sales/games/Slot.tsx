/*
 * Opens the shared game screen for the `quo_num` in the route's parameters, with a background that
 * is loaded from a URI instead of being bundled.
 */
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {bg_game} from '@/core/net/endpoints';
import {GameScreen} from './GameScreen';
import {useGame} from './useGame';

/** The game that the server offers. */
const Slot = (props: ScreenProps) => {
  const {quo_num} = getParams<'Slot'>(props);
  const game = useGame({quo_num, isOffered: true});
  const {headName, routeName} = game.active ?? {};
  return <GameScreen game={game} background={{uri: bg_game}} title={headName} replay={routeName} />;
};

export default screenWrapper()(Slot);
