import {act, fireEvent, screen} from '@testing-library/react-native';

/**
 * Picks a day in May 2026 as the first day of cover. `beforeConfirming` is called after the calendar has checked the
 * day with the server.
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
