import {Platform} from 'react-native';
import BlobUtil, {type ReactNativeBlobUtilConfig} from 'react-native-blob-util';
import {watchForSilence} from './silence';

/**
 * Downloads a file and returns its path. Rejects if the server responds with an error status, or if no data arrives
 * for a minute.
 */
export async function fetchFile(url: string, config: ReactNativeBlobUtilConfig, headers = {}): Promise<string> {
  const transfer = BlobUtil.config(config).fetch('GET', url, headers);
  const silence = watchForSilence(() => transfer.cancel());
  let last = 0;
  transfer.progress((received) => {
    // Android's download manager also sends reports if no data arrives, so only new data counts as progress there.
    // Other downloads may report 0 bytes until the end.
    if (received !== last || !config.addAndroidDownloads) silence.reset();
    last = received;
  });
  try {
    const answer = await transfer;
    if (answer.info().status >= 400) throw new Error(`Failed to download the file: ${answer.info().status}`);
    return answer.path();
  } finally {
    silence.end();
  }
}

/**
 * Downloads a file for the user and returns its path. On Android, the file is saved to the user's downloads, and on iOS
 * to the app's own storage.
 */
export function downloadFile(url: string, name: string): Promise<string> {
  const {LegacyDownloadDir, DocumentDir} = BlobUtil.fs.dirs;
  if (Platform.OS === 'ios') return fetchFile(url, {path: `${DocumentDir}/${name}`, overwrite: true});
  const path = `${LegacyDownloadDir}/${name}`;
  return fetchFile(url, {
    path,
    overwrite: true,
    addAndroidDownloads: {useDownloadManager: true, path, description: 'Downloading image.', mediaScannable: true},
  });
}
