import {barStyles, useBarSize} from '@/components/headers/barStyles';
import {TitleBar} from '@/components/headers/TitleBar';
import {Row} from '@/components/layout';
import {goBack} from '@/core/navigation/navigate';

interface GameHeadProps {
  /** The server's name of the game, once it's known. */
  title?: string;
  /** The arrow is away while a play runs. */
  canLeave?: boolean;
}

/** The bar over a game's background: the way back and the title. */
export const GameHead = ({title = 'เกมส์ลุ้นของรางวัล', canLeave = true}: GameHeadProps) => (
  <Row style={[barStyles.bar, useBarSize()]}>
    <TitleBar title={title} disabledBack={!canLeave} onBack={goBack} />
  </Row>
);
