/*
 * Produces the personal data that seeded jobs carry. `customer` derives a complete sample person
 * from an index, without randomness, so the same index gives the same person. `holder` starts from
 * that person and, unless the account belongs to a seller or referrer, replaces the personal
 * details with those of the account.
 */
import type {Account} from '../world/account';
import type {Job} from '../world/job';
import {postalRows} from './addresses';

/** A customer, with the keys that a job has for them. */
type Customer = Partial<Job> & Pick<Job, 'name' | 'tel'>;

/** Sample customers: title, first name, last name and postcode. */
const customers = [
  ['นางสาว', 'สมหญิง', 'รักดี', '10230'],
  ['นาย', 'วิชัย', 'พูนผล', '50200'],
  ['นาง', 'มาลี', 'ศรีทอง', '20000'],
  ['นาย', 'ประเสริฐ', 'คงมั่น', '40000'],
  ['นางสาว', 'ชุติมา', 'แก้วกาญจน์', '83000'],
  ['นาย', 'เอกชัย', 'สุขเกษม', '10400'],
  ['นาง', 'บุษบา', 'จันทร์เพ็ญ', '30000'],
  ['นาย', 'ธนากร', 'ลิ้มเจริญ', '11000'],
  ['นางสาว', 'รุ่งนภา', 'ดวงดี', '12120'],
  ['นาย', 'สุริยา', 'ทองแท้', '90110'],
] as const;

export const personAsCustomer = (title: string, firstname: string, lastname: string): Omit<Customer, 'tel'> => ({
  title,
  firstname,
  lastname,
  name: `${firstname} ${lastname}`,
});

export const companyAsCustomer = (name: string): Omit<Customer, 'tel'> => ({
  title: 'บริษัท',
  firstname: name,
  lastname: '',
  name,
  type_holder: 'นิติบุคคล',
});

/** Returns the customer data of a quotation that users save for themselves. */
export function accountHolderAsCustomer({profile: {title = '', name, tel, idcard}}: Account): Customer {
  // Everything after the first space becomes the last name: "A B C" gives "A" and "B C", and a
  // single word gives an empty last name.
  const [firstname, ...lastname] = name.split(' ');
  return {title, firstname, lastname: lastname.join(' '), name, tel, idcard};
}

export function customer(index: number): Customer {
  const [title, firstname, lastname, zipcode] = customers[index % customers.length];
  // Takes the first row if several share the postcode. Each postcode in `customers` has to occur
  // in `postalRows`, or reading `place.district` throws.
  const place = postalRows.find((row) => row.zipcode === zipcode)!;
  // Stays between 0 and 9, so the padded phone number has 10 digits and the ID number 13. Index 12
  // repeats the name and numbers of index 2, but gets its own address and birth date.
  const serial = String(index % customers.length);
  return {
    ...personAsCustomer(title, firstname, lastname),
    tel: `08200000${serial.padStart(2, '0')}`,
    idcard: `31007000001${serial.padStart(2, '0')}`,
    birthDate: `${1970 + ((index * 7) % 30)}-0${(index % 9) + 1}-15`,
    address: `${index + 1}/${index * 3 + 9} หมู่ ${(index % 8) + 1}`,
    district: place.district,
    amphoe: place.amphoe,
    province: place.province,
    zipcode,
    type_holder: 'บุคคลทั่วไป',
    sendtype: 'ที่อยู่ตามกรมธรรม์',
  };
}

/** Returns the policyholder of a job: a sample customer for sellers and referrers, otherwise the user. */
export function holder(account: Account, index: number): Customer {
  const {type_agent, birthDate, address, district, city: amphoe, province, postcode: zipcode} = account.profile;
  const isSeller = type_agent === 'sell' || type_agent === 'shared';
  if (isSeller) return customer(index);
  // The order matters: later entries win, even if they are undefined, so a gap in the profile
  // stays a gap. Only `type_holder` and `sendtype` remain from the sample customer.
  return {
    ...customer(index),
    ...accountHolderAsCustomer(account),
    birthDate,
    address,
    district,
    amphoe,
    province,
    zipcode,
  };
}
