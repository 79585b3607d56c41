import {frozen} from '@/core/frozen';
import type {RouteName} from '@/core/navigation/routes';
import type {GamePoints, SellerFigures, TeleFigures} from '@/core/records/account';
import type {IconName} from '@/core/theme/icons';

/** A tile that shows some of the user's figures on the profile screen. */
export interface ProfileTile<Figures = object> {
  id: number;
  label: string;
  sub_label?: string;
  /** Key of the main figure. */
  ref: keyof Figures & string;
  /** Key of the percentage of the main figure that is paid by instalments. */
  ref_ins?: keyof Figures & string;
  /** Key of a percentage that is shown after the label. */
  ref_per?: keyof Figures & string;
  /** Key of the number of items in the main figure. This number is shown after `sub_label`. */
  ref_list?: keyof Figures & string;
  /** Unit of the main figure. */
  type: string;
  icon: IconName;
  btn?: string;
  routeName?: RouteName;
  /** The screen that the tile's link opens. */
  route_to?: RouteName;
}

const tiles = <Figures>(list: readonly ProfileTile<Figures>[]) => frozen(list);

export const profile_grid = tiles<SellerFigures>([
  {
    id: 0,
    label: 'ยอดสะสม',
    sub_label: '3 เดือน',
    ref: 'sale',
    ref_ins: 'per_ins',
    routeName: 'Sales',
    type: 'บาท',
    icon: 'money',
  },
  {id: 1, label: 'สมาชิกทีม', sub_label: 'ทั้งหมด', ref: 'total_members', routeName: 'Member', type: 'คน', icon: 'member'},
]);

/** The tiles of tele-sales staff. */
export const profile_KVX_grid = tiles<TeleFigures>([
  {
    id: 0,
    label: 'ยอดสะสม',
    sub_label: '1 เดือน',
    ref: 'sale',
    ref_list: 'total_sale_list',
    route_to: 'SaleTele',
    type: 'บาท',
    icon: 'money',
  },
  {
    id: 1,
    label: 'ค่าคอม',
    sub_label: 'ทั้งหมด',
    ref: 'total_com',
    ref_per: 'per_com',
    type: 'บาท',
    icon: 'icons_commission',
  },
  {
    id: 2,
    label: 'ค่าเชียร์ขาย',
    sub_label: 'ทั้งหมด',
    ref: 'total_comcheer',
    ref_list: 'total_list',
    route_to: 'ComCheerTele',
    type: 'บาท',
    icon: 'icons_commission',
  },
]);

/** The tiles with the user's unused and used points for the reward games. */
export const lucky_grid = tiles<GamePoints>([
  {id: 0, label: 'คงเหลือ', ref: 'total_point', btn: 'กดใช้สิทธิ์', routeName: 'Slot', type: 'สิทธิ์', icon: 'play'},
  {
    id: 1,
    label: 'ใช้สิทธิ์',
    ref: 'total_history',
    btn: 'กดดูข้อมุล',
    routeName: 'RewardsHistory',
    type: 'ครั้ง',
    icon: 'history',
  },
]);
