/*
 * Checks dialogs and sheets together with the screens and the queue around them. The first tests
 * render the frames alone and close them through the backdrop. The later ones open a real screen
 * with `openPage`, toggle the frame with a button, and cover the screen with another one. They
 * tell apart a frame that is merely covered, which keeps its content, from one that is closed,
 * which reports `onHidden`.
 */
import {NavigationContext} from '@react-navigation/native';
import {openScreen} from '@test/openScreen';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type ReactNode, useState} from 'react';
import {Keyboard} from 'react-native';
import {Text} from '@/platform/Text';
import {TextInput} from '@/platform/TextInput';
import {alertLayers} from './alertLayers';
import {DialogQueue} from './DialogQueue';
import {DropDownAlert} from './DropDownAlert';
import {ModalFrame} from './ModalFrame';
import {SheetFrame} from './SheetFrame';

/**
 * The spy is shared by all tests here, so its calls are cleared before each one. Otherwise, the
 * exact call counts below would depend on the order of the tests.
 */
const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
beforeEach(() => void closeKeyboard.mockClear());

test.each([
  ['dialog', ModalFrame],
  ['sheet', SheetFrame],
])('closes a %s when the user presses the backdrop', (_, Frame) => {
  // The text also decides whether the frame is visible, so closing the frame removes its content
  // in the same update.
  function Page() {
    const [text, setText] = useState<string | null>('ยืนยัน');
    return (
      <Frame visible={text !== null} onClose={() => setText(null)}>
        <Text>{text}</Text>
      </Frame>
    );
  }
  render(<Page />);
  expect(screen.getByText('ยืนยัน')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', {name: 'ปิด'}));
  expect(screen.queryByText('ยืนยัน')).toBeNull();
});

test("the backdrop of a dialog without onClose can't be pressed", () => {
  render(
    <ModalFrame visible>
      <Text>กรุณารอสักครู่</Text>
    </ModalFrame>,
  );
  expect(screen.queryByRole('button', {name: 'ปิด'})).toBeNull();
});

/**
 * A dialog with a second one inside it. The inner one has no `onClose`, so the outer one has the
 * only close button.
 */
function Notice({name}: {name: string}) {
  const [isOpen, setOpen] = useState(true);
  return (
    <ModalFrame visible={isOpen} onClose={() => setOpen(false)}>
      <Text>{name}</Text>
      <ModalFrame visible>
        <Text>{`${name} ย่อย`}</Text>
      </ModalFrame>
    </ModalFrame>
  );
}

test('shows queued dialogs one at a time', () => {
  render(
    <DialogQueue>
      <Notice name="แรก" />
      <Notice name="สอง" />
    </DialogQueue>,
  );
  // The inner dialog must appear during the turn of the outer one. If it waited in the queue for
  // its own turn, it would wait for the dialog that contains it.
  expect(screen.getByText('แรก ย่อย')).toBeOnTheScreen();
  expect(screen.queryByText('สอง')).toBeNull();

  fireEvent.press(screen.getByRole('button', {name: 'ปิด'}));
  expect(screen.getByText('สอง')).toBeOnTheScreen();
});

/**
 * Keeps the typed text in its own state, so the text would be lost if the field were unmounted.
 */
function Memo() {
  const [text, setText] = useState('');
  return <TextInput aria-label="หมายเหตุ" value={text} onChangeText={setText} />;
}

/**
 * Opens a screen with a button that toggles a dialog or sheet. `DropDownAlert` gets no navigation context, as the app
 * renders it outside of all screens.
 */
const openPage = (Frame: typeof ModalFrame, props: object, children: ReactNode = <Memo />) =>
  openScreen(() => {
    // The button flips this state, so the same press opens and closes the frame. If `props`
    // contains `closes`, the frame is also closed as soon as another screen covers it.
    const [isOpen, setOpen] = useState(false);
    return (
      <>
        <NavigationContext value={undefined}>
          <DropDownAlert />
        </NavigationContext>
        <Text role="button" onPress={() => setOpen(!isOpen)}>
          สลับ
        </Text>
        <Frame visible={isOpen} onCovered={'closes' in props ? () => setOpen(false) : undefined} {...props}>
          {children}
        </Frame>
      </>
    );
  });
/**
 * Returns null instead of throwing if the field isn't shown, so it serves for both outcomes.
 */
const memo = () => screen.queryByLabelText('หมายเหตุ');

test.each([
  ['dialog', ModalFrame],
  ['sheet', SheetFrame],
])('keeps the typed text of a %s while another screen covers it', async (_, Frame) => {
  const onHidden = jest.fn();
  const page = await openPage(Frame, {onHidden});
  await page.press('สลับ');
  // Opening the dialog or sheet closes the keyboard, as the user may have been typing on the screen behind.
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
  await page.type('หมายเหตุ', 'ส่งก่อนเที่ยง');
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
  await page.cover();
  // The second call comes from covering the screen, as typing added none.
  expect(closeKeyboard).toHaveBeenCalledTimes(2);
  // The field is out of sight, but `onHidden` wasn't called because the dialog or sheet is still
  // open.
  expect([memo(), onHidden.mock.calls]).toEqual([null, []]);
  // An alert shown while the frame is covered must appear exactly once.
  act(() => alertLayers.show({type: 'warn', header: 'ไม่สำเร็จ'}));
  expect(screen.getAllByText('ไม่สำเร็จ')).toHaveLength(1);

  page.comeBack();
  await page.settle();
  // An empty value here would mean that the field was mounted anew.
  expect(memo()).toHaveProp('value', 'ส่งก่อนเที่ยง');
});

test('a sheet that was closed by its onCovered handler stays closed when the user returns', async () => {
  const page = await openPage(SheetFrame, {closes: true});
  await page.press('สลับ');
  // Covering the screen runs `onCovered`, which sets `isOpen` to false before the user returns.
  await page.cover();
  page.comeBack();
  await page.settle();
  expect(memo()).toBeNull();
});

test('a dialog that opens on a screen in the background appears when the user returns to that screen', async () => {
  const onHidden = jest.fn();
  const page = await openPage(ModalFrame, {onHidden});
  await page.cover();
  // Presses the button of the covered screen, so the dialog opens in the background.
  await page.press('สลับ');
  expect(memo()).toBeNull();
  // The keyboard stays open, as the user may be typing on the screen that covers this one.
  expect(closeKeyboard).not.toHaveBeenCalled();
  page.comeBack();
  await page.settle();
  expect(memo()).toBeOnTheScreen();

  await page.cover();
  // This press closes the dialog while it is covered. `onHidden` must still be called, although
  // the dialog was already out of sight.
  await page.press('สลับ');
  expect(onHidden).toHaveBeenCalledTimes(1);
  page.comeBack();
  await page.settle();
  expect(memo()).toBeNull();
});
