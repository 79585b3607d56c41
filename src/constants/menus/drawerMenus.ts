/*
 * Defines one side drawer per kind of user, each built with `menu`, so the written order is the
 * display order. In the agents' drawer, ids 10 and 11 therefore appear between 5 and 6.
 */
import {menu} from './menu';

/** The side drawer of agents. */
export const menu_drawer = menu([
  {id: 0, label: 'ประวัติ/ฐานข้อมูลลูกค้า', routeName: 'History'},
  {id: 1, label: 'รายงานเตือนการต่ออายุประกัน', routeName: 'ReportNoti'},
  {id: 2, label: 'รายงานค่าคอม', routeName: 'ReportCom'},
  {id: 3, label: 'รายงานยอดขาย', routeName: 'ReportSale'},
  {id: 4, label: 'รายงานสลักหลัง', routeName: 'ReportEndorse'},
  {id: 5, label: 'รายงานตามกรมธรรม์', routeName: 'ReportFollowInsurance'},
  {id: 10, label: 'หนังสือรับรองการหักภาษี', routeName: 'ReportTax', icon: 'new_lucky'},
  {id: 11, label: 'กล้องถ่ายรูป', routeName: 'TakePhoto', icon: 'new_lucky'},
  {id: 6, label: 'คู่มือการใช้งาน', routeName: 'Download'},
  {id: 7, label: 'ไฟล์เบี้ยแคมเปญ', routeName: 'FileCampign'},
  {id: 8, label: 'เกมส์ลุ้นของรางวัล', routeName: 'Game'},
  {id: 9, label: 'ประวัติการเล่นเกมส์วงล้อ', routeName: 'RewardsHistory'},
]);

/**
 * The side drawer of members. Ids are numbered separately in each drawer: 2 is the sales report
 * here but the commission report in `menu_drawer`, so an id identifies an entry only together with
 * its list.
 */
export const menu_drawer_member = menu([
  {id: 1, label: 'รายงานเตือนการต่ออายุประกัน', routeName: 'ReportNoti'},
  {id: 2, label: 'รายงานยอดขาย', routeName: 'ReportSale'},
  {id: 3, label: 'คู่มือการใช้งาน', routeName: 'Download'},
]);

/**
 * The side drawer of tele-sales staff. It has no manual entry, because `menu_tele` already links
 * to `Download`.
 */
export const menu_drawer_tele = menu([
  {id: 1, label: 'รายงานเตือนการต่ออายุประกัน', routeName: 'ReportNoti'},
  {id: 2, label: 'รายงานยอดขาย', routeName: 'ReportSale'},
]);

/** The side drawer of general users. */
export const menu_drawer_client = menu([{id: 5, label: 'คู่มือการใช้งาน', routeName: 'Download'}]);

/** The side drawer of referrers. */
export const menu_drawer_team = menu([{id: 1, label: 'หนังสือรับรองการหักภาษี', routeName: 'ReportTax', icon: 'new_lucky'}]);
