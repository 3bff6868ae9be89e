/*
 * Draws the phone's own surfaces above the app: system bars, a sheet, alerts, a notice and the
 * home screen. Each part reads the shell's values through useValue and draws again when they
 * change. Presses go back through callbacks that came with the page or window, or through the
 * shell, so what is open is decided there and not here. Only a sheet's error and busy state live
 * in this layer.
 */
import { useState } from 'react';
import type { AlertWindow } from '../../modules/alertWindows.ts';
import type { Shell } from '../../modules/shell.ts';
import type { SheetPage, SheetValues } from '../../modules/sheets.ts';
import { useValue } from '../useValue.ts';
import { SystemBars } from './SystemBars.tsx';
import './shellLayer.css';

/** All that the phone itself draws over the app. */
export function ShellLayer({ shell }: { shell: Shell }) {
  const windows = useValue(shell.alertWindows);
  const sheet = useValue(shell.sheets);
  const { isInForeground, colorScheme } = useValue(shell.device);
  // The sheet is keyed by its title, so a page with another title starts with fresh fields and no
  // error. Later alerts are drawn after earlier ones, and the home screen comes last.
  return (
    <div className={`shell ${colorScheme}`}>
      <SystemBars device={shell.device} />
      {sheet && <Sheet key={sheet.title} page={sheet} onClose={shell.sheets.close} />}
      {windows.map((window, index) => (
        <Alert key={index} window={window} />
      ))}
      <OpenedElsewhere shell={shell} />
      {!isInForeground && <HomeScreen onOpen={() => shell.device.change({ isInForeground: true })} />}
    </div>
  );
}

/**
 * A press on the veil dismisses the window. Presses inside the alert are stopped before they reach
 * the veil, or each button would dismiss as well.
 */
function Alert({ window: { title, message, buttons, dismiss } }: { window: AlertWindow }) {
  return (
    <div className="veil centred" onClick={dismiss}>
      <div className="alert" role="alertdialog" aria-label={title} onClick={(event) => event.stopPropagation()}>
        <h2>{title}</h2>
        {message && <p>{message}</p>}
        <div className="buttons">
          {buttons.map(({ text, press }) => (
            <button key={text} type="button" onClick={press}>
              {text}
            </button>
          ))}
        </div>
      </div>
    </div>
  );
}

/**
 * Dollars stay a text field; the decimal input mode set on the input is what asks for the digit
 * keyboard.
 */
const inputTypes = { email: 'email', password: 'password', dollars: 'text' } as const;

function Sheet({ page, onClose }: { page: SheetPage; onClose(): void }) {
  const { title, text, rows = [], fields = [], actions } = page;
  const [error, setError] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  // Runs one action with the form's values, keyed by field name. The buttons are disabled
  // meanwhile. Success doesn't close the sheet here: that is up to the action.
  async function run(action: SheetPage['actions'][number] | undefined, form: HTMLFormElement) {
    setIsBusy(true);
    setError('');
    try {
      await action?.run(Object.fromEntries(new FormData(form)) as SheetValues);
    } catch (failure) {
      // A failed action leaves the sheet open with its message, and what was typed stays, as the
      // fields keep their own values.
      setError(failure instanceof Error ? failure.message : String(failure));
    }
    setIsBusy(false);
  }

  return (
    <div className="veil">
      <form
        className="sheet"
        role="dialog"
        aria-label={title}
        noValidate
        onSubmit={(event) => {
          // Otherwise the browser would submit the form itself and load a new page.
          event.preventDefault();
          const { submitter } = event.nativeEvent as SubmitEvent;
          // Each submit button carries its action's position: the second has value "1" and runs
          // actions[1]. Without a submitter the first action runs.
          const position = Number((submitter as HTMLButtonElement | null)?.value ?? 0);
          void run(actions[position], event.currentTarget);
        }}
      >
        <header>
          <h1>{title}</h1>
          <button type="button" aria-label="Close" onClick={onClose}>
            ✕
          </button>
        </header>
        {text && <p>{text}</p>}
        {rows.length > 0 && (
          <dl>
            {rows.map(([label, value]) => (
              <div key={label}>
                <dt>{label}</dt>
                <dd>{value}</dd>
              </div>
            ))}
          </dl>
        )}
        {fields.map(({ name, label, kind, value }) => (
          <label key={name}>
            {label}
            <input
              name={name}
              type={inputTypes[kind]}
              inputMode={kind === 'dollars' ? 'decimal' : undefined}
              autoComplete="off"
              defaultValue={value}
            />
          </label>
        ))}
        {error && (
          <p className="error" role="alert">
            {error}
          </p>
        )}
        {actions.map(({ label }, position) => (
          <button key={label} type="submit" value={position} disabled={isBusy} className={position ? 'plain' : 'main'}>
            {label}
          </button>
        ))}
      </form>
    </div>
  );
}

/**
 * Only the latest address is shown. The key is the length of the list, so opening the same address
 * twice still gives a new notice.
 */
function OpenedElsewhere({ shell }: { shell: Shell }) {
  const opened = useValue(shell.openedElsewhere);
  const latest = opened.at(-1);
  if (!latest) return null;
  return (
    // A new key starts its fading anew.
    <div key={opened.length} className="notice" role="status">
      A real phone would now open: {latest}
    </div>
  );
}

function HomeScreen({ onOpen }: { onOpen(): void }) {
  return (
    <div className="home">
      <button type="button" onClick={onOpen}>
        <span className="icon" aria-hidden>
          S
        </span>
        Sportsbook
      </button>
    </div>
  );
}
