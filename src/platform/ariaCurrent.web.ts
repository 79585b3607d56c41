/** A browser takes `aria-selected` from tabs and the options of a list box only. */
export const ariaCurrent = (isPresent?: boolean) => ({'aria-current': isPresent});
