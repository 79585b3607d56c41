import type {ReactElement} from 'react';
import type {TextStyle} from 'react-native';
import type {RouteName} from '../navigation/routes';
import type {IconName} from '../theme/icons';
import type {OpenRecord} from './records';

/** One entry of a menu table. */
export interface MenuItem {
  id: number;
  label?: string;
  /** "Line" opens the contacts in place of a screen. */
  routeName?: RouteName | 'Line';
  params?: OpenRecord;
  icon?: IconName;
  /** What a tap does in place of opening the route. */
  type?: string;
  lock_text?: string;
  b2c?: boolean;
  isNew?: boolean;
  sub_label?: string;
}

/** One entry of the bottom tab bar; its icon is drawn anew for the active and the other state. */
export interface TabMenuItem extends Omit<MenuItem, 'icon'> {
  label: string;
  routeName: RouteName;
  showBadge?: boolean;
  icon: (active: boolean) => ReactElement;
}

/** One chip of a filter row. */
export interface FilterChip {
  id: number;
  label?: string;
  value?: string;
  icon?: IconName;
  active: 0 | 1;
  flow?: string;
  filter?: string;
  ref?: string;
  title?: string;
}

/** One tab of a tab view. */
export interface TabRoute {
  key: string;
  title: string;
}

/** One label-and-value row of a detail card, list row or summary. */
export interface DisplayRow<Key extends string = string> {
  id?: number;
  label: string;
  /** The key under which the record holds its value. */
  ref?: Key;
  value?: unknown;
  format?: string;
  unit?: string;
  isEmpty?: boolean;
  oneLine?: boolean;
  valueStyle?: TextStyle;
  labelStyle?: TextStyle;
  label_line?: string;
  subfix?: string;
  ref_2?: Key;
  decolator?: string;
  focus?: boolean;
  igUnit?: boolean;
  prefix?: string;
  decorator?: string;
  subvalue?: string;
}

/** Rows that show the values of a record. */
export type RowsOf<Item> = readonly DisplayRow<keyof Item & string>[];

export interface DisplayGroup<Item = OpenRecord> {
  id?: number;
  title: string;
  data_item: RowsOf<Item>;
}

/** One stage of a job's follow-up timeline. */
export interface TimelineItem extends OpenRecord {
  title?: string;
  /** Of a parcel the time at which its number was sent. */
  description?: string | ReactElement | null;
  descriptionStyle?: TextStyle;
  status?: unknown;
  circleColor?: string;
  lineColor?: string;
  titleStyle?: TextStyle;
  icon?: ReactElement;
  sub_title?: string;
  code_id?: string;
  press?: 'cover' | 'insurance' | 'copy_insurance' | 'copy_prb' | 'EMS';
  type?: string;
  quo_num?: string;
  files?: string[];
}
