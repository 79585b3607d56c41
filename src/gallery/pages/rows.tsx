/*
 * Lays out menu tiles, filter chips and option rows in their different states. Menus are cut into
 * pairs by `pairs`, and each pair becomes a `Row` whose tiles stretch to equal height. The filter
 * for non-motor insurance is the one interactive part: its `onPress` is `setChosen`, and the next
 * render works out each chip's `active` flag from `chosen`. The other items get the empty handler
 * `nothing`.
 */
import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {Row} from '@/components/layout';
import {RenderDrawer} from '@/components/rows/RenderDrawer';
import {RenderFilterNonmotor} from '@/components/rows/RenderFilterNonmotor';
import {RenderFilterSale} from '@/components/rows/RenderFilterSale';
import {RenderMenuMain} from '@/components/rows/RenderMenuMain';
import {RenderSelect} from '@/components/rows/RenderSelect';
import {menu_main_new} from '@/constants/menus/homeMenus';
import type {FilterChip, MenuItem} from '@/core/types/tables';

const nothing = () => {};

/**
 * One tile for each state: new, locked with its own text, and coming soon. The last has only an
 * `id`, without label or icon; it makes the number of tiles even, so that it shares a row with the
 * third.
 */
const tiles: MenuItem[] = [
  {id: 1, label: 'ประกันอัคคีภัย\nบ้านและทรัพย์สิน', icon: 'home', isNew: true},
  {id: 2, label: 'ประกันชีวิต', icon: 'life', type: 'lock', lock_text: 'จำกัดสิทธิ์'},
  {id: 3, label: 'ประกันความเสี่ยงภัย(IAR)', icon: 'iar', type: 'soon'},
  {id: 99},
];

/**
 * The `active` values here are replaced on rendering by a comparison of the index with `chosen`.
 * Ids don't follow the order of the list: the first chip has id 9 but index 0.
 */
const chips: FilterChip[] = [
  {id: 9, label: 'ทั้งหมด', icon: 'all', active: 1},
  {id: 1, label: 'ประกันรถ', icon: 'car', active: 0},
  {id: 2, label: 'ประกันบ้าน', icon: 'home', active: 0},
  {id: 3, label: 'ประกันการเดินทาง', icon: 'trans', active: 0},
  {id: 4, label: 'ประกันโรคร้ายแรง', icon: 'disease', active: 0},
];

/**
 * Each even index yields a slice of two, and each odd index an empty list, which `flatMap` drops.
 * Four tiles become [0, 1] and [2, 3]; with five, the last group would hold a single tile, as
 * `slice` stops at the end. A group is never empty, so `pair[0].id` can serve as the row's key.
 */
const pairs = (menu: readonly MenuItem[]) =>
  menu.flatMap((_, index) => (index % 2 ? [] : [menu.slice(index, index + 2)]));

/** Menu tiles, options and filters. */
export default function Rows() {
  // Holds a position in `chips`, not an id. It starts at 0, so the chip for all types is active at
  // first.
  const [chosen, setChosen] = useState(0);
  // The first rows show real entries of the home menu, the next the sample `tiles` without the
  // `home` prop, and the last row the newer design. Further down, `RenderSelect` gets a text
  // value, a count and a null `fontColor`, and `RenderDrawer` appears with and without an icon.
  return (
    <ScrollView contentContainerStyle={{paddingVertical: 12, gap: 12}}>
      <View style={{paddingHorizontal: 8}}>
        {pairs(menu_main_new.slice(0, 4)).map((pair) => (
          <Row key={pair[0].id} alignItems="stretch">
            {pair.map((item) => (
              <RenderMenuMain key={item.id} item={item} home onPress={nothing} />
            ))}
          </Row>
        ))}
        {pairs(tiles).map((pair) => (
          <Row key={pair[0].id} alignItems="stretch">
            {pair.map((item) => (
              <RenderMenuMain key={item.id} item={item} onPress={nothing} />
            ))}
          </Row>
        ))}
        <Row alignItems="stretch">
          <RenderMenuMain
            item={{id: 1, label: 'เช็คเบี้ยประกัน', icon: 'check_ins_new'}}
            home
            classicDesign={false}
            onPress={nothing}
          />
          <RenderMenuMain
            item={{id: 1, label: 'รายงานค่าคอม', icon: 'com_new', isNew: true}}
            home
            classicDesign={false}
            onPress={nothing}
          />
        </Row>
      </View>
      <ScrollView horizontal>
        {chips.map((item, index) => (
          <RenderFilterNonmotor
            key={item.id}
            index={index}
            item={{...item, active: index === chosen ? 1 : 0}}
            onPress={setChosen}
          />
        ))}
      </ScrollView>
      <Row style={{gap: 8}}>
        <RenderFilterSale item={{id: 1, label: 'วันนี้', active: 1}} onPress={nothing} />
        <RenderFilterSale item={{id: 2, label: 'เดือนนี้', active: 0}} onPress={nothing} />
        <RenderFilterSale item={{id: 3, label: 'ย้อนหลัง', active: 0}} onPress={nothing} />
      </Row>
      <View style={{backgroundColor: '#fff'}}>
        <HeadLine title="เลือกบริษัทประกันภัย" viewStyle={{padding: 12}} />
        <RenderSelect item={{label: 'วิริยะประกันภัย', value: '645.21'}} type="row" onPress={nothing} />
        <RenderSelect item={{label: 'รอชำระเงิน', value: 1, count: 3}} onPress={nothing} />
        <RenderSelect item={{label: 'เมืองไทยประกันภัย จำกัด (มหาชน)', value: 2, fontColor: null}} onPress={nothing} />
        <RenderDrawer item={{label: 'กล้องถ่ายรูป', icon: 'new_lucky'}} onPress={nothing} />
        <RenderDrawer item={{label: 'คู่มือการใช้งาน'}} onPress={nothing} />
      </View>
    </ScrollView>
  );
}
