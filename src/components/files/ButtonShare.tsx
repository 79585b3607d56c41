import {ButtonMain} from '@/components/buttons/ButtonMain';
import {type RemoteFileProps, savePicture} from './remoteFile';

/** Saves a file of the server as a picture. */
export const ButtonShare = (props: RemoteFileProps) => (
  <ButtonMain
    title="บันทึกรูป"
    width="60%"
    touchStyle={{flexShrink: 1, marginLeft: 'auto'}}
    onPress={() => savePicture(props)}
  />
);
