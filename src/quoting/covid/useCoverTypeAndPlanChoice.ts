import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {toList} from '@/core/forms/given';
import type {CovidPlan} from '@/core/records/covid';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import type {CovidAnswers} from './covidAnswers';
import {allowedBirthYearsForPlan, coverDates, isOutsideAges, type LoadedSale} from './covidForm';

const warn = (header: string) => openFlashMessage({type: 'warn', header});

/**
 * Manages the selected type of cover (COVID or vaccine allergy) and the selected plan. Neither can be changed once the
 * application has been saved.
 */
export function useCoverTypeAndPlanChoice({defaults, plans, saved}: LoadedSale, form: FormScreen<CovidAnswers>) {
  const {values, getLatest, set} = form;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [plan, setPlan] = useState(saved && plans[0]);
  const years = toList(defaults.data_year);
  const offered = saved ? plans : plans.filter(({typecovid}) => typecovid === values.typecovid);

  const selectPlan = (selected: CovidPlan) => {
    const isWrongAge = isOutsideAges(selected, years, getLatest().birth_year);
    if (isWrongAge) warn('กรุณาระบุปีเกิดใหม่');
    setPlan(selected);
    set({data_year: allowedBirthYearsForPlan(selected, years), ...(isWrongAge && {birth_year: ''})});
  };
  const deselectPlan = () => {
    setPlan(undefined);
    set({isCheck: false, data_year: years});
  };

  return {
    plan,
    offered,
    /** Selects or deselects a plan. The user has to deselect the selected plan before selecting another one. */
    pressPlan(index: number) {
      if (!plan) selectPlan(offered[index]);
      else if (values.quo_num) warn('เมื่อบันทึกไม่สามารถเปลี่ยนกรมธรรม์ได้');
      else if (offered[index] === plan) deselectPlan();
    },
    changeType(typecovid: string) {
      if (values.quo_num) return warn('เมื่อบันทึก ไม่สามารถเปลี่ยนกรมธรรม์ได้');
      deselectPlan();
      set({typecovid, ...coverDates()});
      navigation.setParams({header: typecovid});
    },
  };
}
