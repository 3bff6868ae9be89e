export interface TabLayout {
  x: number;
  width: number;
}

/** How far a bar is scrolled so that a tab is in view, with a good part of its left neighbour. */
export function calculateOffsetPosition(layoutId: string, layouts: Readonly<Record<string, TabLayout>>): number {
  const layout = layouts[layoutId];
  if (!layout) return 0;
  const inOrder = Object.values(layouts).sort((first, second) => first.x - second.x);
  const before = inOrder[inOrder.indexOf(layout) - 1];
  return Math.max(0, Math.ceil(layout.x - 1.25 * (before?.width ?? 0)));
}
