import { COLORS } from '#/config/theme/tokens/tokenNames';

interface PillLook {
  /** On a dark band. */
  inverse?: boolean;
  selected?: boolean;
  disabled?: boolean;
  hovered?: boolean;
  large?: boolean;
}

const regular = {
  height: 32,
  spacing: 'space3' as const,
  iconSize: 'sm' as const,
  labelSize: 'sm' as const,
};
const large = {
  height: 44,
  spacing: 'space4' as const,
  iconSize: 'md' as const,
  labelSize: 'md' as const,
};

export function pillStyle({ inverse, selected, disabled, hovered, large: isLarge }: PillLook) {
  const kind = inverse ? 'Inverse' : 'Primary';
  const content = disabled ? 'Disabled' : selected ? 'Selected' : 'Base';
  const background = !disabled && hovered ? (selected ? 'SelectedHover' : 'Hover') : content;
  return {
    ...(isLarge ? large : regular),
    colour: COLORS[`componentPill${kind}Background${background}`],
    contentColour: COLORS[`componentPill${kind}Content${content}`],
    cornerRadius: 'borderRadiusCircle' as const,
    contentSpacing: 'space1' as const,
    /** The count bubble is round as the pill's end is: it sits a little closer to it than a text. */
    countSpacingOffset: -4,
  };
}
