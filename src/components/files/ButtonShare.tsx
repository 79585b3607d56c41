/*
 * Saves a remote file as an image from one wide button, with `useBusy` driving the loading state
 * while `saveAsImage` runs. `waitForFocus` goes along so that the gallery step can take the
 * screen's focus into account.
 */
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {useBusy} from '@/components/screen/useBusy';
import {useWaitForFocus} from '@/kit/base/useInView';
import {type RemoteFileProps, saveAsImage} from './remoteFile';

/** A button that saves a remote file as an image. */
export function ButtonShare(props: RemoteFileProps) {
  const waitForFocus = useWaitForFocus();
  const {isBusy, run} = useBusy(() => saveAsImage(props, waitForFocus));
  return (
    <ButtonMain
      title="บันทึกรูป"
      width="60%"
      touchStyle={{flexShrink: 1, marginLeft: 'auto'}}
      isLoading={isBusy}
      onPress={run}
    />
  );
}
