/*
 * Checks two payment dialogs through their refs and visible texts: what happens to a coupon that
 * doesn't suit the payment method, and how an error message about a slip is explained. Each case
 * opens the dialog inside `act`, so that the state is rendered before the assertions. The links go
 * to a mock, so nothing is really opened.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {openLink} from '@/platform/openLink';
import {ModalConfirmCoupon, type ModalConfirmCouponHandle} from './ModalConfirmCoupon';
import {ModalWarnPayment, type ModalWarnPaymentHandle} from './ModalWarnPayment';

// Jest hoists this call above the imports, so the dialog gets the mock as well.
jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));

test('keeps the coupon unless the user cancels it to use another payment method', () => {
  const ref = createRef<ModalConfirmCouponHandle>();
  const onClear = jest.fn();
  render(<ModalConfirmCoupon ref={ref} onClear={onClear} />);
  act(() => ref.current?.openModal('โอนเงิน'));
  press('ยืนยัน');
  expect(onClear).not.toHaveBeenCalled();
  // The first button has closed the dialog, so it needs a second opening before the other choice
  // can be tested.
  act(() => ref.current?.openModal('โอนเงิน'));
  press('ยกเลิก');
  // Comparing the whole call list proves that there was exactly one call, with the payment method
  // as its only argument.
  expect(onClear.mock.calls).toEqual([['โอนเงิน']]);
});

// The first expected text has a space where the dialog has a line break, as `getByText` collapses
// whitespace by default. The short number 1777 stays without hyphens, and 'NETWORK_ERROR' is
// replaced by a readable sentence.
test.each([
  [
    'สลิปซ้ำ;คุณนก;0812345678;https://line.example/a',
    'กรุณาตรวจสอบสลิปใหม่อีกครั้ง',
    'เนื่องจากระบบพบว่าสลิปนี้เคยใช้กับรายการอื่นแล้ว หรือติดต่อเจ้าหน้าที่ คุณนก (081-234-5678)',
  ],
  ['อ่านไม่ได้;คุณนก;1777', 'ระบบไม่สามารถอ่านสลิปได้', 'กรุณาแนบใหม่อีกครั้ง หรือติดต่อเจ้าหน้าที่ คุณนก (1777)'],
  ['NETWORK_ERROR', 'ระบบไม่สามารถอ่านสลิปได้', 'เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'],
])('tells the user why a payment slip was not accepted (error message %j)', (message, title, text) => {
  const ref = createRef<ModalWarnPaymentHandle>();
  render(<ModalWarnPayment ref={ref} />);
  act(() => ref.current?.openModal(message));
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.getByText(text)).toBeOnTheScreen();
  // The fourth value is the contact URL. The second and third messages have none, and for them the
  // contact button must be absent.
  const link = message.split(';')[3];
  if (!link) return expect(screen.queryByText('ติดต่อเจ้าหน้าที่')).toBeNull();
  press('ติดต่อเจ้าหน้าที่');
  expect(openLink).toHaveBeenCalledWith(link);
});
