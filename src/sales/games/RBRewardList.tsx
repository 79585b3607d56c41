import type {Ref} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {useSheet} from '@/components/sheets/useSheet';
import type {RewardItem} from '@/core/records/reward';
import {height, normalize} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import type {SheetHandle} from '@/core/types/sheets';
import {Text} from '@/platform/Text';
import {oncePerName} from './prizes';

export type RBRewardListHandle = SheetHandle<[{rewardsList?: readonly RewardItem[]}]>;

export const RenderReward = ({item}: {item: RewardItem}) => (
  <View style={styles.row}>
    <ImageComponent source={{uri: item.uri}} style={styles.picture} />
    <Text style={styles.name}>{item.r_name}</Text>
  </View>
);

/** What can be won in a game. */
export function RBRewardList({ref}: {ref?: Ref<RBRewardListHandle>}) {
  const {visible, values, close} = useSheet(ref);
  return (
    <TitledSheet visible={visible} onClose={close} height={normalize(height - 240)} title="ของรางวัล">
      <FlatList
        data={oncePerName(values[0]?.rewardsList ?? [])}
        keyExtractor={({id_reward}) => `${id_reward}_i`}
        renderItem={({item}) => <RenderReward item={item} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  list: {paddingBottom: normalize(70)},
  row: {flexDirection: 'row', alignItems: 'center', paddingVertical: normalize(8)},
  picture: {width: '33%', height: normalize(50)},
  name: {...fontStyle.Medium20, flex: 1},
});
