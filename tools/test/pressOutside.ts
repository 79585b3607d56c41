import {fireEvent, screen} from '@testing-library/react-native';

/** Presses beside the dialog or sheet opened last, once it has stood there for a second. */
export function pressOutside() {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  fireEvent.press(screen.getAllByRole('button', {name: 'ปิด'}).at(-1)!);
  clock.mockRestore();
}
