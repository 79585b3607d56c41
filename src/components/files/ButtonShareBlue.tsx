import {useWaitForFocus} from '@/kit/base/useInView';
import {type RemoteFileProps, saveAsImage, sharePDF} from './remoteFile';
import {SaveAndShareButtons} from './SaveAndShareButtons';

/** Buttons for saving a remote file as an image and for sharing the file itself. */
export function ButtonShareBlue(props: RemoteFileProps) {
  const waitForFocus = useWaitForFocus();
  return (
    <SaveAndShareButtons
      onSave={() => saveAsImage(props, waitForFocus)}
      onShare={() => sharePDF(props, waitForFocus)}
    />
  );
}
