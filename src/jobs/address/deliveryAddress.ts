import {convertStrToFormat} from '@/core/lib/text/formats';
import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {addressLists, type PostalTable} from '@/forms/fields/address';

/** The delivery choice by which the policy goes to another address than the one on it. */
export const anotherAddress = 'ที่อยู่ใหม่';

/**
 * With what the other delivery address starts: the user's own, as the job's `profile` tells it. Once something is
 * written there it stays, however often the user changes between the two addresses.
 */
export function deliveryAddressPatch(
  house: 'address_new' | 'house_no_new',
  answers: ValueMap,
  table: PostalTable,
): ValueMap {
  const profile: ValueMap = answers.profile ?? {};
  const start = {
    [house]: profile.address ?? '',
    // Some jobs call the places by longer names.
    province_new: profile.province ?? profile.province_profile ?? '',
    amphoe_new: profile.city ?? '',
    district_new: profile.district ?? profile.district_profile ?? '',
    zipcode_new: profile.postcode ?? '',
    name_new: sessionStore.fullname,
    tel_new: convertStrToFormat(sessionStore.tel, 'phone_number'),
  };
  return Object.keys(start).some((key) => answers[key]) ? {} : {...start, ...addressLists(table, start, '_new')};
}
