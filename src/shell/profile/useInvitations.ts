import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {B2C_PATH} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {type SharedLink, shareLink} from '@/platform/shareLink';
import {
  appLinkAndMessage,
  type Inviter,
  type SignUpPage,
  shopLinkAndMessage,
  signUpLinkAndMessage,
} from './invitations';

export interface Invitations {
  shareSignUpLink(user: Inviter, page?: SignUpPage): void;
  shareShopLink(user: Inviter): void;
  shareAppLink(user: Inviter): void;
}

/** Returns functions that share an invitation, or copy it if a browser can't open the share sheet. */
export function useInvitations(
  screen: Pick<ScreenProps, 'openLoading' | 'closeLoading' | 'openFlashMessage'>,
): Invitations {
  const {openFlashMessage} = screen;
  const request = useRequest(screen);
  const share = async (link: SharedLink) => {
    try {
      if (await shareLink(link)) openFlashMessage({type: 'success', header: 'คัดลอกลิงค์แล้ว'});
    } catch {
      openFlashMessage({type: 'warn', header: 'แชร์ลิงค์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
    }
  };
  return {
    shareSignUpLink: (user, page) => share(signUpLinkAndMessage(user, page)),
    shareShopLink: (user) => share(shopLinkAndMessage(user)),
    shareAppLink(user) {
      const shareLater = async (url: string) => {
        await delay(100);
        await share(appLinkAndMessage(user, url));
      };
      // `shareLater` isn't awaited, as the share sheet can't open until this callback has finished and `request` has
      // closed the loading card.
      void request(
        () => GET(B2C_PATH),
        ({link}) => void shareLater(link),
      );
    },
  };
}
