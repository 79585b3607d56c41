/*
 * Lists the cover of a plan or policy as labelled rows, one list per line of business, plus rows
 * for coupons. Most lists read `PolicyFacts`, whose numbered keys change meaning with the line:
 * `protect_2` is murder and assault in `form_info_pa`, the ICU room in `form_info_health` and
 * medical treatment in `form_info_travel`. The compiler can't notice a list used with a policy of
 * another line, so the caller must match them. The two COVID lists share `vaccineRows`.
 * `form_info_null` needs a record that has passed through `addCoverInquiryNote`, which adds the
 * only key it reads.
 */
import {rowsOf} from '@/constants/rows';
import type {CouponItem} from '@/core/records/coupon';
import type {CovidPlan} from '@/core/records/covid';
import type {Covers, PolicyFacts} from '@/core/records/policy';
import type {OpenRecord} from '@/core/types/records';

// Rows with the cover of a plan or policy. In a layout with two columns, a row with `oneLine` fills both.

export const form_info_auto = rowsOf<Covers>([
  {ref: 'protect1', label: 'ความรับผิดชอบต่อบุคคลภายนอก', format: 'money'},
  {ref: 'protect2', label: 'ความเสียหายต่อบุคคลภายนอกสูงสุด', format: 'money'},
  {ref: 'protect3', label: 'ความเสียหายต่อทรัพย์สินบุคคลภายนอก', format: 'money'},
  {ref: 'protect4', label: 'อุบัติเหตุส่วนบุคคล', format: 'money'},
  {ref: 'protect5', label: 'ค่ารักษาพยาบาล', format: 'money'},
  {ref: 'protect6', label: 'ประกันตัวผู้ขับขี่', format: 'money'},
  {ref: 'deduct', label: 'ค่าเสียหายส่วนแรก', format: 'money'},
  {ref: 'date_start', label: 'วันที่เริ่มแคมเปญ'},
  {ref: 'date_end', label: 'วันที่สิ้นสุดแคมเปญ'},
]);

/**
 * Contains `damage1` to `damage15` once each, but not in numeric order. Filled in list order, two
 * columns pair `damage1` with `damage3`, `damage4` with `damage5` and `damage8` with `damage9`, so
 * moving a row or changing its `oneLine` shifts its neighbours. `damage2` and `damage6` both cover
 * storm, earthquake and hail; the label of `damage6` marks it as the additional amount.
 */
export const form_info_home = rowsOf<PolicyFacts>([
  {ref: 'damage1', label: 'ไฟไหม้/ฟ้าผ่า/ระเบิด', format: 'money'},
  {ref: 'damage3', label: 'เครื่องไฟฟ้า', format: 'money'},
  {ref: 'damage4', label: 'ค่าเช่าชั่วคราว/ต่อวัน', format: 'money'},
  {ref: 'damage5', label: 'โบราณวัตถุ/ต่อชิ้น', format: 'money'},
  {ref: 'damage7', label: 'การถูกโจรกรรม', format: 'money', oneLine: true},
  {ref: 'damage8', label: 'กระจก', format: 'money'},
  {ref: 'damage9', label: 'เงินสด', format: 'money'},
  {ref: 'damage12', label: 'ค่าใช้จ่ายต่างๆ', format: 'money'},
  {ref: 'damage2', label: 'ลมพายุ/แผ่นดินไหว/ลูกเห็บ', format: 'money', oneLine: true},
  {ref: 'damage13', label: 'น้ำท่วม', format: 'money', oneLine: true},
  {ref: 'damage6', label: 'ลมพายุ/แผ่นดินไหว/ลูกเห็บ (เพิ่ม)', format: 'money', oneLine: true},
  {ref: 'damage10', label: 'อุบัติเหตุส่วนบุคคล เสียชีวิตในสถานที่ เอาประกันภัย', format: 'money', oneLine: true},
  {ref: 'damage11', label: 'ความรับผิดชอบต่อความเสียหายของบุคคลภายนอก อุบัติเหตุ', format: 'money', oneLine: true},
  {ref: 'damage14', label: 'ค่าขนย้ายซาก', format: 'money', oneLine: true},
  {ref: 'damage15', label: 'ค่าใช้จ่ายในการดับเพลิง', format: 'money', oneLine: true},
]);

/**
 * Contains `protect_1` to `protect_18` once each; `form_info_pa_special` continues with 19 to 23.
 * Several labels differ only in their condition, so check the key before editing one. `protect_1`
 * to `protect_6` all cover death, loss of organs and permanent disability: 1 for general
 * accidents, 2 for murder and assault, 3 for motorcycles, 4 for terrorism, 5 for public holidays
 * and weekends, 6 for public accidents. Funeral costs are `protect_7` after an accident, and
 * `protect_14` after an accident or illness.
 */
export const form_info_pa = rowsOf<PolicyFacts>([
  {ref: 'protect_10', label: 'ชดเชยรายได้ กรณีนอน รพ.', format: 'money'},
  {ref: 'protect_15', label: 'ชดเชยทุนการศึกษาบุตร', format: 'money'},
  {ref: 'protect_11', label: 'ชดเชยรายได้เพิ่มเติมกรณีนอน รพ.ตั้งแต่ 5 วันขึ้นไป', format: 'money', oneLine: true},
  {ref: 'protect_17', label: 'ชดเชยอุปกรณ์ช่วยเหลือ', format: 'money'},
  {ref: 'protect_16', label: 'ชดเชยรถพยาบาล', format: 'money'},
  {ref: 'protect_18', label: 'ชดเชยการยภาพบำบัด', format: 'money', oneLine: true},
  {ref: 'protect_8', label: 'ชดเชยรายได้ครอบครัว 12 เดือนเดือนละ', format: 'money', oneLine: true},
  {ref: 'protect_12', label: 'ชดเชยรายได้เพิ่มเติมกรณีนอน รพ.ห้อง ICU', format: 'money', oneLine: true},
  {ref: 'protect_7', label: 'ค่าปลงศพเนื่องจากอุบัติเหตุ', format: 'money', oneLine: true},
  {ref: 'protect_14', label: 'ค่าปลงศพ เนื่องจากอุบัติเหตุ หรือเจ็บป่วย', format: 'money', oneLine: true},
  {ref: 'protect_9', label: 'ค่ารักษาพยาบาลเนื่องจากอุบัติเหตุ  (รวมมอเตอร์ไซค์)', format: 'money', oneLine: true},
  {ref: 'protect_1', label: 'เสียชีวิต สูญเสียอวัยวะ หรือ ทุพพลภาพถาวรด้วยอุบัติเหตุเหตุทั่วไป', format: 'money', oneLine: true},
  {
    ref: 'protect_4',
    label: 'เสียชีวิต สูญเสียอวัยวะ หรือ ทุพพลภาพถาวรด้วยอุบัติเหตุจาก การก่อการร้าย',
    format: 'money',
    oneLine: true,
  },
  {
    ref: 'protect_3',
    label: 'เสียชีวิต สูญเสียอวัยวะ หรือ ทุพพลภาพถาวรด้วยอุบัติเหตุจากการขับขี่โดยสารรถจักรยานยนต์',
    format: 'money',
    oneLine: true,
  },
  {ref: 'protect_13', label: 'ชดเชยรายได้เพิ่มเติม กรณีนอน รพ. เนื่องจากอุบัติเหตุ หรือเจ็บป่วย', format: 'money', oneLine: true},
  {
    ref: 'protect_2',
    label: 'เสียชีวิต สูญเสียอวัยวะ หรือ ทุพพลภาพถาวรด้วยอุบัติเหตุจากการถูกฆาตกรรม ทำร้ายร่างกาย',
    format: 'money',
    oneLine: true,
  },
  {
    ref: 'protect_6',
    label: 'เสียชีวิต สูญเสียอวัยวะ หรือ ทุพพลภาพถาวรด้วยอุบัติเหตุ เพิ่มทุนอุบัติเหตุสาธารณะ',
    format: 'money',
    oneLine: true,
  },
  {
    ref: 'protect_5',
    label: 'เสียชีวิต สูญเสียอวัยวะ หรือ ทุพพลภาพถาวรด้วยอุบัติเหตุ เพิ่มทุนวันหยุดราชการ รวมเสาร์-อาทิตย',
    format: 'money',
    oneLine: true,
  },
]);

/** Rows for the additional cover of children in personal accident plans. */
export const form_info_pa_special = rowsOf<PolicyFacts>([
  {ref: 'protect_19', label: 'ค่ารักษาพยาบาล อุบัติเหตุแต่ละครั้ง', format: 'money', oneLine: true},
  {ref: 'protect_20', label: 'ค่ารักษาพยาบาลผู้ป่วยใน', format: 'money'},
  {ref: 'protect_23', label: 'ค่ารักษาพยาบาลผู้ป่วยนอก', format: 'money'},
  {ref: 'protect_21', label: 'ค่าห้องผู้ป่วยปกติ ค่าอาหาร', format: 'money'},
  {ref: 'protect_22', label: 'ค่าห้อง ICU', format: 'money'},
]);

/**
 * `protect_4` stands before `protect_3` so that two columns fill without a gap: 2 sits beside 4,
 * then 3 takes a full line, then 5 sits beside 6. In numeric order, the full line of 3 would leave
 * 2 alone, and 6 would be alone after 4 and 5.
 */
export const form_info_health = rowsOf<PolicyFacts>([
  {ref: 'protect_1', label: 'ค่าห้อง ค่าอาหาร และค่าบริการการพยาบาล', format: 'money', oneLine: true},
  {ref: 'protect_2', label: 'ค่าห้อง ICU', format: 'money'},
  {ref: 'protect_4', label: 'อุบัติเหตุฉุกเฉิน', format: 'money'},
  {ref: 'protect_3', label: 'ค่าใช้จ่ายทั่วไปในการรักษาพยาบาล', format: 'money', oneLine: true},
  {ref: 'protect_5', label: 'ค่าบริการรถพยาบาล', format: 'money'},
  {ref: 'protect_6', label: 'ค่าผ่าตัด', format: 'money'},
  {ref: 'protect_7', label: 'ค่าแพทย์เยี่ยมไข้ หรือปรึกษาแพทย์พิเศษ', format: 'money', oneLine: true},
  {ref: 'protect_8', label: 'ชดเชยรายได้', format: 'money', oneLine: true},
  {ref: 'protect_9', label: 'การเสียชีวิต สูญเสียอวัยวะ อุบัติเหตุทั่วไป(อ.บ.1)', format: 'money', oneLine: true},
  {ref: 'protect_10', label: 'การเสียชีวิต สูญเสียอวัยวะ (อ.บ.2)', format: 'money', oneLine: true},
  {ref: 'protect_11', label: 'ค่ารักษาผู้ป่วยนอก OPD', format: 'money', oneLine: true},
]);

/**
 * `responsibility` has no money format, here or on the price card in `arr_haed_trans`.
 */
export const form_info_trans = rowsOf<PolicyFacts>([
  {ref: 'responsibility', label: 'ความรับผิดชอบส่วนแรก', oneLine: true},
  {ref: 'groupproduct', label: 'กลุ่มสินค้า', format: 'money', oneLine: true},
  {ref: 'protect_1', label: 'คุ้มครองกลุ่มสินค้าเพิ่มเติม', format: 'money', oneLine: true},
]);

/**
 * Contains `protect_1` to `protect_12` once each. Only `protect_2`, medical treatment, has no
 * money format, as in `acc_head_travel`. In two columns, the short rows pair up as 5 with 7, 6
 * with 4, and 10 with 3.
 */
export const form_info_travel = rowsOf<PolicyFacts>([
  {ref: 'protect_2', label: 'การรักษาพยาบาล', oneLine: true},
  {ref: 'protect_1', label: 'เสียชีวิต สูญเสียอวัยวะ สายตา หรือทุพพลภาพสิ้นเชิงจากอุบัติเหตุ', format: 'money', oneLine: true},
  {ref: 'protect_5', label: 'ความล่าช้าในการเดินทาง', format: 'money'},
  {ref: 'protect_7', label: 'การล่าช้าของกระเป๋า', format: 'money'},
  {ref: 'protect_6', label: 'พลาดการต่อเที่ยวบิน', format: 'money'},
  {ref: 'protect_4', label: 'การยกเลิกการเดินทาง', format: 'money'},
  {ref: 'protect_9', label: 'การสูญหายของสินทรัพย์', format: 'money', oneLine: true},
  {ref: 'protect_8', label: 'ค่าตั๋วเครื่องบิน เนื่องจากลดจำนวนวันเดินทาง', format: 'money', oneLine: true},
  {ref: 'protect_11', label: 'ผลประโยชน์การขยายเวลา', format: 'money', oneLine: true},
  {ref: 'protect_10', label: 'ความเสียหายส่วนแรกสำหรับรถเช่า', format: 'money'},
  {ref: 'protect_3', label: 'การเคลื่อนย้ายฉุกเฉิน', format: 'money'},
  {ref: 'protect_12', label: 'ชดเชยเงินสดระหว่างพักรักษาตัวเนื่องจากการบาดเจ็บ หรือเจ็บป่วย', format: 'money', oneLine: true},
]);

/**
 * Shared end of `form_info_covid` and `form_info_vaccine_covid`, so a change here affects both. It
 * must be declared before them, because they spread it while the module loads. Age and waiting
 * time come last to close both lists. `va_detail1` is left out, as only the vaccine list shows it.
 */
const vaccineRows = rowsOf<CovidPlan>([
  {ref: 'va_detail2', label: 'ชดเชยรายวัน กรณีแพ้วัคซีน', format: 'money'},
  {ref: 'va_detail3', label: 'ค่ารักษา กรณีแพ้วัคซีน', format: 'money'},
  {ref: 'va_detail4', label: 'เจ็บป่วยโคม่า กรณีแพ้วัคซีน', format: 'money'},
  {ref: 'va_detail5', label: 'เสียชีวิต สูญเสียอวัยวะ กรณีแพ้วัคซีน', format: 'money', oneLine: true},
  {ref: 'age', label: 'คุ้มครองช่วงอายุ', unit: 'ปี'},
  {ref: 'waiting_time', label: 'ระยะรอคอย', unit: 'วัน'},
]);

/**
 * Shows 12 rows: six of its own and the six of `vaccineRows`. `detail2` comes before `detail1`
 * here, while `acc_cover_covid` has them the other way round.
 */
export const form_info_covid = rowsOf<CovidPlan>([
  {ref: 'detail3', label: 'คุ้มครองเจอจ่าย', format: 'money'},
  {ref: 'detail2', label: 'คุ้มครองค่ารักษาพยาบาล', format: 'money'},
  {ref: 'detail1', label: 'คุ้มครองโคม่า', format: 'money'},
  {ref: 'detail4', label: 'คุ้มครองชดเชยรายวัน', format: 'money'},
  {ref: 'detail5', label: ' เสียชีวิต สูญเสียอวัยวะ อบ1', format: 'money'},
  {ref: 'detail6', label: 'ค่าใช้จ่ายในการตรวจหาเชื้อ ไวรัสโคโรนา 19', format: 'money', oneLine: true},
  ...vaccineRows,
]);

/** Rows for the cover of allergic reactions to the vaccine. */
export const form_info_vaccine_covid = rowsOf<CovidPlan>([
  {ref: 'va_detail1', label: 'แพ้วัคซีนรับเงิน', format: 'money'},
  ...vaccineRows,
]);

/** An empty list, as critical illness, miscellaneous and group insurance have no rows for their cover. */
export const form_null = rowsOf<PolicyFacts>([]);

/**
 * A row that says where to ask about the cover, if a policy has no other rows for it. `addCoverInquiryNote` adds the
 * text.
 */
export const form_info_null = rowsOf<{defaultLabel: string}>([
  {ref: 'defaultLabel', label: 'รายละเอียด', oneLine: true},
]);

/** Returns a copy of the policy with the text that `form_info_null` displays. */
export const addCoverInquiryNote = <T extends OpenRecord>(policy: T) => ({
  ...policy,
  defaultLabel: 'สามารถตรวจสอบความคุ้มครองได้จากเจ้าหน้าที่่คูฟ/ใบกรมธรรม์',
});

/** Rows for the details of a coupon. */
export const form_info_coupon = rowsOf<CouponItem & {get_duration: string; use_duration: string}>([
  {ref: 'code_show', label: 'รหัสคูปอง', oneLine: true},
  {ref: 'detail_campaign', label: 'รายละเอียด', oneLine: true},
  {ref: 'get_duration', label: 'ระยะเวลาแจกคูปอง', format: 'date', oneLine: true},
  {ref: 'use_duration', label: 'ระยะเวลาใช้คูปอง', format: 'date', oneLine: true},
  {ref: 'condition', label: 'เงื่อนไข'},
]);
