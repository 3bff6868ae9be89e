import { type EncryptedStore, encryptedStore } from '#/shell/device/encryptedStore';

/** Texts that must never lie on the device in the clear. */
export interface SecretStorage {
  getItem(key: string): Promise<string>;
  /** Nothing removes the key. */
  setItem(key: string, text: string | undefined): void;
}

/** A browser has no encrypted store: there the secrets live as long as the page. */
export function createSecretStorage(deviceStore: EncryptedStore | undefined = encryptedStore()): SecretStorage {
  /** What this run of the app has written: it wins over the device, which follows in the background. */
  const written = new Map<string, string | undefined>();

  /** After a restored backup or a new screen lock the device may have lost its key: what it can't read is gone. */
  const read = async (key: string) =>
    deviceStore?.getItem(key).catch(() => console.error(`The encrypted store could not read "${key}"`));

  return {
    async getItem(key) {
      const stored = written.has(key) ? undefined : await read(key);
      return (written.has(key) ? written.get(key) : stored) ?? '';
    },
    setItem(key, text) {
      written.set(key, text);
      const work = text === undefined ? deviceStore?.removeItem(key) : deviceStore?.setItem(key, text);
      work?.catch(() => console.error(`The encrypted store did not take "${key}"`));
    },
  };
}
