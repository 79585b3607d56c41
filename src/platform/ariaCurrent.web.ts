/**
 * Marks the current step, page, day or option for screen readers. Browsers only support `aria-selected` for tabs and
 * for the options of a list box.
 */
export const ariaCurrent = (isPresent?: boolean) => ({'aria-current': isPresent});
