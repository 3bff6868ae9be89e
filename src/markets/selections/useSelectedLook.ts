import { useState } from 'react';

/** The look turns with the press and follows the betslip from then on; a refused press turns it back. */
export function useSelectedLook(isHighlighted: boolean) {
  const [look, setLook] = useState({ isSelected: isHighlighted, isHighlighted });
  if (look.isHighlighted !== isHighlighted) setLook({ isSelected: isHighlighted, isHighlighted });
  const show = (isSelected: boolean) => setLook({ isSelected, isHighlighted });
  return [look.isSelected, show] as const;
}
