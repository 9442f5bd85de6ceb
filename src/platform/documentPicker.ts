import { getDocumentAsync } from 'expo-document-picker';

export interface PickedDocument {
  uri: string;
  type?: string;
  name: string;
  /** In bytes. */
  size?: number;
}

/** Opens the device's files; undefined when the user picks nothing or the picker fails. */
export async function pickDocument(kind: 'pdf' | 'any'): Promise<PickedDocument | undefined> {
  try {
    const { assets } = await getDocumentAsync({ type: kind === 'pdf' ? 'application/pdf' : '*/*' });
    const [picked] = assets ?? [];
    return (
      picked && { uri: picked.uri, type: picked.mimeType, name: picked.name, size: picked.size }
    );
  } catch (reason) {
    console.warn(`No document could be picked: ${reason}`);
    return undefined;
  }
}
