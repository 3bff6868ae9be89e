import type { ReactNode } from 'react';
import { SectionHeader } from '#/betslip/frame/SectionHeader';
import { prepareLayoutTransition, SectionSpace } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';

interface BetsSectionProps {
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

/** Bets of their own, below the selections. */
export function BetsSection({ title, info, folding, testID, children }: BetsSectionProps) {
  function toggle() {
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
