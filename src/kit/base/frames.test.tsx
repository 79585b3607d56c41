import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from '@/platform/Text';
import {DialogQueue} from './DialogQueue';
import {ModalFrame} from './ModalFrame';
import {SheetFrame} from './SheetFrame';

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
