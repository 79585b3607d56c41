/**
 * Marks the current step, page, day or option for screen readers. Browsers only support `aria-selected` for a few
 * roles, such as tabs.
 */
export const ariaCurrent = (isPresent?: boolean) => ({'aria-current': isPresent});
