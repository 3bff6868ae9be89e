import type { ColorToken, SpaceToken } from '#/config/theme/tokens/themeTypes';
import { COLORS } from '#/config/theme/tokens/tokenNames';
import { resolveInteractionState, type Interaction, type InteractionState } from './interactionState';

const variantWords = {
  primary: 'Primary',
  secondary: 'Secondary',
  tertiary: 'Tertiary',
  transparent: 'Transparent',
  destructive: 'Destructive',
  buttonLink: 'ButtonLink',
} as const;
export type ButtonVariant = keyof typeof variantWords;
export type ButtonSize = 'regular' | 'small';

const stateWords = {
  base: 'Base',
  hover: 'Hover',
  // The browser rings a focused button. With a colour of its own it would stay dark after each press.
  focus: 'Base',
  hoverFocus: 'Hover',
  active: 'Active',
  loading: 'Disabled',
  disabled: 'Disabled',
} as const satisfies Record<InteractionState, string>;

interface ButtonColours {
  colour: ColorToken;
  borderColor: ColorToken;
  contentColour: ColorToken;
}

/** Every variant in every state, made once. */
const colours = Object.fromEntries(
  Object.entries(variantWords).map(([variant, word]) => [
    variant,
    Object.fromEntries(
      Object.entries(stateWords).map(([state, ending]) => [
        state,
        {
          colour: COLORS[`componentButton${word}Background${ending}`],
          borderColor: COLORS[`componentButton${word}Border${ending}`],
          contentColour: COLORS[`componentButton${word}Content${ending}`],
        },
      ]),
    ),
  ]),
) as Record<ButtonVariant, Record<InteractionState, ButtonColours>>;

interface Spacing {
  x: SpaceToken;
  y: SpaceToken;
}

/** One line of text makes a regular button 46 high, a small one 36; a second line takes the room of the padding. */
const spacings: Record<ButtonSize, { oneLine: Spacing; twoLines: Spacing }> = {
  regular: { oneLine: { x: 'space4', y: 'space3' }, twoLines: { x: 'space4', y: 'space1' } },
  small: { oneLine: { x: 'space3', y: 'space2' }, twoLines: { x: 'space3', y: 'space1' } },
};
const contentSpacing: Spacing = { x: 'space2', y: 'space0' };

interface ButtonLook extends Interaction {
  variant?: ButtonVariant;
  size?: ButtonSize;
  /** Whether a second line is shown. */
  description?: boolean;
}

export function buttonStyle({ variant = 'primary', size = 'regular', description, ...interaction }: ButtonLook) {
  return {
    ...colours[variant][resolveInteractionState(interaction)],
    spacing: spacings[size][description ? 'twoLines' : 'oneLine'],
    contentSpacing,
    borderStyle: 'borderStyleSolidStyle' as const,
    borderWidth: 'borderWidthDefault' as const,
    cornerRadius: 'componentButtonCornerRadius' as const,
  };
}
