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

const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
beforeEach(() => void closeKeyboard.mockClear());

test.each([
  ['dialog', ModalFrame],
  ['sheet', SheetFrame],
])('a press outside closes a %s', (_, Frame) => {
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

test('nothing outside closes a dialog that gives no way to', () => {
  render(
    <ModalFrame visible>
      <Text>กรุณารอสักครู่</Text>
    </ModalFrame>,
  );
  expect(screen.queryByRole('button', {name: 'ปิด'})).toBeNull();
});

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

test('dialogs of one queue show one after the other; what a dialog opens itself shows at once', () => {
  render(
    <DialogQueue>
      <Notice name="แรก" />
      <Notice name="สอง" />
    </DialogQueue>,
  );
  expect(screen.getByText('แรก ย่อย')).toBeOnTheScreen();
  expect(screen.queryByText('สอง')).toBeNull();

  fireEvent.press(screen.getByRole('button', {name: 'ปิด'}));
  expect(screen.getByText('สอง')).toBeOnTheScreen();
});

function Memo() {
  const [text, setText] = useState('');
  return <TextInput aria-label="หมายเหตุ" value={text} onChangeText={setText} />;
}

/** A screen with a button that opens or closes what lies over it, and the alert of the app around it. */
const openPage = (Frame: typeof ModalFrame, props: object, children: ReactNode = <Memo />) =>
  openScreen(() => {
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
const memo = () => screen.queryByLabelText('หมายเหตุ');

test.each([
  ['dialog', ModalFrame],
  ['sheet', SheetFrame],
])('a %s goes with its screen and comes back with what was typed in it', async (_, Frame) => {
  const onHidden = jest.fn();
  const page = await openPage(Frame, {onHidden});
  await page.press('สลับ');
  // The user may have been typing on the screen below.
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
  await page.type('หมายเหตุ', 'ส่งก่อนเที่ยง');
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
  await page.cover();
  expect(closeKeyboard).toHaveBeenCalledTimes(2);
  expect([memo(), onHidden.mock.calls]).toEqual([null, []]);
  act(() => alertLayers.show({type: 'warn', header: 'ไม่สำเร็จ'}));
  expect(screen.getAllByText('ไม่สำเร็จ')).toHaveLength(1);

  page.comeBack();
  await page.settle();
  expect(memo()).toHaveProp('value', 'ส่งก่อนเที่ยง');
});

test('what is quickly opened again closes instead', async () => {
  const page = await openPage(SheetFrame, {closes: true});
  await page.press('สลับ');
  await page.cover();
  page.comeBack();
  await page.settle();
  expect(memo()).toBeNull();
});

test('what opens over a covered screen waits for it, and what closes there is gone', async () => {
  const onHidden = jest.fn();
  const page = await openPage(ModalFrame, {onHidden});
  await page.cover();
  await page.press('สลับ');
  expect(memo()).toBeNull();
  // The user may be typing on the screen above.
  expect(closeKeyboard).not.toHaveBeenCalled();
  page.comeBack();
  await page.settle();
  expect(memo()).toBeOnTheScreen();

  await page.cover();
  await page.press('สลับ');
  expect(onHidden).toHaveBeenCalledTimes(1);
  page.comeBack();
  await page.settle();
  expect(memo()).toBeNull();
});
