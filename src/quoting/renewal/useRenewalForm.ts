import {useCallback} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {isSet} from '@/core/forms/given';
import {parseBaht} from '@/core/lib/payment/figures';
import type {RenewalItem} from '@/core/records/renewal';
import {getBegunJob} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {useSaveOnLeave} from '@/forms/fields/useSaveOnLeave';
import {classOf} from '@/forms/motor/offerRequest';
import {useOfferForm} from '@/forms/motor/useOfferForm';
import {classText, GARAGE, isOfferSwitch, NO_OTHER_OFFER, offersKey, renewalOf} from './renewal';

/** Whether the user selects the class of cover. Of most renewals it is known what the policy covers. */
export const asksForClass = ({oldDetail, data_type_company}: RenewalItem) =>
  !isSet(oldDetail) && Boolean(data_type_company?.length);

/** Returns what changes in the choice among the offers, and with it in the class of cover. */
function offerChange(item: RenewalItem, {ref, value}: FieldChange, values: ValueMap): ValueMap | undefined {
  // The offer of this switch is for repairs at garages only.
  if (ref === 'type_ins') return classOf(value).repair_type === GARAGE ? undefined : {muangthai_change: false};
  if (!isOfferSwitch(ref)) return undefined;

  const chosen = {...NO_OTHER_OFFER, [ref]: value};
  const offer = renewalOf(item, chosen);
  const isClassChosen = values.type_ins !== classText(renewalOf(item, {...values, type_ins: ''}));
  // A class that the user has selected stays, unless the offer is for a class of its own.
  if (isClassChosen && !offer.namesClass) return chosen;
  return {...chosen, type_ins: asksForClass(item) ? classText(offer) : ''};
}

/** The form of a renewal. Its answers are restored on the next visit, as long as the insurers' offers are the same. */
export function useRenewalForm(props: ScreenProps, item: RenewalItem) {
  const {forms} = getBegunJob(item.quo_num);
  const offers = offersKey(item);
  const initialAnswers = {
    cuscode: sessionStore.cuscode,
    data_type_company: item.data_type_company,
    type_ins: asksForClass(item) ? classText(item) : '',
    ...NO_OTHER_OFFER,
    ...forms[offers],
  };
  const screen = useOfferForm(props, initialAnswers, {
    getCar(values) {
      const {type, no_car} = renewalOf(item, values);
      return {type, no_car};
    },
    // An offer without a limit of its own may have `null` here, which overlays the renewal's limit.
    getMaxInstalments: (values) =>
      parseBaht(renewalOf(item, values).type_pay_campaign) || parseBaht(item.type_pay_campaign),
    offerKey(values) {
      const {type, no_car, takesInstalments} = renewalOf(item, values);
      return [type, no_car, takesInstalments].join();
    },
    onChange: (change, values) => offerChange(item, change, values),
  });

  const storeAnswers = useCallback(
    (answers: ValueMap) => {
      forms[offers] = answers;
    },
    [forms, offers],
  );
  useSaveOnLeave(screen.getLatest, storeAnswers);
  return screen;
}
