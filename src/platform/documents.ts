import {getDocumentAsync} from 'expo-document-picker';
import {keepCopy} from './keepCopy';
import {withSystemSheet} from './systemSheet';

export interface Document {
  uri: string;
  type: string;
  name: string;
  size?: number;
}

/**
 * Lets the user pick one document of a MIME type, as phones offer no other. Nothing when they cancel. `onChosen` is called
 * when there is one, before it is copied.
 */
export async function chooseDocument(type: string, onChosen?: () => void): Promise<Document | null | false> {
  const picked = await withSystemSheet(() => getDocumentAsync({type}));
  if (!picked?.assets?.length) return null;
  onChosen?.();
  const [{uri, mimeType = type, name, size}] = picked.assets;
  return {uri: await keepCopy(uri), type: mimeType, name, size};
}
