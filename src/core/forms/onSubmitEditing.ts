/**
 * Handles the return key in a text input: submits the form or focuses the next input, depending on `typeNext`.
 * @param nextRef the `ref` of the next field. If it is missing, the focus doesn't move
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
