/*
 * Draws a titled section of bets: a header with its explanation and, unless folded, the bets
 * below. Whoever uses it owns the expanded state and passes it in `folding`; the section only asks
 * for the opposite when the header is pressed.
 */
import type { ReactNode } from 'react';
import { SectionHeader } from '#/betslip/frame/SectionHeader';
import { prepareLayoutTransition, SectionSpace } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetId } from '../../model/bets/betIds';
import { getHasWagerBeside } from '../../model/selectors/betslipSelectors';

interface BetsSectionProps {
  kind: BetId;
  title: string;
  /** Explains these bets. */
  info: ReactNode;
  /** Of a section that folds. */
  folding?: {
    isExpanded: boolean;
    setIsExpanded(isExpanded: boolean): void;
    expandLabel: string;
    closeLabel: string;
    testID: string;
  };
  testID: string;
  children: ReactNode;
}

/** Bets of their own, below the selections. One with a wager can't be folded away: it would be placed unseen. */
export function BetsSection({ kind, title, info, testID, children, ...section }: BetsSectionProps) {
  const hasWager = useStateSelector((state) => getHasWagerBeside(state, kind));
  // A wager drops the folding altogether: the header gets no toggle, and the bets are drawn even
  // if `isExpanded` is false.
  const folding = hasWager ? undefined : section.folding;
  function toggle() {
    // Comes before the change of state, so that the transition is prepared when the new layout
    // arrives.
    prepareLayoutTransition();
    folding?.setIsExpanded(!folding.isExpanded);
  }
  return (
    <Column>
      <SectionSpace />
      <SectionHeader title={title} folding={folding && { ...folding, toggle }} testID={testID}>
        {info}
      </SectionHeader>
      {folding?.isExpanded === false ? null : (
        <Column borderBottomWidth={1} borderColor="internal">
          {children}
        </Column>
      )}
    </Column>
  );
}
