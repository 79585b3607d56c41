import type {LifeCommissionCycle} from '@/core/records/commission';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {RenderLifeCom} from './RenderLifeCom';

interface AccorComLifeProps extends Pick<AccorCardProps, 'value'> {
  item: readonly LifeCommissionCycle[];
  /** Number of the payment that the user came for. */
  count?: number | string | null;
}

/** The payments in which the commission on a life policy comes. */
export const AccorComLife = ({item, count, value}: AccorComLifeProps) => (
  <AccorCard icon="icons_commission" title="รอบการจ่ายค่าคอม" value={value} index={1}>
    {item.map((cycle) => (
      <RenderLifeCom key={cycle.count} item={cycle} index={count} />
    ))}
  </AccorCard>
);
