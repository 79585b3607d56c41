import {getDocumentAsync} from 'expo-document-picker';

export interface Document {
  uri: string;
  type: string;
  name: string;
  size?: number;
}

/** Lets the user pick one document of a MIME type. Nothing when he cancels. */
export async function chooseDocument(type: string): Promise<Document | null> {
  const {assets} = await getDocumentAsync({type});
  if (!assets?.length) return null;
  const [{uri, mimeType = type, name, size}] = assets;
  return {uri, type: mimeType, name, size};
}
