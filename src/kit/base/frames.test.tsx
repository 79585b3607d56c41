import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from '@/platform/Text';
import {DialogQueue} from './DialogQueue';
import {ModalFrame} from './ModalFrame';
import {SheetFrame} from './SheetFrame';

beforeEach(() => jest.useFakeTimers());

const pressOutside = () => fireEvent.press(screen.getByRole('button', {name: 'ปิด'}));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test.each([
  ['dialog', ModalFrame],
  ['sheet', SheetFrame],
])('a press outside closes a %s, unless it is the second half of the double tap that opened it', (_, Frame) => {
  function Page() {
    const [text, setText] = useState<string | null>('ยืนยัน');
    return (
      <Frame visible={text !== null} onClose={() => setText(null)}>
        <Text>{text}</Text>
      </Frame>
    );
  }
  render(<Page />);
  wait(300);
  pressOutside();
  expect(screen.getByText('ยืนยัน')).toBeOnTheScreen();

  wait(200);
  pressOutside();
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

  wait(500);
  pressOutside();
  expect(screen.getByText('สอง')).toBeOnTheScreen();
});
