/*
 * Shows the same sample rows twice, first as full-width rows and then as wrapping columns, so the
 * two layouts can be compared. Two coupon rows in the first card differ in the colour of their
 * value.
 */
import {LabelCol} from '@/components/inputs/LabelCol';
import {LabelRow} from '@/components/inputs/LabelRow';
import {LabelRowCoupon} from '@/components/inputs/LabelRowCoupon';
import {CardForm, ContentScrollView, Row} from '@/components/layout';
import {color} from '@/core/theme/color';
import type {DisplayRow} from '@/core/types/tables';

/**
 * Covers an amount, a long text, a phone number with its own colour, a status with a ref, and a
 * label without a value. Labels are the React keys in both cards, so they must differ. The second
 * row's position matters: the columns set `oneLine` for index 1, the long name.
 */
const rows: DisplayRow[] = [
  {label: 'เบี้ยประกันภัยรวมภาษีอากร', value: 12500.5, format: 'money', unit: 'บาท'},
  {label: 'ชื่อผู้รับผลประโยชน์', value: 'ธนาคารเพื่อการเกษตรและสหกรณ์การเกษตร สาขาบางรัก'},
  {label: 'เบอร์โทรศัพท์', value: '0812345678', format: 'phone_number', valueStyle: {color: color.primary_black}},
  {label: 'สถานะ', ref: 'status', value: 'wait-key'},
  {label: 'หมายเหตุ'},
];

/** Labels and values, in rows and in two columns. */
export default () => (
  <ContentScrollView>
    <CardForm>
      {rows.map((item) => (
        <LabelRow key={item.label} item={item} />
      ))}
      <LabelRowCoupon item={{label: 'คูปอง', value: 'เลือกคูปอง', valueStyle: {color: color.gray}}} />
      <LabelRowCoupon item={{label: 'ของแถม', value: 'กระเป๋าเดินทาง 20 นิ้ว', valueStyle: {color: color.red_main}}} />
    </CardForm>
    <CardForm index={1}>
      <Row style={{flexWrap: 'wrap'}} justifyContent="flex-start" alignItems="flex-start">
        {rows.map((item, index) => (
          <LabelCol key={item.label} item={{...item, oneLine: index === 1}} />
        ))}
      </Row>
    </CardForm>
  </ContentScrollView>
);
