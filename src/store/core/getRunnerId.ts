/** The key under which the store keeps a runner: a selection id alone can stand in several markets. */
export function getRunnerId({ marketId, selectionId }: { marketId: string; selectionId: number | string }): string {
  return `${marketId}-${selectionId}`;
}
