/*
 * Draws the controls beside the phone and applies them to its shell. Device settings make a round
 * trip: a click changes one key of shell.device, and useValue brings the new state back, which
 * marks the chosen button. The panel keeps no copy of the settings; its only state of its own is
 * whether it is unfolded.
 */
import { useState } from 'react';
import type { DeviceState } from '../../modules/device.ts';
import type { BrowserPhone } from '../browserPhone.ts';
import { useValue } from '../useValue.ts';

/**
 * Ties the values to the type of the chosen key, so a list for 'isConnected' takes true and false
 * and rejects 'portrait' at compile time.
 */
type Choices<Key extends keyof DeviceState> = readonly (readonly [label: string, value: DeviceState[Key]])[];

/**
 * "Ask" maps to 'denied' and "Refused" to 'blocked': a denied permission can still be requested, a
 * blocked one cannot.
 */
const permissionChoices: Choices<'locationPermission'> = [
  ['Allowed', 'granted'],
  ['Ask', 'denied'],
  ['Refused', 'blocked'],
];

/** What a person can do to the phone that stands beside it. */
export function Panel({ phone: { shell }, isGallery }: { phone: BrowserPhone; isGallery: boolean }) {
  const device = useValue(shell.device);
  // Folding changes only a class name, so the controls stay mounted.
  const [isUnfolded, setIsUnfolded] = useState(false);

  // Builds one group of buttons for one device key. Labels serve as React keys and must differ
  // within a group. The pressed mark uses strict equality, so values should be primitives, and a
  // state outside the list, such as a text scale of 1.2, marks no button. It is called as a plain
  // function: as a component defined in here it would be a new type on each render and its buttons
  // would remount, losing focus.
  const choose = <Key extends keyof DeviceState>(title: string, key: Key, choices: Choices<Key>) => (
    <fieldset className={key === 'heldAs' ? 'turn' : undefined}>
      <legend>{title}</legend>
      <div className="choices">
        {choices.map(([label, value]) => (
          <button
            key={label}
            type="button"
            aria-pressed={device[key] === value}
            onClick={() => shell.device.change({ [key]: value })}
          >
            {label}
          </button>
        ))}
      </div>
    </fieldset>
  );

  return (
    // The field that is in use on the phone stays so.
    <aside className="panel" aria-label="Phone controls" onMouseDown={(event) => event.preventDefault()}>
      <button type="button" className="unfold" aria-expanded={isUnfolded} onClick={() => setIsUnfolded(!isUnfolded)}>
        Phone controls <span aria-hidden>{isUnfolded ? '▾' : '▴'}</span>
      </button>
      <div className={isUnfolded ? 'controls' : 'controls folded'}>
        <button type="button" className="back" onClick={() => shell.goBack()}>
          <span aria-hidden>◁</span> Back
        </button>
        {choose('Held', 'heldAs', [
          ['Portrait', 'portrait'],
          ['Landscape', 'landscape'],
        ])}
        {choose('App', 'isInForeground', [
          ['Foreground', true],
          ['Background', false],
        ])}
        {choose('Window', 'windowMode', [
          ['Edge to edge', 'edgeToEdge'],
          ['Between bars', 'betweenBars'],
        ])}
        {choose('Network', 'isConnected', [
          ['On', true],
          ['Off', false],
        ])}
        {choose('Location permission', 'locationPermission', permissionChoices)}
        {choose('Place', 'place', [
          ['In the state', 'inside'],
          ['Outside', 'outside'],
          ['Abroad', 'abroad'],
        ])}
        {choose('Device colours', 'colorScheme', [
          ['Light', 'light'],
          ['Dark', 'dark'],
        ])}
        {choose('Text size', 'textScale', [
          ['100 %', 1],
          ['115 %', 1.15],
          ['130 %', 1.3],
        ])}
        <fieldset>
          <legend>More</legend>
          <ul>
            {shell.controls.map(({ label, run }) => (
              <li key={label}>
                <button type="button" onClick={run}>
                  {label}
                </button>
              </li>
            ))}
            <li>{isGallery ? <a href="/">The app</a> : <a href="/gallery">Component gallery</a>}</li>
          </ul>
        </fieldset>
      </div>
    </aside>
  );
}
