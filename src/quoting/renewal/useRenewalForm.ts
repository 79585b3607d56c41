import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {isSet} from '@/core/forms/given';
import {parseBaht} from '@/core/lib/payment/figures';
import type {RenewalItem} from '@/core/records/renewal';
import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {FormDraft} from '@/forms/fields/FormDraft';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {useSaveOnLeave} from '@/forms/fields/useSaveOnLeave';
import {parseCoverClass} from '@/forms/motor/offerQuotationBody';
import {useOfferForm} from '@/forms/motor/useOfferForm';
import {buildRenewal, classText, GARAGE, isOfferSwitch, NO_OTHER_OFFER, offersKey} from './renewal';

/** Whether a motor renewal asks for the class of cover: it isn't known yet, and there are classes to choose from. */
export const needsClassChoice = ({oldDetail, data_type_company}: RenewalItem) =>
  !isSet(oldDetail) && Boolean(data_type_company?.length);

/** Returns how a new answer changes the selected offer and the class of cover. */
function offerPatch(item: RenewalItem, {ref, value}: FieldChange, values: ValueMap): ValueMap | undefined {
  // The offer that `muangthai_change` selects is only valid for repairs at garages. It is deselected when the user
  // selects a class of cover without such repairs.
  if (ref === 'type_ins') return parseCoverClass(value).repair_type === GARAGE ? undefined : {muangthai_change: false};
  if (!isOfferSwitch(ref)) return undefined;

  const chosen = {...NO_OTHER_OFFER, [ref]: value};
  const offer = buildRenewal(item, chosen);
  const isClassChosen = values.type_ins !== classText(buildRenewal(item, {...values, type_ins: ''}));
  // A class that the user has selected stays, unless the offer specifies a class.
  if (isClassChosen && !offer.hasOwnClass) return chosen;
  return {...chosen, type_ins: needsClassChoice(item) ? classText(offer) : ''};
}

/** The form of a renewal. Its answers are restored on the next visit, unless the offers have changed. */
export function useRenewalForm(props: ScreenProps, item: RenewalItem) {
  const [draft] = useState(() => new FormDraft(offersKey(item), item.quo_num));
  const initialAnswers = {
    cuscode: sessionStore.cuscode,
    data_type_company: item.data_type_company,
    type_ins: needsClassChoice(item) ? classText(item) : '',
    ...NO_OTHER_OFFER,
    ...draft.changes,
  };
  const screen = useOfferForm(props, initialAnswers, {
    getCar(values) {
      const {type, no_car} = buildRenewal(item, values);
      return {type, no_car};
    },
    // If the maximum of the selected offer is `null` or 0, that of `item` applies.
    getMaxInstalments: (values) =>
      parseBaht(buildRenewal(item, values).type_pay_campaign) || parseBaht(item.type_pay_campaign),
    offerKey(values) {
      const {type, no_car, canPayByInstalments} = buildRenewal(item, values);
      return [type, no_car, canPayByInstalments].join();
    },
    onChange: (change, values) => offerPatch(item, change, values),
  });

  useSaveOnLeave(screen.getLatest, draft.store);
  return screen;
}
