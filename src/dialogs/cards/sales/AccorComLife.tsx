import type {LifeCommissionCycle} from '@/core/records/commission';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {RenderLifeCom} from './RenderLifeCom';

interface AccorComLifeProps extends Pick<AccorCardProps, 'value'> {
  item: readonly LifeCommissionCycle[];
  /** Number of the commission payment that the user has opened, starting at 1. */
  count?: number | string | null;
}

/** Card with the commission payments for a life policy. */
export const AccorComLife = ({item, count, value}: AccorComLifeProps) => (
  <AccorCard icon="icons_commission" title="รอบการจ่ายค่าคอม" value={value} index={1}>
    {item.map((cycle) => (
      <RenderLifeCom key={cycle.count} item={cycle} index={count} />
    ))}
  </AccorCard>
);
