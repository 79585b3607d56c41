import {amountBeforeVat, cleanAmount} from '@/core/lib/payment/money';
import {filterRowsBy} from '@/core/lib/text/text';
import {juristicPerson, naturalPerson} from '@/forms/fields/holderTypes';
import {blankAnswers, type KeyRule, type LineRules} from './keyRule';

export const DOMESTIC = 'ในประเทศ';

/** Clears the title, last name and ID number, and offers the titles that fit the new holder type. */
export const manualNonMotorHolderTypePatch: KeyRule = ({text, lists}) => ({
  ...blankAnswers('title', 'lastname', 'id_card'),
  data_title: filterRowsBy(lists.data_title, 'type', text),
});

/** Returns a rule that calculates the net premium from the full premium. */
export const netFromFullPremiumRule =
  (net: typeof amountBeforeVat): KeyRule =>
  ({text, value = text}) => ({amount: net(Number(cleanAmount(value)) || 0)});

const transportTypePatch: KeyRule = ({text, lists}) => ({
  ...(text === DOMESTIC ? blankAnswers('departure', 'destination', 'distance') : {departure: 'ไทย', destination: ''}),
  data_location: filterRowsBy(lists.data_location, 'type', text),
});

export const commonRules = {
  amount_inc: netFromFullPremiumRule(amountBeforeVat),
  trans_type: transportTypePatch,
} satisfies LineRules['typed'];

export const holderRules = {
  type_holder: manualNonMotorHolderTypePatch,
  p_region: ({text}) => ({id_card: '', region: text}),
} satisfies LineRules['typed'];

/**
 * Returns a rule that offers titles for persons if the insurance type is `personalInsurance`, otherwise titles for
 * organisations. Switching between persons and organisations clears the ID number.
 */
export const titlesRule =
  (personalInsurance: string): KeyRule =>
  ({text, values, lists}) => ({
    title: '',
    ...((text === personalInsurance) !== (values.type_insure === personalInsurance) && {id_card: ''}),
    data_title: filterRowsBy(lists.data_title, 'type', text === personalInsurance ? naturalPerson : juristicPerson),
  });

/** Returns the documents of the selected insurer. */
export const insurerFilesPatch: KeyRule = ({value, lists}) => ({
  data_file_filter: filterRowsBy(lists.data_file, 'company', value),
});
