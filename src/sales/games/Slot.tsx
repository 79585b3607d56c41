import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {settings} from '@/core/config';
import {getParams} from '@/core/navigation/navigate';
import {GameScreen} from './GameScreen';
import {useGame} from './useGame';

const background = {uri: `${settings.fileStore}/asset/bg_splashscreen.png`};

/** The game that the server offers. */
const Slot = (props: ScreenProps) => {
  const {quo_num} = getParams<'Slot'>(props);
  const game = useGame({quo_num, isOffered: true});
  const {headName, routeName} = game.active ?? {};
  return <GameScreen {...{game, background}} title={headName} replay={routeName} />;
};

export default screenWrapper()(Slot);
