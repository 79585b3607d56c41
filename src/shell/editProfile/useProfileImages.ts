import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {UPDATE_BOOK_IMG, UPDATE_PROFILE_IMG} from '@/core/net/endpoints';
import type {PickedFile} from '@/core/types/files';
import {useProfileImageUpload} from './useProfileImageUpload';

/** Uploads the user's portrait and the first page of their bank book. */
export function useProfileImages(screen: ScreenProps) {
  const upload = useProfileImageUpload(screen);
  /** The picked portrait, which is shown without waiting for its upload. */
  const [portrait, setPortrait] = useState<PickedFile>();
  const [pendingBankBook, setPendingBankBook] = useState<PickedFile>();

  return {
    portrait,
    uploadPortrait(image: PickedFile) {
      setPortrait(image);
      // Called if the upload fails. Removes only this portrait, not one that was picked later.
      const restore = () => setPortrait((current) => (current === image ? undefined : current));
      void upload(UPDATE_PROFILE_IMG, {img_profile: image}, restore);
    },
    isBankBookPending: pendingBankBook !== undefined,
    async uploadBankBook(image: PickedFile) {
      setPendingBankBook(image);
      await upload(UPDATE_BOOK_IMG, {file_bookbank: image});
      setPendingBankBook((current) => (current === image ? undefined : current));
    },
  };
}
