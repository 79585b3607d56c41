import {menu} from './menu';

/** The home menu of agents and members. */
export const menu_main_new = menu([
  {
    id: 1,
    label: 'เช็คเบี้ยประกัน',
    routeName: 'NonMotor',
    params: {flow: 'AUTO', header: 'ประเภทประกัน'},
    icon: 'check_ins_new',
  },
  {id: 2, label: 'รอแจ้งงาน', routeName: 'Wait', icon: 'sendworkins_new'},
  {id: 3, label: 'ติดตามงาน', routeName: 'FollowScene', icon: 'trackstatus_new'},
  {id: 4, label: 'ติดตามค่างวด', routeName: 'StatusInstallment', params: {filter: 'ประกันรถ'}, icon: 'installment_new'},
  {id: 5, label: 'ยอดสะสม', routeName: 'Sales', icon: 'sale_home_new'},
  {id: 6, label: 'ยอดขาย', routeName: 'ReportSale', icon: 'sale_new'},
  {id: 7, label: 'รายงานค่าคอม', routeName: 'ReportCom', icon: 'com_new'},
  {id: 8, label: 'รายงานต่ออายุ', routeName: 'ReportNoti', icon: 'renew'},
  {id: 9, label: 'คูปองของฉัน', routeName: 'MyCoupon', icon: 'mycoupon_new'},
  {id: 10, label: 'กล้องถ่ายรูป', routeName: 'TakePhoto', icon: 'camera_new'},
  {id: 15, label: 'Chat กลุ่ม', routeName: 'ChatRoom', icon: 'contrat_new'},
  {id: 16, label: 'ปฏิทินกิจกรรม', routeName: 'CalendarEvent', icon: 'calendar'},
  {id: 11, label: 'ไฟล์แคมเปญ', routeName: 'FileCampignScene', icon: 'manual_new'},
  {id: 12, label: 'คู่มือใช้งาน', routeName: 'Download', icon: 'customer_new'},
  {id: 13, label: 'คำนวนค่าคอม', routeName: 'CalCom', params: {header: 'คำนวนค่าคอม'}, icon: 'cal_com'},
  {id: 14, label: 'ติดต่อเจ้าหน้าที่', routeName: 'Line', icon: 'contrat_new'},
]);

/** The home menu of tele-sales staff. */
export const menu_tele = menu([
  {
    id: 0,
    label: 'เช็คเบี้ยประกัน',
    routeName: 'NonMotor',
    params: {flow: 'AUTO', header: 'ประเภทประกัน'},
    icon: 'check_ins',
  },
  {id: 2, label: 'รอแจ้งงานประกัน', routeName: 'Wait', icon: 'waitins'},
  {id: 4, label: 'ติดตามสถานะงาน', routeName: 'FollowScene', icon: 'trackstatus'},
  {id: 5, label: 'สถานะการผ่อน', routeName: 'StatusInstallment', params: {filter: 'ประกันรถ'}, icon: 'installment'},
  {id: 6, label: 'รายงานยอดขาย', routeName: 'SaleTele', icon: 'sale_home'},
  {id: 7, label: 'คู่มือการใช้งาน', routeName: 'Download', icon: 'customer'},
  {id: 8, label: 'ไฟล์แคมเปญ', routeName: 'FileCampignScene', icon: 'manual'},
  {id: 9, label: 'รายงานต่ออายุ', routeName: 'ReportNoti', icon: 'exp'},
]);

/** The home menu of general users. They also see it instead of `menu_main_nonmotor` and `menu_key`. */
export const menu_main_client = menu([
  {
    id: 0,
    label: 'เช็คเบี้ยออโต้',
    routeName: 'AutoScene',
    params: {flow: 'AUTO', header: 'เช็คเบี้ยออโต้'},
    icon: 'checkprice',
  },
  {id: 3, label: 'เช็คราคาพรบ', routeName: 'AutoScene', params: {flow: 'PRB', header: 'เช็คเบี้ยพรบ'}, icon: 'checkprb'},
  {id: 4, label: 'ติดตามสถานะงาน', routeName: 'FollowScene', icon: 'trackstatus'},
  {id: 2, label: 'รอแจ้งงานประกัน', routeName: 'Wait', icon: 'waitins'},
  {id: 5, label: 'สถานะการผ่อน', routeName: 'StatusInstallment', params: {filter: 'ประกันรถ'}, icon: 'installment'},
  {id: 99},
]);
