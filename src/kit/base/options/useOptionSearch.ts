import {useMemo, useState} from 'react';
import {toList} from '@/core/forms/given';
import {stripSeparators} from '@/core/lib/text/digits';
import {isRange, textCheckFormat} from '@/core/lib/text/formats';
import {normalizeThaiText} from '@/core/lib/text/text';
import type {FieldOption, FormField} from '@/core/types/form';

/**
 * Returns the options whose label contains a text. At the start of a label, spaces, dashes and commas can be omitted:
 * "500000" finds "500,000".
 */
function filterByText(options: readonly FieldOption[], labelKey: string, text: string) {
  const searchText = text.toLowerCase();
  const compactText = stripSeparators(searchText);
  return options.filter((option) => {
    const label = normalizeThaiText(String(option[labelKey] ?? '')).toLowerCase();
    return label.includes(searchText) || (compactText !== '' && stripSeparators(label).startsWith(compactText));
  });
}

/** Manages an option sheet: the field for which it was opened, the options of the field, and the search. */
export function useOptionSearch() {
  const [{field, options}, setOpened] = useState<{field: FormField; options: readonly FieldOption[]}>({
    field: {},
    options: [],
  });
  const [isOpen, setIsOpen] = useState(false);
  const [query, setQuery] = useState('');
  const labelKey = field.labelKey || 'label';
  const valueKey = field.valueKey || 'value';

  const searchText = normalizeThaiText(query);
  // A new option's value is cleaned like a typed answer, for example by removing the commas from an amount. A range
  // such as 15,000-20,000 stays as it is.
  const newValue = isRange(searchText) ? searchText : textCheckFormat(field.ref ?? '', searchText, field);

  const visibleOptions = useMemo(
    () => (searchText ? filterByText(options, labelKey, searchText) : options),
    [options, labelKey, searchText],
  );

  return {
    field,
    labelKey,
    valueKey,
    visibleOptions,
    query,
    search: setQuery,
    /** The typed text as a new option, if the field accepts it. */
    newOption: newValue && field.addon ? ({[labelKey]: newValue, [valueKey]: newValue} as FieldOption) : undefined,
    isOpen,
    /** Opens the sheet for a field. Does nothing if the field has no options. */
    open(nextField: FormField, nextOptions?: readonly FieldOption[]) {
      const list = toList(nextOptions);
      if (!list.length) return;
      setOpened({field: nextField, options: list});
      setIsOpen(true);
    },
    close() {
      setIsOpen(false);
      setQuery('');
    },
  };
}
