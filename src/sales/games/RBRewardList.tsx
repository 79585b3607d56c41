/*
 * Shows prizes in a bottom sheet that other components open through a ref, passing the prizes as
 * the argument. `useSheet` supplies the visibility and the passed values, and `uniqueByName`
 * reduces the list before it is rendered. The order is up to the caller; nothing is sorted here.
 */
import type {Ref} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {ImageComponent} from '@/components/display/ImageComponent';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {useSheet} from '@/components/sheets/useSheet';
import type {RewardItem} from '@/core/records/reward';
import {height, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {SheetHandle} from '@/core/types/sheets';
import {CellRow} from '@/dialogs/cards/frame/CellRow';
import {renderFadingScroll} from '@/kit/base/FadingScroll';
import {Text} from '@/platform/Text';
import {uniqueByName} from './prizes';

/** The handle for opening the sheet with a game's prizes, which have to be sorted by `listPrizesByValue`. */
export type RBRewardListHandle = SheetHandle<[{rewardsList?: readonly RewardItem[]}]>;

export const RenderReward = ({item}: {item: RewardItem}) => (
  <CellRow>
    <ImageComponent source={{uri: item.uri}} style={styles.picture} />
    <Text style={styles.name}>{item.r_name}</Text>
  </CellRow>
);

/** A bottom sheet that lists the prizes of a game. */
export function RBRewardList({ref}: {ref?: Ref<RBRewardListHandle>}) {
  // `values` holds the arguments of `open`, so the first entry is the object with `rewardsList`.
  // If it is missing, the list falls back to an empty array and shows the empty label.
  const {visible, values, close} = useSheet(ref);
  // The keys are built from `id_reward`, so an id of 2 gives "2_i". They have to be unique among
  // the prizes that `uniqueByName` leaves.
  return (
    <TitledSheet visible={visible} onClose={close} height={normalize(height - 240)} title="ของรางวัล">
      <FlatList
        data={uniqueByName(values[0]?.rewardsList ?? [])}
        keyExtractor={({id_reward}) => `${id_reward}_i`}
        renderItem={({item}) => <RenderReward item={item} />}
        ListEmptyComponent={<EmptyComponent label="ยังไม่มีของรางวัล" />}
        renderScrollComponent={renderFadingScroll}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
    </TitledSheet>
  );
}

/**
 * The picture and the name share a row 1 to 2: of 300 free units, the picture gets 100 and the
 * name 200.
 */
const styles = StyleSheet.create({
  list: {marginTop: normalize(12)},
  rows: {paddingBottom: normalize(70)},
  picture: {flex: 1, height: normalize(50)},
  name: {...fontStyle.Medium18, flex: 2, color: color.black},
});
