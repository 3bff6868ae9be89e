import { textScale } from '#/config/theme/textScale';
import type { TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';

/** How many characters of a size a bet's field holds on the narrowest phone, the largest size first. */
type Steps = readonly { room: number; fontSize: TextStyleProps['fontSize'] }[];

export const titleSteps: Steps = [
  { room: 15, fontSize: 'subtitle' },
  { room: Infinity, fontSize: 'tinycopy' },
];
export const amountSteps: Steps = [
  { room: 10.5, fontSize: 'subheading' },
  { room: 12, fontSize: 'default' },
  { room: 14, fontSize: 'smallcopy' },
  { room: Infinity, fontSize: 'tinycopy' },
];

const NARROWEST_PHONE = 320;
/** An icon in the field takes as much room as so many characters. */
const ICON_LENGTH = 2;

/** An amount that is cut off is a wrong amount: a text too long for its field in one size gets the next one. */
export function sizeThatFits(text: string, steps: Steps, windowWidth: number, hasIcon = false) {
  const length = ((text.length * textScale + (hasIcon ? ICON_LENGTH : 0)) * NARROWEST_PHONE) / windowWidth;
  return steps.find(({ room }) => length <= room)?.fontSize;
}
