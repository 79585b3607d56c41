/*
 * Keeps the chosen package, the typed sum and two dialogs together for a screen that lists
 * packages. Opening stores the package; confirming combines it with the sum and picks the next
 * step. The caller has to render the returned dialog, since open works through a ref that is empty
 * until then.
 */
import {useRef, useState} from 'react';
import type {TypedCustomer} from '@/core/navigation/routes';
import type {LifePackageSet} from '@/core/records/life';
import {ModalForm, type ModalFormHandle} from '@/dialogs/modals/life/ModalForm';
import {ModalLineContact, type ModalLineContactHandle} from '@/dialogs/modals/ModalLineContact';
import {FormFields} from '@/forms/fields/FormFields';
import {input, phonePad, requiredForm} from '@/forms/fields/fields';
import {isTextAllowed} from '@/forms/fields/typedText';
import {type FieldChange, useFormScreen} from '@/forms/fields/useFormScreen';
import {openPackage} from '../packages/PackageList';
import {packageWithSum} from '../packages/sumInsured';

const budgetForm = requiredForm(
  input(0, 'budgetInsur', 'ทุนประกัน', {
    placeholder: 'ระบุทุนประกันที่ต้องการ',
    format: 'money',
    inputProp: phonePad,
  }),
);

/**
 * Returning undefined stores the typed text, and false refuses it.
 */
const refuseLetters = ({field, value}: FieldChange) => (isTextAllowed(field, String(value), true) ? undefined : false);

/**
 * Returns a dialog for entering the sum insured of a package, and a function that opens the dialog. If the package is
 * sold with that sum, it opens next. Otherwise, another dialog refers the user to the staff.
 */
export function useSumInsuredDialog(typedCustomer: TypedCustomer) {
  const budget = useRef<ModalFormHandle>(null);
  const staff = useRef<ModalLineContactHandle>(null);
  const [item, setItem] = useState<LifePackageSet>();
  // Lives as long as the calling screen and is not reset on opening, so the last sum is offered
  // again for the next package.
  const form = useFormScreen({budgetInsur: ''}, {onChange: refuseLetters});

  const close = () => budget.current?.closeModal();
  const confirm = () => {
    close();
    // Reads the latest answer when the user confirms. With a range of 200,000 to 900,000, a sum of
    // 500000 gives a completed package, while 900001 gives none and leads to the staff.
    const completed = item && packageWithSum(item, form.getLatest().budgetInsur);
    if (completed) openPackage(completed, typedCustomer);
    else staff.current?.openModal();
  };

  return {
    open(selected: LifePackageSet) {
      // The confirm step takes the package from this state, so it has to be set whenever the
      // dialog opens, or the sum would be applied to the previous choice.
      setItem(selected);
      budget.current?.openModal();
    },
    dialog: (
      <>
        <ModalForm
          ref={budget}
          state={{company_name: item?.main.company, disabled: !form.hasAnswers(['budgetInsur'])}}
          renderForm={() => <FormFields form={budgetForm} screen={form} />}
          close={close}
          onRoute={confirm}
        />
        <ModalLineContact ref={staff} />
      </>
    ),
  };
}
