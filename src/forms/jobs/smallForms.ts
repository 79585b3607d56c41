import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {FormField} from '@/core/types/form';
import {previewSize} from '@/forms/fields/entries';
import {dropdown, editable, file, form, radio, requiredForm, row} from '@/forms/fields/fields';
import {photoTileRow} from '@/forms/fields/tiles';

// Forms of one or two fields: payment slips of instalments, report filters, the sales channel, and the request for a
// higher rank.

const slipForm = (label: string) =>
  form(
    file(1, 'billtran', label, {
      ic: icon.file,
      ic_size: 60,
      tintColor: color.red_main,
      imageStyle: previewSize(200),
    }),
  );

export const form_file_attach = slipForm('สลิปค่างวด');
/** The field for the slip of a transfer that pays both an instalment and its late payment fine. */
export const form_file_attach_fine = slipForm('สลิปค่างวดรวมค่าปรับ');

const slipTile = (id: string, ref: string, label: string) =>
  file(id, ref, label, {ic: icon.file, ic_size: 40, imageStyle: {width: '100%', height: '100%'}});

/** The fields for the slips of two transfers: one for an instalment, and one for its fine. */
export const form_fine_attach = form(
  photoTileRow(2, [slipTile('2.1', 'billtran', 'สลิปค่างวด'), slipTile('2.2', 'bill_fine', 'สลิปค่าปรับ')], 110),
);

const periodStyle: FormField = {
  btnStyle: {borderColor: color.red_main, height: normalize(36), paddingVertical: 0},
  fontStyle: {fontSize: size.s18, textAlign: 'center', color: color.gray_3},
};

/** The fields for the month and year of a report. */
export const form_input_exp = form(
  row(0, [
    dropdown('0.2', 'month', undefined, 'data_month', 'เลือกเดือน', periodStyle),
    dropdown('0.3', 'year', undefined, 'data_year', 'เลือกปี', periodStyle),
  ]),
);

/** The field for the sales channel of a quotation. Only shown to tele-sales staff. */
export const chanel = requiredForm(
  dropdown(14, 'chanel_buy', 'ระบุช่องทางการขาย', 'data_channel', 'เลือกช่องทางการขาย', {inputProp: editable}),
);

export const form_change_rank = form(
  radio(0, 'type', undefined, [
    ['ตามยอดสะสม', 'ขึ้นระดับตามยอดสะสม'],
    ['มีบัตรนายหน้า', 'ขึ้นระดับด้วยมีบัตรนายหน้า'],
  ]),
);

export const form_type_card = requiredForm(
  radio(0, 'type_insure', 'ประเภทประกัน', [
    ['ประกันวินาศภัย', 'A'],
    ['ประกันชีวิต', 'B'],
  ]),
  radio(1, 'type_card', 'ประเภทบัตร', [
    ['บัตรนายหน้า', 'A'],
    ['บัตรตัวแทน', 'B'],
  ]),
);

export const form_sales_year = form(
  radio(0, 'filter', 'ประเภทรายงาน', [['ทั้งหมด', 'ยอดขาย'], 'ยอดสะสม', ['พรบ. ตรอ.', 'ตรอ'], 'ประกันชีวิต']),
  radio(1, 'type_sale', 'ประเภทยอด', ['ยอดตัวเอง', 'ยอดทีม']),
);
