import {useMemo, useState} from 'react';
import {toList} from '@/core/forms/given';
import {stripSeparators} from '@/core/lib/text/digits';
import {isRange, textCheckFormat} from '@/core/lib/text/formats';
import {normalizeText} from '@/core/lib/text/text';
import type {FieldOption, FormField} from '@/core/types/form';

/**
 * Returns the options whose label contains a text, or starts with it if spaces, dashes and commas are ignored: "500000"
 * finds "500,000".
 */
function filterByText(options: readonly FieldOption[], labelKey: string, text: string) {
  const sought = text.toLowerCase();
  const code = stripSeparators(sought);
  return options.filter((option) => {
    const label = normalizeText(String(option[labelKey] ?? '')).toLowerCase();
    return label.includes(sought) || (code !== '' && stripSeparators(label).startsWith(code));
  });
}

/** State of an option sheet: the field for which it was opened, the options of the field, and the search. */
export function useOptionSearch() {
  const [{field, options}, setOpened] = useState<{field: FormField; options: readonly FieldOption[]}>({
    field: {},
    options: [],
  });
  const [isOpen, setIsOpen] = useState(false);
  const [query, setQuery] = useState('');
  const labelKey = field.labelKey || 'label';
  const valueKey = field.valueKey || 'value';

  const sought = normalizeText(query);
  // An option that the user adds is stored like a typed answer, for example an amount without its commas. A range such
  // as 15,000-20,000 is stored as typed.
  const added = isRange(sought) ? sought : textCheckFormat(field.ref ?? '', sought, field);

  const shown = useMemo(
    () => (sought ? filterByText(options, labelKey, sought) : options),
    [options, labelKey, sought],
  );

  return {
    field,
    labelKey,
    valueKey,
    shown,
    query,
    search: setQuery,
    /**
     * The option that the user can add instead of picking a listed one. `undefined` if the field doesn't allow that, or
     * if the typed text contains nothing that the field accepts.
     */
    newOption: added && field.addon ? ({[labelKey]: added, [valueKey]: added} as FieldOption) : undefined,
    isOpen,
    /** Opens the sheet for a field. Does nothing if the field has no options. */
    open(nextField: FormField, nextOptions?: readonly FieldOption[]) {
      const given = toList(nextOptions);
      if (!given.length) return;
      setOpened({field: nextField, options: given});
      setIsOpen(true);
    },
    close() {
      setIsOpen(false);
      setQuery('');
    },
  };
}
