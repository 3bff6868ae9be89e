export type SelectionControlSize = 'lg' | 'md' | 'sm' | 'xs';

export const isRoomy = (size: SelectionControlSize) => size === 'lg' || size === 'md';

/** Between a control and its text. */
export const getGapSpace = (size: SelectionControlSize) => (isRoomy(size) ? 'space2' : 'space1');

/** The size of the smaller text under a control's label. */
export function getLabelTextSize(size: SelectionControlSize) {
  if (size === 'xs') return 'sm';
  return size === 'lg' ? 'md' : size;
}

/** How far a mark is moved down to stand level with the first line of its label. */
export const levelWithLabel = { lg: 2, md: 2, sm: 1, xs: 1 } satisfies Record<SelectionControlSize, number>;
