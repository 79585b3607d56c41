import type {ReactElement} from 'react';
import type {TextStyle} from 'react-native';
import type {RouteName} from '../navigation/routes';
import type {IconName} from '../theme/icons';
import type {OpenRecord} from './records';

/** An item in a menu, such as the home menu. */
export interface MenuItem {
  id: number;
  label?: string;
  /** "Line" opens a dialog with the staff's contact details instead of a screen. */
  routeName?: RouteName | 'Line';
  params?: OpenRecord;
  icon?: IconName;
  /**
   * Set if a tap opens a dialog instead of the route: "lock" if the user has no licence to sell life insurance, "soon"
   * for future features, and "contact" for the contact details of the life insurance staff.
   */
  type?: string;
  lock_text?: string;
  b2c?: boolean;
  isNew?: boolean;
  sub_label?: string;
}

/** An item in the bottom tab bar. `icon` renders the icon for the active or inactive state. */
export interface TabMenuItem extends Omit<MenuItem, 'icon'> {
  label: string;
  routeName: RouteName;
  showBadge?: boolean;
  icon: (active: boolean) => ReactElement;
}

/** A chip in a filter row, or a tile for a type of insurance. */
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

/** A tab in a tab view. */
export interface TabRoute {
  key: string;
  title: string;
}

/** A row with a label and a value, in a detail card, list item or summary. */
export interface DisplayRow<Key extends string = string> {
  id?: number;
  label: string;
  /** Key of the value in the displayed record. */
  ref?: Key;
  value?: unknown;
  format?: string;
  unit?: string;
  /** Whether to omit the row if its value is 0, `null` or an empty string. */
  isEmpty?: boolean;
  /** Whether the row fills both columns of a layout with two columns. */
  oneLine?: boolean;
  valueStyle?: TextStyle;
  labelStyle?: TextStyle;
  /** Text of the link to a LINE chat, shown instead of its URL. */
  label_line?: string;
  /** Text after the value. It can be followed by a separator (`decolator`) and a second value (`ref_2`). */
  subfix?: string;
  ref_2?: Key;
  decolator?: string;
  /** Whether to highlight the value. */
  focus?: boolean;
  /** Whether to omit the currency on motor price cards. */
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

/** A stage in the timeline of a tracked job. */
export interface TimelineItem {
  title?: string;
  /** Time at which the stage was reached, such as when the tracking number of a parcel was sent. */
  description?: string | ReactElement | null;
  descriptionStyle?: TextStyle;
  status?: unknown;
  circleColor?: string;
  lineColor?: string;
  titleStyle?: TextStyle;
  icon?: ReactElement;
  sub_title?: string;
  code_id?: string | null;
  press?: 'cover' | 'insurance' | 'copy_insurance' | 'copy_prb' | 'EMS';
  type?: string;
  quo_num?: string;
  files?: readonly (string | null | undefined)[];
}
