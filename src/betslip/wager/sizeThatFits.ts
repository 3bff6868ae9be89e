import { textScale } from '#/config/theme/textScale';

interface Sizes<Size> {
  /** How many characters of the normal size a field holds on the narrowest phone. */
  room: number;
  normal: Size;
  smaller: Size;
}

/** An amount that is cut off is a wrong amount: what is too long in the customer's text size gets a smaller one. */
export const sizeThatFits = <Size>(text: string, { room, normal, smaller }: Sizes<Size>): Size =>
  text.length * textScale > room ? smaller : normal;
