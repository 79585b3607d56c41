import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {isSet} from '@/core/forms/given';
import {parseBaht} from '@/core/lib/payment/figures';
import type {RenewalItem} from '@/core/records/renewal';
import {sessionStore} from '@/core/session/sessionStore';
import {FormDraft} from '@/forms/fields/FormDraft';
import type {FieldChange, FormScreen} from '@/forms/fields/useFormScreen';
import {useSaveOnLeave} from '@/forms/fields/useSaveOnLeave';
import {parseCoverClass} from '@/forms/motor/offerQuotationBody';
import {useQuotationOptionsForm} from '@/forms/motor/useQuotationOptionsForm';
import {
  buildRenewal,
  classText,
  GARAGE,
  isOfferSwitch,
  NO_OTHER_OFFER,
  offersFingerprint,
  type RenewalAnswers,
} from './renewal';

/** Whether the user can select the class of cover: if the expiring policy's is unknown, and there are options. */
export const canChooseCoverClass = ({oldDetail, data_type_company}: RenewalItem) =>
  !isSet(oldDetail) && Boolean(data_type_company?.length);

/** Returns how a new answer changes the selected offer and the class of cover. */
function offerPatch(item: RenewalItem, {ref, value}: FieldChange, values: RenewalAnswers): RenewalAnswers | undefined {
  // Deselects the `muangthai_change` offer if the selected class of cover doesn't include repairs at a garage, as the
  // offer requires them.
  if (ref === 'type_ins') return parseCoverClass(value).repair_type === GARAGE ? undefined : {muangthai_change: false};
  if (!isOfferSwitch(ref)) return undefined;

  const chosen = {...NO_OTHER_OFFER, [ref]: value};
  const offer = buildRenewal(item, chosen);
  const isClassChosen = values.type_ins !== classText(buildRenewal(item, {...values, type_ins: ''}));
  // Keeps the class of cover that the user has selected, unless the new offer specifies one.
  if (isClassChosen && !offer.hasOwnClass) return chosen;
  return {...chosen, type_ins: canChooseCoverClass(item) ? classText(offer) : ''};
}

/** Manages the form of a renewal. Restores the answers of the previous visit, unless the offers have changed since. */
export function useRenewalForm(props: ScreenProps, item: RenewalItem): FormScreen<RenewalAnswers> {
  const [draft] = useState(() => new FormDraft(offersFingerprint(item), item.quo_num));
  const initialAnswers: RenewalAnswers = {
    cuscode: sessionStore.cuscode,
    data_type_company: item.data_type_company,
    type_ins: canChooseCoverClass(item) ? classText(item) : '',
    ...NO_OTHER_OFFER,
    ...draft.changes,
  };
  const screen = useQuotationOptionsForm(props, initialAnswers, {
    getCar(values) {
      const {type, no_car} = buildRenewal(item, values);
      return {type, no_car};
    },
    // If the selected offer doesn't specify a maximum (`null` or 0), that of the expiring policy (`item`) applies.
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
