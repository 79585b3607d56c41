import {findMenuItemLabel} from '@/constants/menus/findMenuItemLabel';
import {openOver} from '@/core/navigation/navigate';
import type {SavedQuotation} from '@/core/records/quotation';
import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';
import {createFailureHandler} from './createFailureHandler';
import type {ScreenProps} from './screenWrapper';
import {useRequest} from './useRequest';

/**
 * Returns a function that saves a quotation or a purchase, which the server adds to the waiting list. If the response
 * is lost, the user is asked to check the waiting list before trying again. If the app can find the saved quotation
 * itself, use `useSaveQuotation` instead.
 */
export function useSaveSale(props: ScreenProps) {
  const request = useRequest(props);
  const text = `ระบบอาจบันทึกรายการนี้แล้ว\nกรุณาตรวจสอบที่เมนู "${findMenuItemLabel('Wait', sessionStore)}" ก่อนทำรายการซ้ำ`;
  const showFailure = createFailureHandler(props, {
    text,
    destinationLabel: 'รอแจ้งงาน',
    openDestination: () => openOver('Wait', {}),
  });
  return (save: () => Promise<ResponseEnvelope<SavedQuotation>>, handleSaved?: (saved: SavedQuotation) => unknown) =>
    request(save, handleSaved, {showFailure});
}
