/** What a screen reader says of the present one among steps, pages, days or options. */
export const ariaCurrent = (isPresent?: boolean) => ({'aria-selected': isPresent});
