import {PADDING} from '@/components/layout';
import {route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {FloatingBubble, getBubbleSpace} from '../FloatingBubble';
import {hasCompactTiles} from './HomeMenu';

const SIDE = 75;

/** Returns the space to add below the menu, so that the bubble doesn't cover its last tiles. */
export function getCouponBubbleSpace() {
  // The margins of the last tiles and of the page already provide part of the space.
  const tileMargin = normalize(hasCompactTiles(sessionStore) ? 5 : 10);
  return getBubbleSpace(SIDE) - tileMargin - PADDING;
}

/** A floating button that opens the coupons that can be collected. */
export const CouponBubble = ({onClose}: {onClose: () => void}) => (
  <FloatingBubble
    picture={require('@/resource/images/coupon.png')}
    label="เก็บคูปอง"
    onPress={() => route('Coupon')}
    onClose={onClose}
    side={SIDE}
  />
);
