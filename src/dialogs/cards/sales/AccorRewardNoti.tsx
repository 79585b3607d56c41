/*
 * Draws the card that lists prize winners. `AccorRewardNoti` turns the records into
 * `RenderRewardNoti` rows and shows a placeholder for an empty or omitted list, while `value` goes
 * straight on to `AccorCard`.
 */
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {thaiTime} from '@/core/lib/dates/thaiTime';
import type {WinnerRow} from '@/core/records/reward';
import {color} from '@/core/theme/color';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {Cell, CellRow} from '@/dialogs/cards/frame/CellRow';

const dark = {color: color.gray_input};

/** A row in the list of prize winners. */
export const RenderRewardNoti = ({item: {date_get_reward, cuscode, name, r_name}}: {item: WinnerRow}) => (
  <CellRow>
    <Cell share={35} caption="วันที่รับรางวัล" text={thaiTime(date_get_reward)} textStyle={dark} />
    <Cell share={65} caption={`(${cuscode ?? '-'}) ${name ?? ''}`} text={r_name} textStyle={dark} />
  </CellRow>
);

interface AccorRewardNotiProps extends Pick<AccorCardProps, 'value'> {
  /**
   * May be omitted but not null, as the default `[]` applies to undefined alone.
   */
  item?: readonly WinnerRow[];
}

/**
 * The key joins date, user code and prize, so one person can appear several times. Two rows that
 * agree in all three would share a key.
 */
export const AccorRewardNoti = ({item = [], value}: AccorRewardNotiProps) => (
  <AccorCard icon="address" iconSize={25} title="รายชื่อผู้โชคดี" value={value}>
    {item.map((winner) => (
      <RenderRewardNoti key={`${winner.date_get_reward} ${winner.cuscode} ${winner.r_name}`} item={winner} />
    ))}
    {item.length === 0 && <EmptyComponent small label="ยังไม่มีผู้โชคดี" />}
  </AccorCard>
);
