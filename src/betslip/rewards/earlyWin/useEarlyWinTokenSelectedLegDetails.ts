import { useStateSelector } from '#/store/useStateSelector';
import { selectBetslipSelectionByRunnerId } from '../../model/selectors/selectionCounts';

/** How a leg is shown where there is little room; nothing when it has left the betslip. */
export function useEarlyWinTokenSelectedLegDetails(runnerId: string) {
  const selection = useStateSelector(selectBetslipSelectionByRunnerId(runnerId));
  if (!selection) return undefined;
  const { name = '', nameAbbr, logo } = selection;
  return { name, logoSrc: logo, nameAbbr: nameAbbr || name.slice(0, 3).toUpperCase() };
}
