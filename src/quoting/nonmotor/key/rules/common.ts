import {amountBeforeVat, cleanAmount} from '@/core/lib/payment/money';
import {filterRowsBy} from '@/core/lib/text/text';
import {juristicPerson, naturalPerson} from '@/forms/fields/holderTypes';
import {emptied, type KeyRule, type LineRules} from './keyRule';

export const DOMESTIC = 'ในประเทศ';

/** Another kind of holder has other titles. */
export const holderKind: KeyRule = ({text, lists}) => ({
  ...emptied('title', 'lastname', 'id_card'),
  data_title: filterRowsBy(lists.data_title, 'type', text),
});

/** The net premium that follows from the full one. */
export const netPremium =
  (net: typeof amountBeforeVat): KeyRule =>
  ({text, value = text}) => ({amount: net(Number(cleanAmount(value)) || 0)});

const transportRoute: KeyRule = ({text, lists}) => ({
  ...(text === DOMESTIC ? emptied('departure', 'destination', 'distance') : {departure: 'ไทย', destination: ''}),
  data_location: filterRowsBy(lists.data_location, 'type', text),
});

export const everyLine = {
  amount_inc: netPremium(amountBeforeVat),
  trans_type: transportRoute,
} satisfies LineRules['typed'];

export const everyHolder = {
  type_holder: holderKind,
  p_region: ({text}) => ({id_card: '', region: text}),
} satisfies LineRules['typed'];

/**
 * The kind of cover that is for persons; any other one is taken out by a company, a school and the like. The ID number of
 * a person is no tax number, nor the other way round.
 */
export const titlesByCover =
  (personal: string): KeyRule =>
  ({text, values, lists}) => ({
    title: '',
    ...((text === personal) !== (values.type_insure === personal) && {id_card: ''}),
    data_title: filterRowsBy(lists.data_title, 'type', text === personal ? naturalPerson : juristicPerson),
  });

/** The papers of the picked insurer. */
export const insurerFiles: KeyRule = ({value, lists}) => ({
  data_file_filter: filterRowsBy(lists.data_file, 'company', value),
});
