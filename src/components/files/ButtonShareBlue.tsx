import {type RemoteFileProps, savePicture, sharePDF} from './remoteFile';
import {SaveAndShare} from './SaveAndShare';

/** Saves a file of the server as a picture, or sends it on as a PDF. */
export const ButtonShareBlue = (props: RemoteFileProps) => (
  <SaveAndShare onSave={() => savePicture(props)} onShare={() => sharePDF(props)} />
);
