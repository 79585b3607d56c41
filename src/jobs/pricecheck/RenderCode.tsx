import {ButtonFollow} from '@/components/buttons/ButtonView';
import {JobCard} from '@/components/rows/JobCard';
import {memoRow} from '@/components/rows/memoRow';
import {SwipeRow} from '@/components/rows/SwipeRow';
import {form_code} from '@/constants/followup/reports';
import type {PriceCheckRequest} from '@/core/records/priceCheck';
import type {priceCheckActionType} from './priceCheckActionType';

interface RenderCodeProps {
  item: PriceCheckRequest;
  action: ReturnType<typeof priceCheckActionType>;
  onView: () => void;
  onChase: () => void;
  onDelete: () => void;
}

/** A price check and its progress. */
export const RenderCode = memoRow(({item, action, onView, onChase, onDelete}: RenderCodeProps) => (
  <SwipeRow number={item.order_run} onDelete={onDelete}>
    <JobCard
      item={{...item, quo_num: item.order_run}}
      rows={form_code}
      picture="document"
      isSwipeable
      {...(action === 'view' && {onPress: onView})}
      {...(action === 'chase' && {title: 'ตามเบี้ย', Button: ButtonFollow, onPress: onChase})}
    />
  </SwipeRow>
));
