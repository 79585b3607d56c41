import {ButtonMain} from '@/components/buttons/ButtonMain';
import {useBusy} from '@/components/screen/useBusy';
import {useWhenInView} from '@/kit/base/useInView';
import {type RemoteFileProps, savePicture} from './remoteFile';

/** Saves a file of the server as a picture. */
export function ButtonShare(props: RemoteFileProps) {
  const whenInView = useWhenInView();
  const {isBusy, run} = useBusy(() => savePicture(props, whenInView));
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
