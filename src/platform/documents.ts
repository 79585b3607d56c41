import {type DocumentPickerAsset, getDocumentAsync} from 'expo-document-picker';
import {moveOutOfCacheOnAndroid} from './moveOutOfCacheOnAndroid';
import {openUnlessSystemSheetIsOpen} from './systemSheet';

export interface PickedDocument {
  uri: string;
  type: string;
  name: string;
  size?: number;
}

/** MIME type of files whose type is unknown. */
const UNKNOWN_TYPE = 'application/octet-stream';

/** Whether a file may have the MIME type `type`. Some Android phones report an unofficial type, or none. */
function mayHaveType({mimeType, name}: DocumentPickerAsset, type: string) {
  const isKnown = mimeType && mimeType !== UNKNOWN_TYPE;
  return !isKnown || mimeType === type || name.toLowerCase().endsWith(type.replace(/^.*\//, '.'));
}

/**
 * Lets the user pick a document of the given MIME type. Resolves to `null` if none was picked, and to `false` for a
 * document of another type, as some Android phones offer all files. Otherwise calls `onChosen`.
 */
export async function chooseDocument(type: string, onChosen?: () => void): Promise<PickedDocument | null | false> {
  const picked = await openUnlessSystemSheetIsOpen(() => getDocumentAsync({type}));
  if (!picked?.assets?.length) return null;
  const [document] = picked.assets;
  if (!mayHaveType(document, type)) return false;
  onChosen?.();
  const {uri, name, size} = document;
  return {uri: await moveOutOfCacheOnAndroid(uri), type, name, size};
}
