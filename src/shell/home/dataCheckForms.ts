import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {icon} from '@/core/theme/icons';
import type {FormField} from '@/core/types/form';
import {form, radio, row} from '@/forms/fields/fields';

const licences = [
  ['มี', 'A'],
  ['ไม่มี', 'N'],
  ['มีบัตรตัวแทน', 'B'],
] as const;
const photos = {photo: true, containerStyle: {height: normalize(150), marginRight: 0}};

/** The question whether the user buys insurance for themselves or sells it. */
export const form_check_buyer = form(
  radio(1, 'type_agent', 'ท่านสมัครสมาชิกเพื่อ ซื้อใช้เอง หรือ ขายประกัน?', [
    ['สมัครซื้อใช้เอง', 'buy'],
    ['สมัครขายประกัน', 'sell'],
  ]),
);

const card = (ref: string): FormField => ({
  id: '2.1',
  ref,
  type: 'FILE',
  label: 'กรุณาแนบบัตร *',
  isRequire: true,
  ic: icon.camera,
  tintColor: color.red_main,
  imageStyle: {width: normalize(120), height: normalize(120)},
});

/**
 * The questions whether the user has broker licences for non-life and life insurance, each with a tile for an image of
 * the licence card. `ref` and `file` are the keys of the answer and of the image.
 */
export const licenceQuestions = [
  {
    ref: 'card_ins_type',
    file: 'file_card_ins',
    question: radio(1, 'card_ins_type', 'ท่านมีบัตรนายหน้า ประกันวินาศภัย หรือไม่?', licences),
    pictures: row(2, [card('file_card_ins')], photos),
  },
  {
    ref: 'card_ins_type_life',
    file: 'file_card_ins_life',
    question: radio(1, 'card_ins_type_life', 'บริษัทคูฟ กำลังจะเปิดขายประกันชีวิต ท่านมีบัตรนายหน้า ประกันชีวิต หรือไม่?', licences),
    pictures: row(2, [card('file_card_ins_life')], photos),
  },
] as const;
