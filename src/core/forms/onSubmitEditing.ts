/**
 * The return key of an input: hands the form in, or moves on to the next input.
 * @param nextRef the name of the next input; nothing happens without one
 */
export function onSubmitEditing(
  nextRef: string | undefined,
  next: {focus(): void} | null | undefined,
  typeNext: string | undefined,
  submit: () => void = () => {},
) {
  if (typeNext === 'submit') submit();
  else if (nextRef && typeNext === 'next') next?.focus();
}
