import { Keyboard, type KeyboardEvent } from 'react-native';
import { vi } from 'vitest';

/** The keyboard on screen, which the browser's library lacks. It opens with the height that it is told, and closes with 0. */
export function playKeyboard() {
  const listeners = new Set<{ name: string; listener: (event: KeyboardEvent) => void }>();
  vi.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    const entry = { name, listener };
    listeners.add(entry);
    return { remove: () => void listeners.delete(entry) } as ReturnType<typeof Keyboard.addListener>;
  });
  return async (height: number) => {
    // A view may stand there before it listens.
    await vi.waitUntil(() => listeners.size > 0);
    const endCoordinates = { height, width: innerWidth, screenX: 0, screenY: innerHeight - height };
    for (const { name, listener } of listeners) {
      if (name.endsWith(height > 0 ? 'Show' : 'Hide')) listener({ endCoordinates } as KeyboardEvent);
    }
  };
}
