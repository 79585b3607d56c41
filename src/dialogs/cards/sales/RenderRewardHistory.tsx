import {StyleSheet, View} from 'react-native';
import {ButtonReward} from '@/components/buttons/ButtonSlip';
import {thaiTime} from '@/core/lib/dates/thaiTime';
import {returnStatus} from '@/core/lib/jobs/status';
import type {RewardHistoryItem} from '@/core/records/reward';
import {color} from '@/core/theme/color';
import {Cell, CellRow} from '@/dialogs/cards/frame/CellRow';
import {getParcelStatusCode} from './parcelStatus';

/** Maximum length of a prize's name on one line. Longer names wrap, as they would otherwise shrink too much. */
const LONG = 20;

const statusColors = {'un-active': color.red_main, sending: color.green, waiting: color.gray_input};

/** A prize that the user has won, with its delivery status. */
export function RenderRewardHistory({item, onPress}: {item: RewardHistoryItem; onPress: () => void}) {
  const status = getParcelStatusCode(item);
  const textStyle = {color: statusColors[status]};
  const name = item.r_name ?? '';
  return (
    <CellRow>
      <Cell share={32} caption="วันที่รับรางวัล" text={thaiTime(item.date_get_reward)} textStyle={textStyle} />
      <Cell share={32} caption="รางวัล" text={name} lines={name.length > LONG ? 2 : 1} textStyle={textStyle} />
      <Cell share={18} caption="สถานะ" text={returnStatus(status).label} textStyle={textStyle} />
      <View style={styles.button}>
        <ButtonReward title="ดู" aria-label={`ดู ${name}`} onPress={onPress} />
      </View>
    </CellRow>
  );
}

const styles = StyleSheet.create({button: {flex: 16}});
