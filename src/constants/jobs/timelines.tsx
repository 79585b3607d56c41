import {frozen} from '@/core/frozen';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {TimelineItem} from '@/core/types/tables';
import {Glyph, type GlyphName} from '@/platform/Glyph';

// The stages of a submitted job, all marked as not reached yet. Don't reorder them, as `setFormatTimeline` accesses
// them by index.

const stage = (status: string, title: string, glyph: GlyphName<'MaterialCommunityIcons'>): TimelineItem => ({
  status,
  title,
  description: null,
  circleColor: color.place,
  lineColor: color.place,
  // Darker than the circle, to be readable in sunlight.
  titleStyle: {color: color.gray},
  icon: <Glyph set="MaterialCommunityIcons" name={glyph} size={normalize(27)} color="#fff" />,
});

const stages = (list: readonly TimelineItem[]) => frozen(list);

/** Stages for insurance sold together with compulsory motor cover. */
export const timeline_ins_prb = stages([
  stage('5', 'รับงานเข้าระบบ', 'application-import'),
  stage('6', 'แจ้งเปิดกรมธรรม์', 'file-document-edit-outline'),
  stage('7', 'ส่งสำเนาพรบ', 'content-copy'),
  stage('7', 'ส่งสำเนากรมธรรม์', 'content-copy'),
  stage('7', 'ส่งเลขติดตาม พัสดุ', 'cube-send'),
  stage('7', 'ส่งเลขติดตาม กรมธรรม์', 'file-send'),
  stage('8', 'ทำรายการเสร็จสิ้น', 'shield-check'),
]);

/** Stages for compulsory motor cover only. */
export const timeline_prb_only = stages([
  stage('5', 'รับงานเข้าระบบ', 'application-import'),
  stage('6', 'แจ้งเปิดพรบ', 'file-document-edit-outline'),
  stage('7', 'ส่งสำเนาพรบ', 'content-copy'),
  stage('7', 'ส่งเลขติดตาม พัสดุ', 'cube-send'),
  stage('8', 'ทำรายการเสร็จสิ้น', 'shield-check'),
]);

/** Stages for insurance without compulsory cover, paid in full. */
export const timeline_ins_only_credit = stages([
  stage('5', 'รับงานเข้าระบบ', 'application-import'),
  stage('6', 'แจ้งเปิดกรมธรรม์', 'file-document-edit-outline'),
  stage('7', 'ส่งสำเนากรมธรรม์', 'content-copy'),
  stage('7', 'ส่งเลขติดตาม กรมธรรม์', 'file-send'),
  stage('8', 'ทำรายการเสร็จสิ้น', 'shield-check'),
]);

/** Stages for insurance without compulsory cover, paid by instalments. */
export const timeline_ins_only_installment = stages([
  stage('5', 'รับงานเข้าระบบ', 'application-import'),
  stage('6', 'แจ้งเปิดกรมธรรม์', 'file-document-edit-outline'),
  stage('7', 'ส่งสำเนากรมธรรม์', 'content-copy'),
  stage('7', 'ส่งเลขติดตาม พัสดุ', 'cube-send'),
  stage('7', 'ส่งเลขติดตาม กรมธรรม์', 'file-send'),
  stage('8', 'ทำรายการเสร็จสิ้น', 'shield-check'),
]);

/** The stages of `timeline_ins_only_credit`, with the titles that members see. */
export const timeline_only_member = stages([
  stage('5', 'ยืนยันคำสั่งซื้อ', 'application-import'),
  stage('6', 'บริษัทประกันรับเรื่อง', 'file-document-edit-outline'),
  stage('7', 'ส่งสำเนากรมธรรม์', 'content-copy'),
  stage('7', 'ส่งเลขติดตาม กรมธรรม์', 'file-send'),
  stage('8', 'ทำรายการเสร็จสิ้น', 'shield-check'),
]);
