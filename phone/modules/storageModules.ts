import type { AppCookies } from '#/config/storage/storageTypes';
import type { EncryptedStore } from '#/shell/device/encryptedStore';
import type { NativeModuleTable, ShellContext, ShellMemory } from './shellContext.ts';

type Entry = [key: string, value: string | null];
type Answer<Value> = (errors: null, value?: Value) => void;

const keyValueKey = 'keyValueStore';

/** The device's ordinary key-value store, as its library asks for it. */
function createKeyValueStore(memory: ShellMemory) {
  const entries = new Map(JSON.parse(memory.getItem(keyValueKey) ?? '[]') as Entry[]);
  const keep = () => memory.setItem(keyValueKey, JSON.stringify([...entries]));
  return {
    getAllKeys: (answer: Answer<string[]>) => answer(null, [...entries.keys()]),
    multiGet: (keys: string[], answer: Answer<Entry[]>) =>
      answer(
        null,
        keys.map((key) => [key, entries.get(key) ?? null]),
      ),
    multiSet(changes: Entry[], answer: Answer<never>) {
      for (const [key, value] of changes) entries.set(key, value);
      keep();
      answer(null);
    },
    multiRemove(keys: string[], answer: Answer<never>) {
      for (const key of keys) entries.delete(key);
      keep();
      answer(null);
    },
    clear(answer: Answer<never>) {
      entries.clear();
      keep();
      answer(null);
    },
  };
}

export function createStorageModules({ memory }: ShellContext): NativeModuleTable {
  const encryptedStore: EncryptedStore = {
    getItem: async (key) => memory.getItem(`encrypted/${key}`),
    setItem: async (key, text) => memory.setItem(`encrypted/${key}`, text),
    removeItem: async (key) => memory.removeItem(`encrypted/${key}`),
  };
  // Kept for whoever looks: the pages of the stand-in back-end read none.
  const jar = new Map<string, string>();
  const cookieStore: AppCookies & { jar: ReadonlyMap<string, string> } = {
    jar,
    set: (_url, name, value) => void jar.set(name, value),
  };
  return { RNCAsyncStorage: createKeyValueStore(memory), EncryptedStore: encryptedStore, CookieStore: cookieStore };
}
