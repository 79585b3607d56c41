import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {GET_SIGN_URL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {shareLink} from '@/platform/shareLink';

/** Shares the link by which customers sign an application on their own devices. It is asked for once. */
export function useSignLink(props: ScreenProps, quo_num: string) {
  const {openFlashMessage} = props;
  const request = useRequest(props);
  const link = useRef('');
  return useBusy(async () => {
    if (!link.current) {
      const take = ({url}: {url: string}) => {
        link.current = url;
      };
      if (!(await request(() => POST(GET_SIGN_URL, {quo_num}), take))) return;
      // The system opens its sheet only once the loading card has gone.
      await delay(100);
    }
    try {
      if (await shareLink({message: link.current})) openFlashMessage({type: 'success', header: 'คัดลอกลิงค์แล้ว'});
    } catch {
      openFlashMessage({type: 'warn', header: 'แชร์ลิงค์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
    }
  }).run;
}
