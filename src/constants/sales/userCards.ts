import {boldSoftRed} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import type {RankHolder} from '@/core/records/ranking';

/** Rows for the profile of a general user. */
export const form_profile = rowsOf<{email: unknown; tel: unknown; address: unknown}>([
  {id: 0, ref: 'email', label: 'อีเมล'},
  {id: 1, ref: 'tel', label: 'เบอร์โทร', format: 'phone_number'},
  {id: 2, ref: 'address', label: 'ที่อยู่', labelStyle: {flex: 1}, valueStyle: {flex: 4, textAlign: 'right'}},
]);

/** Rows with the data of a user who requests a higher rank based on accumulated sales. */
export const change_rank_sale = rowsOf<RankHolder>([
  {ref: 'cuscode', label: 'รหัสนายหน้า'},
  {ref: 'rank_type', label: 'ตำแหน่งปัจจุบัน'},
  {ref: 'sale', label: 'ยอดสะสม 3 เดือน', format: 'money', valueStyle: boldSoftRed},
]);

/** Rows with the data of a user who requests a higher rank based on a licence card. */
export const change_rank_card = rowsOf<RankHolder>([
  {ref: 'cuscode', label: 'รหัสนายหน้า'},
  {ref: 'rank_type', label: 'ตำแหน่งปัจจุบัน'},
]);
