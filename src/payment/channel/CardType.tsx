import {observer} from 'mobx-react-lite';
import {type RadioTile, RadioTiles, type RadioTilesProps} from '@/components/cards/RadioTiles';
import {sessionStore} from '@/core/session/sessionStore';

const payerTiles: readonly RadioTile[] = [
  {ref: 'self', label: 'ตัดบัตรเอง', sub_label: '(ทำรายการเอง)'},
  {ref: 'link', label: 'ส่งลิงค์ให้ลูกค้า', sub_label: '(ลูกค้าทำรายการ)'},
];

interface CardTypeProps extends RadioTilesProps {
  /** Tiles that replace `payerTiles`. */
  constant?: readonly RadioTile[];
}

/**
 * Tiles for choosing who enters the card on the online payment page: the user, or the customer, who is sent a link.
 * Members pay for themselves, so they can't send a link.
 */
export const CardType = observer(({constant = [], ...props}: CardTypeProps) => {
  const tiles = constant.length ? constant : payerTiles;
  return <RadioTiles {...props} tiles={sessionStore.isMember ? tiles.slice(0, -1) : tiles} />;
});
