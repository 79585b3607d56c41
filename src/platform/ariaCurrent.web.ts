/**
 * Returns the prop that marks the current step, page, day or option for screen readers. Uses `aria-current`, as
 * browsers only support `aria-selected` for a few roles, such as tabs.
 */
export const ariaCurrent = (isPresent?: boolean) => ({'aria-current': isPresent});
