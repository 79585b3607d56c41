import {useWaitForFocus} from '@/kit/base/useInView';
import {type RemoteFileProps, savePicture, sharePDF} from './remoteFile';
import {SaveAndShare} from './SaveAndShare';

/** Saves a file of the server as a picture, or sends it on as a PDF. */
export function ButtonShareBlue(props: RemoteFileProps) {
  const waitForFocus = useWaitForFocus();
  return <SaveAndShare onSave={() => savePicture(props, waitForFocus)} onShare={() => sharePDF(props, waitForFocus)} />;
}
