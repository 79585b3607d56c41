import type {ScreenProps} from '@/components/screen/screenWrapper';
import {B2C_PATH} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {type SharedLink, shareLink} from '@/platform/shareLink';
import {appLink, type Inviter, type SignUpPage, shopLink, signUpLink} from './invitations';

export interface ShareInvitation {
  toSignUp(user: Inviter, page?: SignUpPage): void;
  toShop(user: Inviter): void;
  toApp(user: Inviter): void;
}

/** Sends the user's invitations on through the device's share sheet. */
export function useInvitations({openFlashMessage}: Pick<ScreenProps, 'openFlashMessage'>): ShareInvitation {
  const share = async (link: SharedLink) => {
    try {
      if (await shareLink(link)) openFlashMessage({type: 'success', header: 'คัดลอกลิงค์แล้ว'});
    } catch {
      // A share sheet that doesn't open leaves the screen as it is.
    }
  };
  return {
    toSignUp: (user, page) => share(signUpLink(user, page)),
    toShop: (user) => share(shopLink(user)),
    async toApp(user) {
      const answer = await GET<{link: string}>(B2C_PATH).catch(() => null);
      if (answer?.success) await share(appLink(user, answer.result.link));
    },
  };
}
