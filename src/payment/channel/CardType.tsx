import {observer} from 'mobx-react-lite';
import {type RadioTile, RadioTiles, type RadioTilesProps} from '@/components/cards/RadioTiles';
import {sessionStore} from '@/core/session/sessionStore';

const payerTiles: readonly RadioTile[] = [
  {ref: 'self', label: 'ตัดบัตรเอง', sub_label: '(ทำรายการเอง)'},
  {ref: 'link', label: 'ส่งลิงค์ให้ลูกค้า', sub_label: '(ลูกค้าทำรายการ)'},
];

interface CardTypeProps extends RadioTilesProps {
  /** Other options in place of the usual ones. */
  constant?: readonly RadioTile[];
}

/** Who fills in the online payment page. Members pay for themselves, so they don't get the last option. */
export const CardType = observer(({constant = [], ...props}: CardTypeProps) => {
  const tiles = constant.length ? constant : payerTiles;
  return <RadioTiles {...props} tiles={sessionStore.isMember ? tiles.slice(0, -1) : tiles} />;
});
