import type {FormField} from '@/core/types/form';
import {attachmentTile, textBox} from '@/forms/fields/entries';
import {dropdown, editable, form, input, next, radio, readOnly, required, row} from '@/forms/fields/fields';
import {tileRow} from '@/forms/fields/tiles';

// Forms for requesting a price check. The rows without tiles are placeholders: `priceCheckFields` adds tiles for photos
// if the answer above the row requires them.

type Id = number | string;

export const insurerField = (id: Id, ref: string, label: string) =>
  dropdown(id, ref, label, 'data_companies', 'เลือกบริษัทประกัน', {labelKey: 'company_name', valueKey: 'company_name'});

const insurerAndClassRow = (id: number) =>
  row(id, [
    insurerField(`${id}.1`, `company${id}`, `เลือกบริษัทประกัน${id}`),
    dropdown(`${id}.2`, `type_company${id}`, 'ประเภทประกันภัย', 'data_type_company', 'เลือกประเภทประกันภัย'),
  ]);

const brandAndModelRow = (id: number) =>
  required(
    row(id, [
      dropdown(`${id}.1`, 'brand', 'ยี่ห้อรถยนต์', 'data_brands', 'เลือกยี่ห้อรถยนต์', {
        labelKey: 'brand',
        valueKey: 'no',
        ...next('series'),
      }),
      dropdown(`${id}.2`, 'model', 'รุ่นรถยนต์', 'data_series', 'เลือกรุ่นรถยนต์', {
        labelKey: 'series',
        valueKey: 'series',
        addon: true,
        inputProp: editable,
      }),
    ]),
  );

const plateRow = (id: number) =>
  required(
    row(id, [
      input(`${id}.1`, 'number_car', 'เลขทะเบียนรถ', {placeholder: 'กรอกเลขทะเบียน', format: 'idcar'}),
      dropdown(`${id}.2`, 'carprovince', 'จังหวัดป้ายทะเบียน', 'data_province_car', 'เลือกจังหวัดป้ายทะเบียน', {
        labelKey: 'province',
        valueKey: 'province',
      }),
    ]),
  );

/**
 * Creates the row for the agent code and the sales group. `priceCheckFields` makes the group editable for users who
 * belong to several groups.
 */
export const agentCodeAndSalesGroupRow = (id: number) =>
  row(id, [
    required(input(`${id}.1`, 'cuscode', 'รหัสนายหน้า', {placeholder: 'กรอกรหัสนายหน้า', inputProp: readOnly})),
    dropdown(`${id}.2`, 'group', 'เลือกกลุ่มเซล', 'data_group_sale', 'เลือกกลุ่มเซล', {inputProp: readOnly}),
  ]);

export const detailField = (id: number) => textBox(id, 'detail', 'รายละเอียดเพิ่มเติม', 'รายละเอียด', 130);

/** Returns two rows of attachment tiles. If `firstTileId` is 14, the tiles have the ids 14.1, 14.2, 15.1, 15.2. */
export const attachmentRows = (id: number, firstTileId = id): FormField[] => [
  tileRow(
    id,
    [
      required(attachmentTile(`${firstTileId}.1`, 'file_attach1', 'แนบเอกสาร 1 *')),
      attachmentTile(`${firstTileId}.2`, 'file_attach2', 'แนบเอกสาร 2'),
    ],
    150,
  ),
  tileRow(
    id + 1,
    [
      attachmentTile(`${firstTileId + 1}.1`, 'file_attach3', 'แนบเอกสาร 3'),
      attachmentTile(`${firstTileId + 1}.2`, 'file_attach4', 'แนบเอกสาร 4'),
    ],
    150,
  ),
];

export const form_code_tranfer = form(
  required(insurerField(1, 'company', 'เลือกบริษัทประกันที่ต้องการ')),
  brandAndModelRow(2),
  plateRow(3),
  agentCodeAndSalesGroupRow(4),
  detailField(5),
  ...attachmentRows(6),
);

export const form_code_new = form(
  required(insurerAndClassRow(1)),
  insurerAndClassRow(2),
  insurerAndClassRow(3),
  insurerAndClassRow(4),
  brandAndModelRow(17),
  plateRow(5),
  agentCodeAndSalesGroupRow(6),
  {id: 20},
  required(dropdown(7, 'id_car', 'รหัสรถ', 'data_no_car', 'เลือกรหัสรถ')),
  radio(8, 'type_driver', 'เลือกประเภทผู้ขับขี่', ['ไม่ระบุผู้ขับขี่', 'ระบุผู้ขับขี่']),
  tileRow(9, [], 150),
  radio(10, 'type_camera', 'เลือกประเภทกล้องหน้ารถ', ['ไม่มีกล้องหน้ารถ', 'มีกล้องหน้ารถ']),
  tileRow(11, [], 150),
  radio(12, 'type_addOn', 'เลือกประเภทการต่อเติม', ['ไม่มีการต่อเติม', 'มีการต่อเติม']),
  tileRow(13, [], 150),
  detailField(14),
  ...attachmentRows(15, 14),
);

// Tiles for the empty rows of `form_code_new`, shown if the car has named drivers, a dashcam or modifications.
export const form_file_driver = form(
  required(attachmentTile('8.1', 'file_driver1', 'แนบใบขับขี่คนที่ 1 *')),
  attachmentTile('8.2', 'file_driver2', 'แนบใบขับขี่คนที่ 2 '),
);
export const form_file_camera = form(required(attachmentTile('11.1', 'file_camera', 'แนบรูปถ่ายกล้องหน้ารถ ')));
export const form_file_addOn = form(required(attachmentTile('12.1', 'file_addon', 'แนบรูปถ่ายการต่อเติม ')));
