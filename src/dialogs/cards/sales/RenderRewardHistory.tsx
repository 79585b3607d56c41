import {StyleSheet, View} from 'react-native';
import {ButtonReward} from '@/components/buttons/ButtonSlip';
import {thaiTime} from '@/core/lib/dates/thaiTime';
import type {RewardHistoryItem} from '@/core/records/reward';
import {color} from '@/core/theme/color';
import {Cell, CellRow} from '@/dialogs/cards/frame/CellRow';

/** Letters of a prize's name that would be too small to read on one line. */
const LONG = 20;

const stateOf = ({status_work, shipping_status}: RewardHistoryItem) => {
  if (status_work === 'reject') return {state: 'ยกเลิก', tint: color.red_main};
  return shipping_status === 'sending' ? {state: 'ส่งแล้ว', tint: color.green} : {state: 'รอส่ง', tint: color.gray_input};
};

/** A prize that the user has won, and how far it is on its way. */
export function RenderRewardHistory({item, onPress}: {item: RewardHistoryItem; onPress: () => void}) {
  const {state, tint} = stateOf(item);
  const textStyle = {color: tint};
  const name = item.r_name ?? '';
  return (
    <CellRow>
      <Cell share={32} caption="วันที่รับรางวัล" text={thaiTime(item.date_get_reward)} textStyle={textStyle} />
      <Cell share={32} caption="รางวัล" text={name} lines={name.length > LONG ? 2 : 1} textStyle={textStyle} />
      <Cell share={18} caption="สถานะ" text={state} textStyle={textStyle} />
      <View style={styles.button}>
        <ButtonReward title="ดู" aria-label={`ดู ${name}`} onPress={onPress} />
      </View>
    </CellRow>
  );
}

const styles = StyleSheet.create({button: {flex: 16}});
