import {frozen} from '@/core/frozen';
import type {DisplayGroup} from '@/core/types/tables';

/** Rows for the cover of a motor policy. */
export const content_cover = frozen<readonly DisplayGroup[]>([
  {
    id: 1,
    title: 'ความคุ้มครองตามกรมธรรม์',
    data_item: [
      {ref: 'assured_insurance_capital1', label: 'ความเสียหายต่อรถยนต์', format: 'money', unit: 'บาท/ครั้ง'},
      {ref: 'assured_insurance_capital1_fire', label: 'รถยนต์สูญหาย/ไฟไหม้', format: 'money', unit: 'บาท/ครั้ง'},
      {ref: 'assured_insurance_capital1_flood', label: 'รถยนต์เสียหายจากน้ำท่วม', format: 'money', unit: 'บาท/ครั้ง'},
      {ref: 'deduct', label: 'ค่าเสียหายส่วนแรก', format: 'money', unit: 'บาท/ครั้ง'},
    ],
  },
  {
    id: 2,
    title: 'ความรับผิดชอบต่อบุคคลภายนอก',
    data_item: [
      {ref: 'protect1', label: 'ความเสียหายต่อชีวิต ร่างกาย', format: 'money', unit: 'บาท/คน'},
      {ref: 'protect3', label: 'ความเสียหายต่อทรัพย์', format: 'money', unit: 'บาท/ครั้ง'},
      {ref: 'protect2', label: 'หรืออนามัยเฉพาะส่วนเกิน', format: 'money', unit: 'บาท/ครั้ง'},
      {ref: 'deduct', label: 'ค่าเสียหายส่วนแรก', format: 'money', unit: 'บาท/ครั้ง'},
    ],
  },
  {
    id: 3,
    title: 'ความคุ้มครองตามเอกสารแนบท้าย',
    data_item: [
      {ref: 'protect4', label: 'รย.01 ก.ผู้ขับขี่ 1 คน', format: 'money', unit: 'บาท/คน'},
      {ref: 'protect5', label: 'รย.01 ข.ผู้โดยสาร 6 คน', format: 'money', unit: 'บาท/คน'},
      {ref: 'protect6', label: 'รย.02 ค่ารักษาพยาบาล', format: 'money', unit: 'บาท/คน'},
      {ref: 'protect7', label: 'รย.03 ประกันตัวผู้ขับขี่', format: 'money', unit: 'บาท/ครั้ง'},
    ],
  },
]);

/**
 * Maps the keys in `content_cover` to those of plans from a price list. In these plans, the driver and the passengers
 * share one amount (`protect4`), so the numbers of the following keys are lower by one.
 */
const planKeys: Record<string, string> = {protect5: 'protect4', protect6: 'protect5', protect7: 'protect6'};

/** Rows for the cover of a plan from a price list. */
export const content_cover_plan = frozen<readonly DisplayGroup[]>(
  content_cover.map((group) => ({
    ...group,
    data_item: group.data_item.map((row) => ({...row, ref: planKeys[row.ref ?? ''] ?? row.ref})),
  })),
);
