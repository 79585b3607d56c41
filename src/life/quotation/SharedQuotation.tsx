import {Row} from '@/components/layout';
import {color} from '@/core/theme/color';
import {icon} from '@/core/theme/icons';
import {ShareComponent} from '@/dialogs/share/ShareComponent';
import {Gradient} from '@/platform/Gradient';
import {ActionTile, TileTitle, tileStyles} from './ActionTile';

export const SAVE_ACTION = 1;
const CONTINUE_ACTION = 2;

interface SharedQuotationProps {
  /** Called to save the quotation for later, or to save it and continue with the application. */
  onRoute: (action: typeof SAVE_ACTION | typeof CONTINUE_ACTION) => void;
}

/** The buttons for an issued life quotation. The share button reads the quotation from the route parameter `item`. */
export const SharedQuotation = ({onRoute}: SharedQuotationProps) => (
  <Row alignItems="stretch" style={tileStyles.row}>
    <Gradient colors={color.btn_main} style={tileStyles.frame}>
      <ShareComponent style={tileStyles.filling}>
        <TileTitle title="แชร์" tint="#fff" />
      </ShareComponent>
    </Gradient>
    <ActionTile isOutlined title="บันทึกรายการ" picture={icon.save} onPress={() => onRoute(SAVE_ACTION)} />
    <ActionTile title="ทำรายการต่อ" picture={icon.continue} onPress={() => onRoute(CONTINUE_ACTION)} />
  </Row>
);
