/*
 * Hands the switch for the full-betslip modal to components below its provider. Used outside one,
 * the hook throws at once instead of returning undefined.
 */
import { createContext, useContext } from 'react';

interface MaxSelections {
  setIsMaxSelectionsModalVisible(isVisible: boolean): void;
}

export const MaxSelectionsContext = createContext<MaxSelections | undefined>(undefined);

/** Tells the customer that the betslip is full. */
export function useMaxSelectionsContext(): MaxSelections {
  const context = useContext(MaxSelectionsContext);
  if (!context) throw new Error('useMaxSelectionsContext must be used within MaxSelectionsContext.Provider');
  return context;
}
