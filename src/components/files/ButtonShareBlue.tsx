import {useWaitForFocus} from '@/kit/base/useInView';
import {type RemoteFileProps, saveAsImage, sharePDF} from './remoteFile';
import {SaveAndShareButtons} from './SaveAndShareButtons';

/** Saves a file of the server as a picture, or sends it on as a PDF. */
export function ButtonShareBlue(props: RemoteFileProps) {
  const waitForFocus = useWaitForFocus();
  return (
    <SaveAndShareButtons
      onSave={() => saveAsImage(props, waitForFocus)}
      onShare={() => sharePDF(props, waitForFocus)}
    />
  );
}
