import type {ValueMap} from '@/core/types/form';

/** House, village, lane and road on one line. */
const street = (answers: ValueMap, suffix = '') =>
  (
    [
      ['เลขที่ ', 'house_no'],
      ['หมู่ ', 'moo_no'],
      ['หมู่บ้าน ', 'mooban'],
      ['ซ.', 'soi'],
      ['ถ.', 'road'],
    ] as const
  )
    .map(([word, part]) => word + (answers[part + suffix] || '-'))
    .join(', ');

/** The address on the policy, as insurers get it. */
export const getAddress = (answers: ValueMap): string =>
  [street(answers), ...['district', 'amphoe', 'province', 'zipcode'].map((part) => answers[part] || '-')].join(',');

/** The other delivery address up to the road; its places are sent beside it. */
export const getAddressNew = (answers: ValueMap): string => street(answers, '_new');
