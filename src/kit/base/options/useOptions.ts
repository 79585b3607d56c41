import {useMemo, useState} from 'react';
import {listOf} from '@/core/forms/given';
import {isRange, textCheckFormat} from '@/core/lib/text/formats';
import type {FieldOption, FormField} from '@/core/types/form';

/** The options of the field for which an option sheet was opened, and the search among them. */
export function useOptions() {
  const [{field, options}, setOpened] = useState<{field: FormField; options: readonly FieldOption[]}>({
    field: {},
    options: [],
  });
  const [isOpen, setIsOpen] = useState(false);
  const [query, setQuery] = useState('');
  const labelKey = field.labelKey || 'label';
  const valueKey = field.valueKey || 'value';

  const sought = query.trim();
  // An amount is added as the number that it shows.
  const added = isRange(sought) ? sought : textCheckFormat(field.ref ?? '', sought, field);

  const shown = useMemo(() => {
    const searched = sought.toLowerCase();
    if (!searched) return options;
    return options.filter((option) =>
      String(option[labelKey] ?? '')
        .toLowerCase()
        .includes(searched),
    );
  }, [options, labelKey, sought]);

  return {
    field,
    labelKey,
    valueKey,
    shown,
    query,
    search: setQuery,
    /** What the user may add in place of a listed option. */
    newOption: added && field.addon ? ({[labelKey]: added, [valueKey]: added} as FieldOption) : undefined,
    isOpen,
    /** A field without options opens nothing. */
    open(nextField: FormField, nextOptions?: readonly FieldOption[]) {
      const given = listOf(nextOptions);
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
