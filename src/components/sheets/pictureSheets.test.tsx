/*
 * Checks the sheets that deal with pictures and documents, each opened through its ref. The two
 * tile sheets must hold back the selected option until their delay is over, which the tests
 * measure with fake timers. The preview sheets must choose the right file, or stay closed when
 * there is none. The image is found by its accessibility label, which is the title given to
 * `open`.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import type {OpenRecord} from '@/core/types/records';
import {RBEditPicture} from './RBEditPicture';
import {RBPreviewContract, type RBPreviewContractHandle} from './RBPreviewContract';
import {RBPreviewFileEdit, type RBPreviewFileEditHandle} from './RBPreviewFileEdit';
import {RBSelectPicker} from './RBSelectPicker';
import type {FieldSheetHandle} from './TileSheet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The last value is the delay of the sheet in milliseconds. It differs between the two, so each is
// tested at its own limit.
test.each([
  [RBSelectPicker, 'ถ่ายภาพ', 'camera', 350],
  [RBEditPicture, 'เลือกรูปภาพ', 'upload', 600],
])('the sheet %p reports the selected option only after it has closed', (Sheet, label, type, pause) => {
  const sheet = createRef<FieldSheetHandle>();
  const fnCallback = jest.fn();
  const field = {ref: 'img_idcard'};
  render(<Sheet ref={sheet} fnCallback={fnCallback} />);
  act(() => sheet.current?.open(field));
  const tile = screen.getByText(label);
  fireEvent.press(tile);
  // The second press replaces the pending timer of the first, so `fnCallback` is called once in
  // the end.
  fireEvent.press(tile);
  // Stops one millisecond early, for example at 349 of 350, to prove that the callback isn't
  // called sooner.
  act(() => jest.advanceTimersByTime(pause - 1));
  expect(fnCallback).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  expect(fnCallback.mock.calls).toEqual([[type, field]]);
  expect(screen.queryByText(label)).toBeNull();
});

// An empty string counts as no document, just like a missing key, and both lead to the bank book.
test.each<[OpenRecord, string | undefined, string]>([
  [{file_contract: 'contract.png', file_bookbank: 'book.png'}, 'file_contract', 'contract.png'],
  [{file_contract: '', file_bookbank: 'book.png'}, 'file_contract', 'book.png'],
  [{file_bookbank: 'book.png'}, undefined, 'book.png'],
])('the contract sheet shows the requested document, or the bank book if there is none (%p)', (record, key, uri) => {
  const sheet = createRef<RBPreviewContractHandle>();
  render(<RBPreviewContract ref={sheet} />);
  act(() => sheet.current?.open({...record, title: 'เอกสาร'}, key));
  expect(screen.getByLabelText('เอกสาร')).toHaveProp('source', {uri});
});

test('the image preview stays closed for a field without a file', () => {
  const sheet = createRef<RBPreviewFileEditHandle>();
  render(<RBPreviewFileEdit ref={sheet} />);
  // An empty string stands for a field without a file, so `open` must not show even the title.
  act(() => sheet.current?.open('', 'บัตรประชาชน'));
  expect(screen.queryByText('บัตรประชาชน')).toBeNull();
  act(() => sheet.current?.open({uri: 'card.png'}, 'บัตรประชาชน'));
  expect(screen.getByLabelText('บัตรประชาชน')).toHaveProp('source', {uri: 'card.png'});
});
