import {useMemo, useState} from 'react';
import {toList} from '@/core/forms/given';
import {stripSeparators} from '@/core/lib/text/digits';
import {isRange, textCheckFormat} from '@/core/lib/text/formats';
import {normalizeText} from '@/core/lib/text/text';
import type {FieldOption, FormField} from '@/core/types/form';

/**
 * The options in whose label a text occurs, or that begin with it but for blanks, dashes and commas: "500000" finds
 * 500,000.
 */
function filterByText(options: readonly FieldOption[], labelKey: string, text: string) {
  const sought = text.toLowerCase();
  const code = stripSeparators(sought);
  return options.filter((option) => {
    const label = normalizeText(String(option[labelKey] ?? '')).toLowerCase();
    return label.includes(sought) || (code !== '' && stripSeparators(label).startsWith(code));
  });
}

/** The options of the field for which an option sheet was opened, and the search among them. */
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
  // An amount is added as the number that it shows.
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
    /** What the user may add in place of a listed option. */
    newOption: added && field.addon ? ({[labelKey]: added, [valueKey]: added} as FieldOption) : undefined,
    isOpen,
    /** A field without options opens nothing. */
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
