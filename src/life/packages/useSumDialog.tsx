import {useRef, useState} from 'react';
import type {LifePackageSet} from '@/core/records/life';
import {ModalInsuranceSum, type ModalInsuranceSumHandle} from '@/dialogs/modals/life/ModalInsuranceSum';
import {FormFields} from '@/forms/fields/FormFields';
import {type FieldChange, useFormScreen} from '@/forms/fields/useFormScreen';
import {form_sum_insured} from '@/forms/life/lifePackage';
import {canBecomeSum, formatBounds, isSumWithinBounds, withSum} from './sumInsured';

export interface SumDialogOptions {
  /** Whether the text field rejects letters, and sums above the maximum. */
  refusesInvalidTyping: boolean;
  /** Whether the message about an invalid sum disappears when the user changes the sum. */
  clearsErrorOnTyping: boolean;
}

/**
 * Returns a dialog for entering the sum insured of a package, and a function that opens the dialog. When the user
 * submits a valid sum, `onSubmit` is called with a copy of the package that contains this sum.
 */
export function useSumDialog(
  {refusesInvalidTyping, clearsErrorOnTyping}: SumDialogOptions,
  onSubmit: (completed: LifePackageSet) => void,
) {
  const dialog = useRef<ModalInsuranceSumHandle>(null);
  const [bounds, setBounds] = useState<LifePackageSet['main']>({});
  const [isInvalid, setInvalid] = useState(false);

  const onChange = ({value}: FieldChange, {sum_insured}: {sum_insured: string}) => {
    const typed = String(value);
    // Deleting the last digits is always allowed, as the sum may have been entered for a package with a higher maximum.
    const isDeleting = sum_insured.startsWith(typed);
    if (refusesInvalidTyping && !isDeleting && !canBecomeSum(typed, bounds)) return false;
    if (clearsErrorOnTyping) setInvalid(false);
    return undefined;
  };
  const form = useFormScreen({sum_insured: ''}, {onChange});

  const submit = (item: LifePackageSet) => {
    const {sum_insured} = form.getLatest();
    if (!isSumWithinBounds(sum_insured, bounds)) return setInvalid(true);
    dialog.current?.closeModal();
    onSubmit(withSum(item, sum_insured));
  };

  return {
    open(item: LifePackageSet) {
      setBounds(item.main);
      setInvalid(false);
      dialog.current?.openModal(...formatBounds(item.main), item);
    },
    dialog: (
      <ModalInsuranceSum
        ref={dialog}
        renderForm={() => <FormFields form={form_sum_insured} screen={form} />}
        isFail={isInvalid}
        onSubmit={submit}
      />
    ),
  };
}
