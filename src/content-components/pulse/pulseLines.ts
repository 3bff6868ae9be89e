import type { PulseOption } from './pulseTypes';

/** The line that a card shows at the moment. */
export interface PulseLine {
  marketId: string;
  selectionId: number;
}

export const allOptionsHaveSameSelectionId = (options: readonly PulseOption[]) =>
  options.every(({ selectionId }) => selectionId === options[0]?.selectionId);

/** Where the line stands among the options; -1 when it is none of them. */
export function findLineIndex(options: readonly PulseOption[], { marketId, selectionId }: PulseLine): number {
  const isMarket = (option: PulseOption) => option.marketId === marketId;
  const isSelection = (option: PulseOption) => option.selectionId === selectionId;
  const exact = options.findIndex((option) => isMarket(option) && isSelection(option));
  if (exact >= 0) return exact;
  return options.findIndex(allOptionsHaveSameSelectionId(options) ? isMarket : isSelection);
}
