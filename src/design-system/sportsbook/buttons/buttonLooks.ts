/*
 * Maps a button type and its state to the colour names that `BaseButton` draws with.
 * `buttonLookOf` picks the type's entry, flattens it if disabled, then moves the pressed ground
 * into `background`, so the caller never sees two grounds.
 */
import type { BackgroundColor, BorderColor, TextColor } from '../styles/styleProps';

export type ButtonType =
  | 'primary'
  | 'secondary'
  | 'tertiary'
  | 'tertiaryAlt'
  | 'naked'
  | 'nakedWhite'
  | 'transparentWhite'
  | 'qvPro'
  | 'chooseYourReward';

interface ButtonLook {
  background: BackgroundColor;
  pressedBackground: BackgroundColor;
  border: BorderColor;
  label: TextColor;
}

/**
 * Shared by the two white types, which differ in their border alone.
 */
const onDark = { background: 'transparent', pressedBackground: 'multiProductHeaderButton' } as const;

/** Names of the theme's colours by button type. */
const looks: Record<ButtonType, ButtonLook> = {
  primary: { background: 'primary', pressedBackground: 'primaryPressed', border: 'invisible', label: 'buttonCopy' },
  secondary: { background: 'content', pressedBackground: 'accent', border: 'primary', label: 'link' },
  tertiary: { background: 'accent', pressedBackground: 'neutral', border: 'invisible', label: 'tertiaryButton' },
  tertiaryAlt: { background: 'content', pressedBackground: 'neutral', border: 'default', label: 'copy' },
  naked: { background: 'transparent', pressedBackground: 'accent', border: 'invisible', label: 'link' },
  nakedWhite: { ...onDark, border: 'invisible', label: 'copyDarkBackground' },
  transparentWhite: { ...onDark, border: 'darkBackground', label: 'copyDarkBackground' },
  qvPro: { background: 'qvProInterstitial', pressedBackground: 'qvProBenefit', border: 'qvPro', label: 'qvPro' },
  chooseYourReward: {
    background: 'generosityCore',
    pressedBackground: 'oddsBoostLight',
    border: 'invisible',
    label: 'oddsBoostTagText',
  },
};

/** A button that can't be pressed is flat and quiet, whatever its type; without a ground of its own it gets none. */
function disabledLook({ background }: ButtonLook): ButtonLook {
  // A disabled `secondary` goes from `content` to `disabled`, while a disabled `naked` stays
  // transparent. Using the same ground for pressed keeps a press from showing.
  const ground = background === 'transparent' ? 'transparent' : 'disabled';
  return { background: ground, pressedBackground: ground, border: 'invisible', label: 'disabledCopy' };
}

interface ButtonState {
  disabled?: boolean;
  pressed?: boolean;
}

/** Dialogs of services may name other types: those look like the primary button. */
export function buttonLookOf(type: string, { disabled = false, pressed = false }: ButtonState) {
  // An own-key check, so that an inherited name such as `toString` also falls back to `primary`.
  const look = Object.hasOwn(looks, type) ? looks[type as ButtonType] : looks.primary;
  // The pressed ground is split off and returned only as `background`: `primary` pressed gives
  // `primaryPressed`, with border and label unchanged.
  const { pressedBackground, ...shown } = disabled ? disabledLook(look) : look;
  return pressed ? { ...shown, background: pressedBackground } : shown;
}
