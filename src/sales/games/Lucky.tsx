/*
 * Connects the prize wheel's route to the shared game screen: `useGame` gets the route's
 * parameters unchanged, and its result drives the screen.
 */
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {image} from '@/core/theme/images';
import {GameScreen} from './GameScreen';
import {useGame} from './useGame';

/** The prize wheel. */
const Lucky = (props: ScreenProps) => (
  <GameScreen game={useGame(getParams<'Lucky'>(props))} background={image.img_bg} replay="Lucky" />
);

export default screenWrapper()(Lucky);
