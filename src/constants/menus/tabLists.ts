/*
 * Defines the tabs of several screens, where `key` identifies a tab and `title` is the text shown.
 */
import {frozen} from '@/core/frozen';
import type {TabRoute} from '@/core/types/tables';

const tabs = (list: readonly TabRoute[]) => frozen(list);

export const tab_com = tabs([
  {key: 'no_paid', title: 'รอจ่าย'},
  {key: 'paid', title: 'จ่ายแล้ว'},
]);

export const tab_coupon = tabs([
  {key: 'canUse', title: 'คูปองที่ใช้ได้'},
  {key: 'already', title: 'คูปองที่ใช้แล้ว'},
  {key: 'expire', title: 'คูปองที่หมดอายุ'},
]);

export const tab_code = tabs([
  {key: 'code_tran', title: 'เช็คเบี้ยโอนโค้ด'},
  {key: 'code_new', title: 'เช็คเบี้ยงานใหม่'},
]);

/**
 * Has the same keys in the same order as `tab_code`, so code that depends on the key works with
 * both lists.
 */
export const tab_code_member = tabs([
  {key: 'code_tran', title: 'เช็คเบี้ยบริษัทเดิม'},
  {key: 'code_new', title: 'เช็คเบี้ยบริษัทใหม่'},
]);

export const tab_install = tabs([
  {key: 'wait', title: 'รอผ่อน'},
  {key: 'cancel', title: 'ยกเลิกแล้ว'},
]);
