import {frozen} from '@/core/frozen';
import type {IconName} from '@/core/theme/icons';

/** A tile in a bottom sheet. `type` tells the sheet's callback which tile was tapped. */
export interface SheetChoice {
  id: number;
  label: string;
  type: string;
  icon: IconName;
}

const choices = (list: readonly SheetChoice[]) => frozen(list);

/** Formats for sharing a document. */
export const rb_shared = choices([
  {id: 0, label: 'ไฟล์เอกสาร', type: 'pdf', icon: 'pdf'},
  {id: 1, label: 'ไฟล์รูปภาพ', type: 'jpg', icon: 'jpg'},
]);

/** Sources for attaching an image. */
export const rb_picker = choices([
  {id: 0, label: 'เลือกภาพ', type: 'pic', icon: 'pic_img'},
  {id: 1, label: 'ถ่ายภาพ', type: 'camera', icon: 'pic_cam'},
]);

/** Actions for an attached image. */
export const rb_edit = choices([
  {id: 0, label: 'ดูรูปภาพ', type: 'preview', icon: 'preview'},
  {id: 1, label: 'เลือกรูปภาพ', type: 'upload', icon: 'upload'},
]);
