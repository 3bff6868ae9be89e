export const ObpDialogConstants = {
  /** A refused placement, whatever the reason but a changed price. */
  OBP_DIALOG_ID_BET_PLACEMENT_ERROR: 'OBP_DIALOG_ID_BET_PLACEMENT_ERROR',
  OBP_DIALOG_ID_BET_PLACEMENT_PRICE_CHANGE: 'OBP_DIALOG_ID_BET_PLACEMENT_PRICE_CHANGE',
} as const;

export const ObpBetPlacementErrorDialogIds: readonly string[] = Object.values(ObpDialogConstants);
