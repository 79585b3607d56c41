import type {ScreenProps} from '@/components/screen/screenWrapper';
import type {ValueMap} from '@/core/types/form';
import {type FieldChange, type FormScreen, useFormScreen} from '@/forms/fields/useFormScreen';
import {data_installments} from '@/forms/payment/payment';
import {HIDDEN_INSTALMENTS, type InstalmentTableOptions, useInstalmentTable} from '@/forms/payment/useInstalmentTable';

interface OfferFormOptions extends Pick<InstalmentTableOptions, 'carOf' | 'mostOf'> {
  /** What the choice of instalments was made for. With anything else it is taken back. */
  madeFor(values: ValueMap): readonly unknown[];
  /** Gives what else changes with an answer, to be laid over it; `false` refuses it. */
  onChange?(change: FieldChange, values: ValueMap): ValueMap | false | undefined;
}

/** How an insurer's offer for a car becomes a quotation: with compulsory cover, a discount, instalments. */
export function useOfferForm(props: ScreenProps, start: ValueMap, options: OfferFormOptions): FormScreen {
  const {madeFor, onChange, ...table} = options;
  const changeInstalments = useInstalmentTable(props, {...table, keepsCondition: true});
  const screen: FormScreen = useFormScreen(
    {prb: 'yes', discount: '', ...HIDDEN_INSTALMENTS, data_install: data_installments, ...start},
    {
      stores: 'value',
      onChange(change, values) {
        const {ref, value} = change;
        const patch = onChange?.(change, values) ?? changeInstalments(change, values, screen);
        if (patch === false) return false;
        const next = {...values, [ref]: value, ...patch};
        const field = {};
        // Another offer may allow fewer instalments than were chosen.
        if (String(madeFor(next)) === String(madeFor(values)))
          return {...patch, ...changeInstalments({ref: 'type_pay', value: next.type_pay, field}, next, screen)};
        // Also when the server is still asked on which conditions they can be had.
        return {...patch, ...changeInstalments({ref: 'show_ins', value: 'no', field}, next, screen)};
      },
    },
  );
  return screen;
}
