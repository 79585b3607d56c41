import {act, fireEvent, screen} from '@testing-library/react-native';

/**
 * Picks a day in May 2026 as the first day of cover. `beforeConfirming` is called between the press on the day and the
 * press on the confirm button.
 */
export async function pickDay(
  {press}: {press(name: string | RegExp): Promise<void>},
  day: number,
  beforeConfirming = () => {},
) {
  await press(/^วันที่เริ่มคุ้มครอง/);
  await act(async () => fireEvent.press(screen.getByLabelText(`${day} พฤษภาคม 2026`)));
  beforeConfirming();
  await press('ตกลง');
}
