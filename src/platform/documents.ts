import {getDocumentAsync} from 'expo-document-picker';
import {moveOutOfCacheOnAndroid} from './moveOutOfCacheOnAndroid';
import {openUnlessSystemSheetIsOpen} from './systemSheet';

export interface PickedDocument {
  uri: string;
  type: string;
  name: string;
  size?: number;
}

/**
 * Lets the user pick a document of the given MIME type. Resolves to `null` if none was picked. Otherwise calls
 * `onChosen`.
 */
export async function chooseDocument(type: string, onChosen?: () => void): Promise<PickedDocument | null | false> {
  const picked = await openUnlessSystemSheetIsOpen(() => getDocumentAsync({type}));
  if (!picked?.assets?.length) return null;
  onChosen?.();
  const [{uri, mimeType = type, name, size}] = picked.assets;
  return {uri: await moveOutOfCacheOnAndroid(uri), type: mimeType, name, size};
}
