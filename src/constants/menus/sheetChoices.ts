import {frozen} from '@/core/frozen';
import type {IconName} from '@/core/theme/icons';

/** A tile of a bottom sheet. The sheet hands its `type` to whoever opened it. */
export interface SheetChoice {
  id: number;
  label: string;
  type: string;
  icon: IconName;
}

const choices = (list: readonly SheetChoice[]) => frozen(list);

/** The formats in which a document is shared. */
export const rb_shared = choices([
  {id: 0, label: 'ไฟล์เอกสาร', type: 'pdf', icon: 'pdf'},
  {id: 1, label: 'ไฟล์รูปภาพ', type: 'jpg', icon: 'jpg'},
]);

/** Where an attached picture comes from. */
export const rb_picker = choices([
  {id: 0, label: 'เลือกภาพ', type: 'pic', icon: 'pic_img'},
  {id: 1, label: 'ถ่ายภาพ', type: 'camera', icon: 'pic_cam'},
]);

/** What to do with an attached picture. */
export const rb_edit = choices([
  {id: 0, label: 'ดูรูปภาพ', type: 'preview', icon: 'preview'},
  {id: 1, label: 'เลือกรูปภาพ', type: 'upload', icon: 'upload'},
]);
