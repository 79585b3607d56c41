import {frozen} from '@/core/frozen';
import type {RouteName} from '@/core/navigation/routes';

interface CheckButton {
  id: number;
  title: string;
  routeName: RouteName;
}

const buttons = (list: readonly CheckButton[]) => frozen(list);

export const btn_check = buttons([
  {id: 0, title: 'เช็คเบี้ยในระบบ', routeName: 'AutoScene'},
  {id: 1, title: 'Manual ดูไฟล์', routeName: 'ManualScene'},
  {id: 2, title: 'งานคีย์มือ', routeName: 'KeyScene'},
]);

export const btn_check_prb = buttons([
  {id: 0, title: 'เช็คเบี้ยในระบบ', routeName: 'AutoScene'},
  {id: 2, title: 'งานคีย์มือ', routeName: 'KeyScene'},
]);
