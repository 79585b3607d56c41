import {choose, renumbered} from './numbered';
import {addressRows, floorAndRoomRow} from './policyAddress';

/** Returns the fields for the address on the policy, and the field for choosing the delivery address. */
export const policyAddressFields = () => [
  ...renumbered(addressRows('บ้้านเลขที่', floorAndRoomRow()), [
    [13, '0.1', '0.2'],
    [14, '14.1', '14.2'],
    [15, '15.1', '15.2', '15.3'],
    [16, '16.1', '16.2'],
    [17, '17.1', '17.2'],
  ]),
  choose(18, 'sendtype', 'เลือกที่อยู่จัดส่ง', ['ที่อยู่ตามกรมธรรม์', ['ที่อยู่อื่น', 'ที่อยู่ใหม่']]),
];
