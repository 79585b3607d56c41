/** Returns the prop that marks the current step, page, day or option for screen readers. */
export const ariaCurrent = (isPresent?: boolean) => ({'aria-selected': isPresent});
