/*
 * Lists the delivery address and the prizes in one card and opens a prize's details when it is
 * pressed. All prizes share a single `DetailHistoryReward`, which is placed beside the card and
 * opened through a ref with the pressed prize.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {LabelRows} from '@/components/inputs/LabelRow';
import {address_reward} from '@/constants/jobs/detailCards';
import type {RewardHistoryReply} from '@/core/records/reward';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {Text} from '@/platform/Text';
import {DetailHistoryReward, type DetailHistoryRewardHandle} from './DetailHistoryReward';
import {RenderRewardHistory} from './RenderRewardHistory';

interface AccorRewardHistoryProps extends Pick<AccorCardProps, 'value'> {
  item?: RewardHistoryReply;
}

/** Card with the prizes that the user has won in the games, and their delivery address. */
export function AccorRewardHistory({item = {}, value}: AccorRewardHistoryProps) {
  // Null until `DetailHistoryReward` has mounted, hence the optional call in `onPress`.
  const detail = useRef<DetailHistoryRewardHandle>(null);
  // Without an `item` or its `rewards`, this is an empty list, so the card shows the empty message
  // below the address and the note. The keys are positions in this list, so they suit rows that
  // keep no state of their own.
  const rewards = item.rewards ?? [];
  return (
    <>
      <AccorCard icon="address" iconSize={25} title="ข้อมูลการจัดส่ง" value={value}>
        <View style={styles.address}>
          <LabelRows rows={address_reward} item={item} />
        </View>
        <Text style={styles.note}>หมายเหตุ: ของรางวัลจะถูกจัดส่งในวันที่ 30 ของทุกเดือน</Text>
        {rewards.map((reward, index) => (
          <RenderRewardHistory
            // biome-ignore lint/suspicious/noArrayIndexKey: `id_reward` repeats if the same prize is won twice
            key={index}
            item={reward}
            onPress={() => detail.current?.open(reward)}
          />
        ))}
        {rewards.length === 0 && <EmptyComponent small label="ยังไม่มีของรางวัล" />}
      </AccorCard>
      <DetailHistoryReward ref={detail} />
    </>
  );
}

const styles = StyleSheet.create({
  address: {gap: normalize(4)},
  note: {...fontStyle.Regular16, marginVertical: normalize(12), color: color.gray, textAlign: 'right'},
});
