import type {LifeCommissionCycle} from '@/core/records/commission';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {RenderLifeCom} from './RenderLifeCom';

interface AccorComLifeProps extends Pick<AccorCardProps, 'value'> {
  item: readonly LifeCommissionCycle[];
  /** Ordinal number of the payout that the user opened. */
  count?: number | string | null;
}

/** Card that lists the payouts of the commission on a life policy. */
export const AccorComLife = ({item, count, value}: AccorComLifeProps) => (
  <AccorCard icon="icons_commission" title="รอบการจ่ายค่าคอม" value={value} index={1}>
    {item.map((cycle) => (
      <RenderLifeCom key={cycle.count} item={cycle} index={count} />
    ))}
  </AccorCard>
);
