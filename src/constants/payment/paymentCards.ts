import {bigRed} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import {frozen} from '@/core/frozen';
import type {PayChannel} from '@/core/lib/payment/channels';
import type {InstalmentConsent, PaidSale} from '@/core/records/payment';
import type {RowsOf} from '@/core/types/tables';

/** Payment methods that users select to pay by instalments. The server replaces them once there is a contract. */
type BeforeContract = 'ผ่อนชำระ' | 'ผ่อนบัตรเครดิต';

/** Rows for the payment data of a job, by payment method. */
export const acc_payment = frozen<Partial<Record<PayChannel, RowsOf<PaidSale>>>>({
  ผ่อนโอน: rowsOf<PaidSale>([
    {ref: 'quo_num', label: 'เลขรายการ'},
    {ref: 'ch', label: 'วิธีการจ่ายเงิน'},
    {ref: 'clickbank', label: 'ธนาคารที่เลือก', format: 'bank'},
    {ref: 'numandcurrent', label: 'จำนวนงวด'},
    {ref: 'amount_pay', label: 'ยอดรวม', format: 'money', valueStyle: bigRed},
  ]),
  ผ่อนบัตร: rowsOf<PaidSale>([
    {ref: 'quo_num', label: 'เลขรายการ'},
    {ref: 'ch', label: 'วิธีการจ่ายเงิน'},
    {ref: 'numandcurrent', label: 'จำนวนงวด'},
    {ref: 'amount_pay', label: 'ยอดรวม', format: 'money', valueStyle: bigRed},
  ]),
  โอนเงิน: rowsOf<PaidSale>([
    {ref: 'quo_num', label: 'เลขรายการ'},
    {ref: 'ch', label: 'วิธีการจ่ายเงิน'},
    {ref: 'clickbank', label: 'ธนาคารที่เลือก', format: 'bank'},
  ]),
  ตัดบัตรเครดิต: rowsOf<PaidSale>([
    {ref: 'quo_num', label: 'เลขรายการ'},
    {ref: 'ch', label: 'วิธีการจ่ายเงิน'},
    {ref: 'name_credit', label: 'ชื่อบัตรเครดิต'},
  ]),
} satisfies Record<Exclude<PayChannel, BeforeContract>, RowsOf<PaidSale>>);

/** Rows shown when the user agrees to the conditions for paying motor insurance by instalments. */
export const confirmIns = rowsOf<InstalmentConsent>([
  {ref: 'fullname', label: 'ชื่อ-นามสกุล'},
  {ref: 'tel', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'brandplan', label: 'ยี่ห้อ'},
  {ref: 'seriesplan', label: 'รุ่นรถ'},
  {ref: 'number_car', label: 'ทะเบียน'},
  {ref: 'fulltype', label: 'ประเภทประกัน'},
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'type_pay', label: 'ระยะเวลาผ่อน', unit: 'เดือน'},
]);
