import {observer} from 'mobx-react-lite';
import {sessionStore} from '@/core/session/sessionStore';
import {RadioTiles, type RadioTilesProps} from './RadioTiles';

const tiles = [
  {ref: 'รวมยอด', label: 'โอนสลิปเดียวกัน'},
  {ref: 'แยกโอน', label: 'โอนแยก2สลิป'},
];

/** The options for transferring a late instalment and its fine: together or separately. */
export const CardTypeInstall = observer((props: RadioTilesProps) => (
  <RadioTiles {...props} tiles={tiles} isStacked={sessionStore.isMember} />
));
