import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {toList} from '@/core/forms/given';
import {GET_NEWS_ALL} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {HomeNews} from '@/core/records/home';
import {ModalContactStaff, type ModalContactStaffHandle} from '@/dialogs/modals/ModalContactStaff';

/**
 * Returns a dialog with the contacts of the life insurance staff, and a function that opens the dialog once the
 * contacts have loaded.
 */
export function useLifeStaffDialog(props: ScreenProps) {
  const dialog = useRef<ModalContactStaffHandle>(null);
  const {result} = useLoad(() => GET(GET_NEWS_ALL));
  const request = useRequest(props);
  return {
    dialog: <ModalContactStaff ref={dialog} />,
    open(heading?: {contact?: string}) {
      const show = ({mycontact}: HomeNews) => dialog.current?.openModal(heading, toList(mycontact?.life));
      return result ? show(result) : request(() => GET(GET_NEWS_ALL), show);
    },
  };
}
