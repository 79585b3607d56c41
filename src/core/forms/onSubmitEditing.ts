import {Keyboard} from 'react-native';

/**
 * Handles the return key in a text input: submits the form or focuses the next input, depending on `typeNext`.
 * @param nextRef the `ref` of the next field. If it is missing, the focus doesn't move
 * @param next the text input of the next field. If the field has none, the keyboard closes
 */
export function onSubmitEditing(
  nextRef: string | undefined,
  next: {focus(): void} | null | undefined,
  typeNext: string | undefined,
  submit: () => void = () => {},
) {
  if (typeNext === 'submit') return submit();
  if (!nextRef || typeNext !== 'next') return;
  if (next) next.focus();
  else Keyboard.dismiss();
}
