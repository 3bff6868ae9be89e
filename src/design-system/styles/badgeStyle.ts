/*
 * Gives a small round counter its token names and a fixed size of 18, with the disabled trio of
 * counter colours only when `disabled` is truthy.
 */
import { counterColours } from '#/config/theme/tokens/statusPalette';

export function badgeStyle({ disabled }: { disabled?: boolean }) {
  const { background, border, content } = disabled ? counterColours.disabled : counterColours.base;
  return {
    colour: background,
    borderColor: border,
    contentColour: content,
    borderStyle: 'borderStyleSolidStyle' as const,
    borderWidth: 'borderWidth010' as const,
    cornerRadius: 'borderRadiusCircle' as const,
    size: 18,
    spacing: 'space1' as const,
  };
}
