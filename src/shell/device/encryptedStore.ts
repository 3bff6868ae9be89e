import { nativeModule } from '../bridge/nativeModule';

/** The device's encrypted store, for what must never lie there in the clear. */
export interface EncryptedStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** Nothing in a plain browser. */
export const encryptedStore = () => nativeModule<EncryptedStore>('EncryptedStore');
