import { getDocumentAsync } from 'expo-document-picker';

import type { LocalFile } from './upload';

/** Opens the device's files; undefined when the user picks nothing. */
export async function pickDocument(kind: 'pdf' | 'any'): Promise<LocalFile | undefined> {
  const { assets } = await getDocumentAsync({ type: kind === 'pdf' ? 'application/pdf' : '*/*' });
  const picked = assets?.[0];
  return picked && { uri: picked.uri, type: picked.mimeType, name: picked.name };
}
