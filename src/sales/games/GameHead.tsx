import {barStyles, useBarSize} from '@/components/headers/barStyles';
import {TitleBar} from '@/components/headers/TitleBar';
import {Row} from '@/components/layout';
import {goBack} from '@/core/navigation/navigate';

interface GameHeadProps {
  /** Name of the game, as sent by the server. */
  title?: string;
  /** Whether to show the back button. */
  canLeave?: boolean;
}

/** The title bar of a game. */
export const GameHead = ({title = 'เกมส์ลุ้นของรางวัล', canLeave = true}: GameHeadProps) => (
  <Row style={[barStyles.bar, useBarSize()]}>
    <TitleBar title={title} disabledBack={!canLeave} onBack={goBack} />
  </Row>
);
