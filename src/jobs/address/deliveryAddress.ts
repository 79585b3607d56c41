import {convertStrToFormat} from '@/core/lib/text/formats';
import type {ProfileAddress} from '@/core/records/job';
import type {DeliveryAddress} from '@/core/records/payment';
import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {addressLists, type PostalTable} from '@/forms/fields/address';

/** The delivery option for an address that differs from the one on the policy. */
export const anotherAddress = 'ที่อยู่ใหม่';

/**
 * Returns the initial delivery address: the user's own name, phone number and address. Returns an empty object if the
 * delivery address already contains an answer, so that nothing is overwritten.
 */
export function deliveryPatchFromProfileIfEmpty(
  addressRef: 'address_new' | 'house_no_new',
  answers: ValueMap,
  table: PostalTable,
): ValueMap {
  const profile: ProfileAddress = answers.profile ?? {};
  const initialAnswers: DeliveryAddress = {
    [addressRef]: profile.address ?? '',
    // Some jobs only contain these two places as `province_profile` and `district_profile`.
    province_new: profile.province || profile.province_profile || '',
    amphoe_new: profile.city ?? '',
    district_new: profile.district || profile.district_profile || '',
    zipcode_new: profile.postcode ?? '',
    name_new: sessionStore.fullname,
    tel_new: convertStrToFormat(sessionStore.tel, 'phone_number'),
  };
  return Object.keys(initialAnswers).some((key) => answers[key])
    ? {}
    : {...initialAnswers, ...addressLists(table, initialAnswers, '_new')};
}
