import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {toList} from '@/core/forms/given';
import {isPaidStatus} from '@/core/lib/jobs/status';
import type {FormField} from '@/core/types/form';
import {useJobForm} from '@/forms/fields/useJobForm';
import type {CovidAnswers} from './covidAnswers';
import {
  allowedBirthYearsForPlan,
  covidFormPatch,
  initialCovidAnswers,
  type LoadedSale,
  postponedCoverPatch,
} from './covidForm';
import {paidByQrPatch} from './covidPayment';

/**
 * Manages the answers of the application form. For a saved sale, restores the changes that the user has made since.
 * @param onFile called when an image tile is pressed
 */
export function useApplicationForm({defaults, plans, saved}: LoadedSale, onFile: (field: FormField) => void) {
  const initialAnswers = () => ({
    ...initialCovidAnswers(defaults, saved),
    ...(saved && {data_year: allowedBirthYearsForPlan(plans[0], toList(defaults.data_year))}),
  });
  return useJobForm<CovidAnswers>(1, saved?.quo_num ?? '', initialAnswers, {
    onChange: (change, answers) => covidFormPatch(change, answers, toList(defaults.address)),
    onNoOptions: () => openFlashMessage({type: 'warn', header: 'กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน'}),
    onFile,
    updateOutdatedAnswers: (answers) => ({
      ...postponedCoverPatch(answers),
      ...(isPaidStatus(saved?.status) && paidByQrPatch('Pay!', answers)),
    }),
  });
}
