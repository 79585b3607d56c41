import {amountBeforeVat, cleanAmount} from '@/core/lib/payment/money';
import {filterRowsBy} from '@/core/lib/text/text';
import {juristicPerson, naturalPerson} from '@/forms/fields/holderKinds';
import {blankAnswers, type KeyRule, type LineRules} from './keyRule';

export const DOMESTIC = 'ในประเทศ';

/** Another kind of holder has other titles. */
export const holderTypePatch: KeyRule = ({text, lists}) => ({
  ...blankAnswers('title', 'lastname', 'id_card'),
  data_title: filterRowsBy(lists.data_title, 'type', text),
});

/** The net premium that follows from the full one. */
export const netPremiumRule =
  (net: typeof amountBeforeVat): KeyRule =>
  ({text, value = text}) => ({amount: net(Number(cleanAmount(value)) || 0)});

const transportTypePatch: KeyRule = ({text, lists}) => ({
  ...(text === DOMESTIC ? blankAnswers('departure', 'destination', 'distance') : {departure: 'ไทย', destination: ''}),
  data_location: filterRowsBy(lists.data_location, 'type', text),
});

export const commonRules = {
  amount_inc: netPremiumRule(amountBeforeVat),
  trans_type: transportTypePatch,
} satisfies LineRules['typed'];

export const holderRules = {
  type_holder: holderTypePatch,
  p_region: ({text}) => ({id_card: '', region: text}),
} satisfies LineRules['typed'];

/**
 * The kind of cover that is for persons; any other one is taken out by a company, a school and the like. The ID number of
 * a person is no tax number, nor the other way round.
 */
export const titlesRule =
  (personal: string): KeyRule =>
  ({text, values, lists}) => ({
    title: '',
    ...((text === personal) !== (values.type_insure === personal) && {id_card: ''}),
    data_title: filterRowsBy(lists.data_title, 'type', text === personal ? naturalPerson : juristicPerson),
  });

/** The papers of the picked insurer. */
export const insurerFilesPatch: KeyRule = ({value, lists}) => ({
  data_file_filter: filterRowsBy(lists.data_file, 'company', value),
});
