import { nativeModule } from '../bridge/nativeModule';

/** Fails where the device keeps no texts. */
export async function copyText(text: string): Promise<void> {
  const clipboard = nativeModule<{ setString(content: string): void }>('Clipboard');
  if (!clipboard) throw new Error('The device has no clipboard');
  clipboard.setString(text);
}
