import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {GET_SIGN_URL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {shareLink} from '@/platform/shareLink';

/** Returns a function that shares the link by which customers sign an application on their own devices. */
export function useSignLink(props: ScreenProps, quo_num: string) {
  const {openFlashMessage} = props;
  const request = useRequest(props);
  /** The signing link. Fetched when the user first shares it, and empty until then. */
  const link = useRef('');

  const fetchLink = () =>
    request(
      () => POST(GET_SIGN_URL, {quo_num}),
      ({url}) => {
        link.current = url;
      },
    );

  return useBusy(async () => {
    if (!link.current) {
      const isFetched = await fetchLink();
      if (!isFetched) return;
      // The OS can't open its share sheet until the loading card has closed.
      await delay(100);
    }
    try {
      const isCopied = await shareLink({message: link.current});
      if (isCopied) openFlashMessage({type: 'success', header: 'คัดลอกลิงค์แล้ว'});
    } catch {
      openFlashMessage({type: 'warn', header: 'แชร์ลิงค์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
    }
  }).run;
}
