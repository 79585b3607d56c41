import {Row} from '@/components/layout';
import {color} from '@/core/theme/color';
import {icon} from '@/core/theme/icons';
import {ShareComponent} from '@/dialogs/share/ShareComponent';
import {Gradient} from '@/platform/Gradient';
import {ActionTile, TileTitle, tile} from './ActionTile';

export const SAVE = 1;
const GO_ON = 2;

interface SharedQuotationProps {
  /** Saves the quotation for later, or goes on with it. */
  onRoute: (action: typeof SAVE | typeof GO_ON) => void;
}

/** What can be done with an issued life quotation, which is the `item` of the screen. */
export const SharedQuotation = ({onRoute}: SharedQuotationProps) => (
  <Row alignItems="stretch" style={tile.row}>
    <Gradient colors={color.btn_main} style={tile.frame}>
      <ShareComponent style={tile.filling}>
        <TileTitle title="แชร์" tint="#fff" />
      </ShareComponent>
    </Gradient>
    <ActionTile isOutlined title="บันทึกรายการ" picture={icon.save} onPress={() => onRoute(SAVE)} />
    <ActionTile title="ทำรายการต่อ" picture={icon.continue} onPress={() => onRoute(GO_ON)} />
  </Row>
);
