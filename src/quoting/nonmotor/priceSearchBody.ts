import {journeyRules, type ServerFormRules} from '@/core/forms/serverRules';
import {birthDateAndAge, journeyPeriod} from '@/core/lib/jobs/searchDates';
import {filterRowsBy, uniqueKey} from '@/core/lib/text/text';
import type {PostalRecord} from '@/core/records/job';
import type {ComparedFlow, SearchCriteria} from '@/core/records/nonMotor';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';

/**
 * Returns the values that change when the user selects an option. A new province clears the district (`amphoe`) and the
 * sub-district (`district`), and a new district clears the sub-district.
 */
function pickedOptionPatch({ref = ''}: FormField, option: FieldOption, places: readonly PostalRecord[]): ValueMap {
  switch (ref) {
    case 'province':
      return {
        province: option.value,
        data_amphoes: uniqueKey('amphoe', filterRowsBy(places, 'province', option.value)),
        data_districts: [],
        amphoe: '',
        district: '',
        zipcode: '',
      };
    case 'amphoe':
      return {
        amphoe: option.amphoe,
        data_districts: uniqueKey('district', filterRowsBy(places, 'amphoe_code', option.amphoe_code)),
        district: '',
        zipcode: '',
      };
    case 'district':
      return {district: option.district, zipcode: option.zipcode};
    default:
      return {[ref]: option.value};
  }
}

/**
 * Returns the rules for storing answers in the search form. For travel insurance, typed answers are also passed to the
 * server's handler, which can change other answers.
 */
export const searchRules = (flow: ComparedFlow): ServerFormRules => ({
  ...(flow === 'TRAVEL' && journeyRules),
  anyLength: true,
  onPick: (field, option, _values, {places}) => pickedOptionPatch(field, option, places as readonly PostalRecord[]),
});

const pickInsuredValues = (values: SearchCriteria): SearchCriteria => ({
  personal: values.personal,
  type_personal: values.type_personal,
  tunprakun: values.tunprakun,
  carreer: values.carreer,
  med: values.med,
  hap: values.hap,
  funeral_fee: values.funeral_fee,
  birth_year: values.birth_year,
  birth_month: values.birth_month,
  birth_day: values.birth_day,
});

const pickBuildingValues = (values: SearchCriteria): SearchCriteria => ({
  area: values.area,
  assured_insurance_capital1: values.assured_insurance_capital1,
  detail_type: values.detail_type,
  material_type: values.material_type,
  type: values.type,
  waranty: values.waranty,
});

/**
 * Returns the body of a price request.
 * @param values all values of the form, including initial values that no field shows
 * @param answers the answers to the visible fields
 */
export function priceSearchBody(
  flow: ComparedFlow,
  header: string,
  values: ValueMap,
  answers: ValueMap,
  now?: Date,
): SearchCriteria {
  const line: SearchCriteria = {flow, iconType: header};
  switch (flow) {
    case 'PA':
    case 'HEALTH':
      return {...pickInsuredValues(values), ...birthDateAndAge(values, now), ...line};
    case 'TRAVEL':
      return {...answers, ...line, ...journeyPeriod(values)};
    case 'HOME':
      return {...answers, ...pickBuildingValues(values), ...line};
    default:
      return {...answers, ...line};
  }
}
