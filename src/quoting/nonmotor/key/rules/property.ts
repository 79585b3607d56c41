import {filterRowsBy, uniqueKey} from '@/core/lib/text/text';
import type {KeyLists} from '@/core/records/nonMotor';
import type {ValueMap} from '@/core/types/form';
import {blankAnswers, type KeyAnswer, type KeyRule, type LineRules} from './keyRule';

const COMMERCIAL = 'พาณิชย์';

/**
 * The use of the building (residential or commercial) and the building types to choose from, keyed by type of fire
 * insurance. For general fire insurance, the user selects the use.
 */
const buildingsByCover: Record<string, [detail: string, types: (lists: KeyLists) => unknown]> = {
  ประกันอัคคีภัยบ้านอยู่อาศัย: ['อยู่อาศัย', ({data_type}) => data_type],
  ประกันอัคคีภัยSME: [COMMERCIAL, ({data_type_sme}) => data_type_sme],
  ประกันอัคคีภัยทั่วไป: ['', () => []],
};

const coverPatch: KeyRule = ({text, lists}) => {
  const [detail_type, types] = buildingsByCover[text] ?? [];
  return {type: '', ...(types && {detail_type, data_type: types(lists)})};
};

/**
 * Returns the values that change when the user selects a sub-district. If the insurer refuses buildings in the
 * district, the user has to select another district.
 */
function subDistrictPatch({option, values, lists}: KeyAnswer): ValueMap {
  const isRefused = filterRowsBy(lists.data_reject_home, 'district', option?.amphoe).some(
    ({company}) => company === values.company,
  );
  return isRefused
    ? {dont_reject: false, ...blankAnswers('amphoe', 'district', 'zipcode')}
    : {dont_reject: true, district: option?.district, zipcode: option?.zipcode};
}

/** Form rules for home and property insurance. */
export const propertyRules: LineRules = {
  picked: {
    type_insure: coverPatch,
    detail_type: ({value, lists}) => ({
      type: '',
      data_type: value === COMMERCIAL ? lists.data_type_sme : lists.data_type,
    }),
    type: ({text, lists}) => ({area: '', data_area: text === 'คอนโด' ? lists.data_area_condo : lists.data_area}),
    // The new insurer may refuse buildings in the selected district, so the user has to select the district again.
    company: () => blankAnswers('amphoe', 'district', 'zipcode'),
    province: ({value, lists}) => ({
      ...blankAnswers('amphoe', 'district', 'zipcode'),
      data_amphoe: uniqueKey('amphoe', filterRowsBy(lists.arr_address, 'province', value)),
    }),
    amphoe: ({option, lists}) => ({
      ...blankAnswers('district', 'zipcode'),
      amphoe: option?.amphoe,
      // Filtered by code, as other provinces have districts of the same name.
      data_district: uniqueKey('district', filterRowsBy(lists.arr_address, 'amphoe_code', option?.amphoe_code)),
    }),
    district: subDistrictPatch,
  },
};
