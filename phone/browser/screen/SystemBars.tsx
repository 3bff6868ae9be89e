/*
 * Draws the status bar, the navigation bar and, while the device says it is open, a keyboard.
 * Heights come from the keyboard module, so the drawing and the rest of the phone share the same
 * measures. Key presses edit whatever field has the focus, which is why the keyboard must not take
 * the focus itself.
 */
import { useSyncExternalStore } from 'react';
import type { Device } from '../../modules/device.ts';
import { keyboardHeightOn, systemBars } from '../../modules/keyboard.ts';
import { useValue } from '../useValue.ts';

/**
 * Each string is a row and each character a key. Keys are split by spreading the string, and a
 * row's string is also its React key, so rows must differ.
 */
const letters = ['qwertyuiop', 'asdfghjkl', 'zxcvbnm⌫', ',␣.⏎'];
const digits = ['123', '456', '789', '.0⌫'];
/**
 * Only keys whose sign differs from what they type stand here; the others type themselves.
 */
const typedBy: Partial<Record<string, string>> = { '␣': ' ' };

function type(key: string) {
  // It does to a field what a real key does.
  if (key === '⌫') document.execCommand('delete');
  else if (key === '⏎')
    document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  else document.execCommand('insertText', false, typedBy[key] ?? key);
}

function Keyboard() {
  // The focused field's input mode chooses the layout: "decimal" gives digits, while "email" or
  // none gives letters.
  const isForDigits = /decimal|numeric|tel/.test((document.activeElement as HTMLElement | null)?.inputMode ?? '');
  return (
    <div
      className="keyboard"
      style={{ bottom: systemBars.bottom, height: keyboardHeightOn(innerHeight) }}
      aria-hidden
      // The field stays in use.
      onMouseDown={(event) => event.preventDefault()}
    >
      {(isForDigits ? digits : letters).map((row) => (
        <div key={row}>
          {[...row].map((key) => (
            <button key={key} type="button" tabIndex={-1} data-key={key} onPointerDown={() => type(key)} />
          ))}
        </div>
      ))}
    </div>
  );
}

/** What the system draws over the app. It takes the presses there. */
export function SystemBars({ device }: { device: Device }) {
  const { barStyle, isConnected, isKeyboardOpen, windowMode } = useValue(device);
  // The app's bar style counts only when it draws edge to edge; in other window modes the bars
  // have a ground of their own.
  const colours = windowMode === 'edgeToEdge' ? barStyle : 'own-ground';
  return (
    <div className={`system ${colours}`}>
      <StatusBar isConnected={isConnected} />
      {isKeyboardOpen && <Keyboard />}
      <div className="navigation-bar" style={{ height: systemBars.bottom }} />
    </div>
  );
}

const clock = new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: '2-digit' });

function StatusBar({ isConnected }: { isConnected: boolean }) {
  // The snapshot is text, so ticks within the same minute compare equal and draw nothing.
  const time = useSyncExternalStore(everyMinute, () => clock.format(new Date()).replace(/ [AP]M/, ''));
  return (
    <div className="status-bar" style={{ height: systemBars.top }} aria-hidden>
      <span data-time={time} />
      <svg viewBox="0 0 46 14" width="46" height="14" fill="currentColor">
        {isConnected ? (
          <path d="M0 11h3v3H0zM4.5 8h3v6h-3zM9 4.500h3V14H9zM13.500 1h3v13h-3z" />
        ) : (
          <path d="M1 2.400 2.400 1 8 6.600 13.600 1 15 2.400 9.400 8l5.600 5.600-1.400 1.400L8 9.400 2.400 15 1 13.600 6.600 8z" />
        )}
        <path d="M22 3.500A2 2 0 0 1 24 1.500h17a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H24a2 2 0 0 1-2-2zm1.500 0v8c0 .3.200.500.500.500h17c.3 0 .500-.2.500-.5v-8c0-.3-.2-.5-.5-.5H24c-.3 0-.5.2-.5.5zM25 4.500h12v6H25zM44 5.500h1.500v4H44z" />
      </svg>
    </div>
  );
}

/**
 * Asking every ten seconds keeps the clock about ten seconds behind at most, without aligning the
 * timer to the minute.
 */
function everyMinute(onChange: () => void) {
  const timer = setInterval(onChange, 10_000);
  return () => clearInterval(timer);
}
