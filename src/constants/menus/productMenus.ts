/*
 * Builds the product menus from which `insuranceMenu`, `carMenu` and `lifeMenu` choose. The two
 * menus of lines of business are generated from the tables `compared` and `keyed`: a table key
 * becomes the `flow` parameter, and the order of the keys becomes the order of the tiles. The
 * motor and life menus are written out in full. The choosing functions hide or lock items by
 * comparing the exact label, so 'เช็คเบี้ย กบข.', 'เช็คเบี้ยนอกแพ็คเกจ' and 'FoA' must be changed
 * there too if they are changed here. A closing `{id: 99}` fills the last cell when the number of
 * real items is odd.
 */
import type {ComparedFlow, NonMotorFlow} from '@/core/records/nonMotor';
import type {MenuItem} from '@/core/types/tables';
import {menu} from './menu';

/**
 * Texts and icon of one line of business. Missing texts fall back in a chain when the menus are
 * built: `header` defaults to `label`, and `type_ins` defaults to `header`. In `keyed`, HOME sets
 * all three, PA reuses its header as `type_ins`, and TRANS uses its label for everything. A label
 * with a line break needs its own `header`, or the break would end up in the screen title. Only
 * `menu_key` reads `type_ins`, so setting it in `compared` has no effect.
 */
interface Line extends Pick<MenuItem, 'label' | 'icon'> {
  /** Title of the screen that the menu item opens, if it differs from the label. */
  header?: string;
  /** Thai name of the line of business, if it differs from the title. */
  type_ins?: string;
}

/**
 * Non-motor lines of business for price searches. `satisfies` makes the compiler demand an entry
 * for each `ComparedFlow` and reject unknown keys. Car insurance takes id 0 in the menu, so these
 * entries get their index plus one: HOME is 1 and MISCELL is 6. Moving an entry changes both its
 * place and its id. The order differs from `keyed`: HEALTH is 4 and TRAVEL is 5 here, but the
 * other way round there.
 */
const compared = {
  HOME: {label: 'ประกันอัคคีภัย\nบ้านและทรัพย์สิน', header: 'ประกันอัคคีภัย บ้านและทรัพย์สิน', icon: 'home'},
  PA: {label: 'ประกันอุบัติเหตุ', header: 'ประกันอุบัติเหตุส่วนบุคคล', icon: 'self'},
  TRANS: {label: 'ประกันขนส่ง', icon: 'transport'},
  HEALTH: {label: 'ประกันสุขภาพ', icon: 'health'},
  TRAVEL: {label: 'ประกันการเดินทาง', icon: 'trans'},
  MISCELL: {label: 'ประกันเบ็ดเตล็ด', icon: 'oother'},
} satisfies Record<ComparedFlow, Line>;

/** The menu of the lines of business for price searches. */
export const menu_main_nonmotor = menu([
  {id: 0, label: 'ประกันรถ', routeName: 'CarIns', params: {flow: 'AUTO', header: 'ประกันรถ'}, icon: 'car', b2c: true},
  ...Object.entries<Line>(compared).map(([flow, {label, icon, header = label}], index) => ({
    id: index + 1,
    label,
    routeName: 'CompareNonMotor' as const,
    params: {flow, header, pricelists_params: [], count: 0, search: false},
    icon,
  })),
  {id: 99},
]);

/** Non-motor lines of business for manually entered quotations. Group insurance isn't available. */
const keyed = {
  HOME: {
    label: 'ประกันอัคคีภัย\nบ้านและทรัพย์สิน',
    header: 'ประกันอัคคีภัยบ้านอยู่อาศัย',
    type_ins: 'ประกันบ้าน',
    icon: 'home',
  },
  PA: {label: 'ประกันอุบัติเหตุ', header: 'ประกันอุบัติเหตุส่วนบุคคล', icon: 'self'},
  TRANS: {label: 'ประกันขนส่ง', icon: 'transport'},
  TRAVEL: {label: 'ประกันการเดินทาง', icon: 'trans'},
  HEALTH: {label: 'ประกันสุขภาพ', icon: 'health'},
  DISEASE: {label: 'ประกันโรคร้ายแรง', icon: 'disease'},
  RISK: {label: 'ประกันความ\nเสี่ยงภัย(IAR)', header: 'ประกันความเสี่ยงภัย(IAR)', icon: 'iar'},
  MISCELL: {label: 'ประกันเบ็ดเตล็ด', icon: 'oother'},
} satisfies Record<Exclude<NonMotorFlow, 'GROUP'>, Line>;

/** The menu of the lines of business for manually entered quotations. */
export const menu_key = menu([
  {
    id: 0,
    label: 'ประกันรถ',
    routeName: 'KeyScene',
    params: {flow: 'KEY', header: 'ประกันรถ', type_ins: 'ประกันรถ'},
    icon: 'car',
  },
  ...Object.entries<Line>(keyed).map(([flow, {label, icon, header = label, type_ins = header}], index) => ({
    id: index + 1,
    label,
    routeName: 'NonMotorKeyScene' as const,
    params: {flow, header, type_ins},
    icon,
  })),
  {id: 99},
]);

/** The motor menu of all users except members. */
export const menu_main_car = menu([
  {
    id: 0,
    label: 'เช็คเบี้ยออโต้',
    routeName: 'AutoScene',
    params: {flow: 'AUTO', header: 'เช็คเบี้ยออโต้'},
    icon: 'checkprice',
  },
  {id: 1, label: 'โอนโค้ด/งานใหม่', routeName: 'Code', icon: 'checkcode'},
  {
    id: 8,
    label: 'เช็คเบี้ยปรับแต่ง',
    routeName: 'AutoScene',
    params: {flow: 'AUTO', type_page: 'customize', header: 'เช็คเบี้ยออโต้(ปรับแต่ง)'},
    icon: 'checkprice',
    isNew: true,
  },
  {
    id: 6,
    label: 'เช็คเบี้ยรถไฟฟ้า',
    routeName: 'AutoScene',
    params: {flow: 'AUTO', type_car: 'EV', header: 'เช็คเบี้ยรถยนต์ไฟฟ้า'},
    icon: 'car_ev',
    isNew: true,
  },
  {
    id: 7,
    label: 'เช็คเบี้ย กบข.',
    routeName: 'AutoScene',
    params: {flow: 'AUTO', header: 'เช็คเบี้ย กบข.', is_government_officer: 1},
    icon: 'checkgpf',
    isNew: true,
  },
  {id: 2, label: 'รอแจ้งงานประกัน', routeName: 'Wait', icon: 'waitins'},
  {id: 3, label: 'แจ้งงานพรบ', routeName: 'AutoScene', params: {flow: 'PRB', header: 'แจ้งงานพรบ'}, icon: 'checkprb'},
  {id: 4, label: 'ติดตามสถานะงาน', routeName: 'FollowScene', icon: 'trackstatus'},
  {id: 5, label: 'สถานะการผ่อน', routeName: 'StatusInstallment', params: {filter: 'ประกันรถ'}, icon: 'installment'},
  {id: 99},
]);

/**
 * The motor menu of members. Its four items fill a two-column grid, so it needs no empty cell. The
 * rank check in `carMenu` removes nothing here, since there is no item for government officers.
 * Two items open `AutoScene` and differ in `flow`, so a route name alone doesn't identify an item:
 * a search by route name that reaches this menu stops at the first one, 'เช็คเบี้ยออโต้'.
 */
export const menu_main_car_member = menu([
  {
    id: 0,
    label: 'เช็คเบี้ยออโต้',
    routeName: 'AutoScene',
    params: {flow: 'AUTO', header: 'เช็คเบี้ยออโต้'},
    icon: 'checkprice',
  },
  {id: 1, label: 'เช็คเบี้ยบริษัทเดิม/เช็คเบี้ยบริษัทใหม่', routeName: 'Code', params: {header: 'เช็คเบี้ยออโต้'}, icon: 'checkcode'},
  {id: 2, label: 'รอแจ้งงาน', routeName: 'Wait', icon: 'waitins'},
  {id: 3, label: 'ซืื้อพรบ', routeName: 'AutoScene', params: {flow: 'PRB', header: 'ซื้อพรบ'}, icon: 'checkprb'},
]);

/** The life menu of all users except members. */
export const menu_main_life = menu([
  {
    id: 0,
    label: 'เช็คเบี้ยออโต้',
    routeName: 'LifeCompanyListScene',
    params: {flow: 'LIFE', header: 'ชุดแพ็กเกจสำเร็จ'},
    icon: 'check_ins',
  },
  {
    id: 1,
    label: 'เช็คเบี้ยนอกแพ็คเกจ',
    routeName: 'LifeKeyScene',
    params: {flow: 'LIFE', contact: 'เช็คเบี้ยนอกแพ็คเกจกรุณาติดต่อเจ้าหน้าที่'},
    icon: 'check_ins',
    type: 'contact',
  },
  {id: 2, label: 'FoA', routeName: 'LifeFoAScene', icon: 'foa'},
  {id: 3, label: 'เอกสาร', routeName: 'LifeDocumentScene', params: {header: 'เอกสารประกันชีวิต'}, icon: 'docfiles'},
  {id: 4, label: 'รอแจ้งงานประกัน', routeName: 'Wait', params: {flow: 'ประกันชีวิต'}, icon: 'waitins'},
  {id: 5, label: 'ติดตามสถานะงาน', routeName: 'FollowScene', params: {flow: 'ประกันชีวิต'}, icon: 'trackstatus'},
  {id: 6, label: 'ฐานข้อมูลลูกค้า', routeName: 'History', params: {flow: 'LIFE'}, icon: 'customer_database'},
  {id: 7, label: 'รายงานยอดขาย', routeName: 'Sales', params: {flow: 'ประกันชีวิต'}, icon: 'sale_home'},
  {id: 8, label: 'แจ้งเตือนค่าเบี้ยรอบถัดไป', routeName: 'ReportNoti', icon: 'date_reminder'},
  {
    id: 9,
    label: 'เคมเปญขาย/โบวชัวร์',
    routeName: 'FileCampignScene',
    params: {flow: 'LIFE', header: 'ไฟล์แคมเปญประกันชีวิต'},
    icon: 'campaign',
  },
  {
    id: 10,
    label: 'ชำระเบี้ยปีต่อ',
    routeName: 'StatusInstallment',
    params: {flow: 'LIFE', header: 'ชำระเบี้ยปีต่อ', filter: 'ประกันชีวิต'},
    icon: 'installment',
  },
  {id: 11, label: 'เมนูเคลม', routeName: 'FollowScene', icon: 're_order', type: 'soon'},
]);

/**
 * The life menu of members. `lifeMenu` returns it before checking the licence, so no item gets
 * locked, and the item for prices outside the packages keeps its type "contact". The first item
 * passes `member: true`, which its counterpart in `menu_main_life` doesn't. Ids don't correspond
 * between the two menus: 2 is the documents item here but FoA there.
 */
export const menu_main_life_member = menu([
  {
    id: 0,
    label: 'เช็คเบี้ยออโต้',
    routeName: 'LifeCompanyListScene',
    params: {flow: 'LIFE', header: 'ชุดแพ็กเกจสำเร็จซื้อใช้เอง', member: true},
    icon: 'check_ins',
  },
  {
    id: 1,
    label: 'เช็คเบี้ยนอกแพ็คเกจ',
    routeName: 'LifeKeyScene',
    params: {flow: 'LIFE', contact: 'เช็คเบี้ยนอกแพ็คเกจกรุณาติดต่อเจ้าหน้าที่'},
    icon: 'check_ins',
    type: 'contact',
  },
  {id: 2, label: 'เอกสาร', routeName: 'LifeDocumentScene', params: {header: 'เอกสารประกันชีวิต'}, icon: 'docfiles'},
  {id: 3, label: 'แจ้งเตือนค่าเบี้ยรอบถัดไป', routeName: 'ReportNoti', icon: 'date_reminder'},
  {
    id: 4,
    label: 'ชำระเบี้ยปีต่อ',
    routeName: 'StatusInstallment',
    params: {flow: 'LIFE', header: 'ชำระเบี้ยปีต่อ', filter: 'ประกันชีวิต'},
    icon: 'installment',
  },
  {id: 5, label: 'เมนูเคลม', routeName: 'FollowScene', icon: 're_order', type: 'soon'},
]);
