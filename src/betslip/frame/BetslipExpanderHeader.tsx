/*
 * Connects a section's title to its expander in the store: the stored value says whether the
 * section is open, and a press flips it and logs the change. Drawing is left to the section
 * header, which gets the texts and the toggle. As the state lies in the store, it isn't lost when
 * this component unmounts.
 */
import type { ReactNode } from 'react';
import { BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { SectionHeader } from './SectionHeader';
import { betslipActions } from '../model/betslipSlice';
import type { BetslipState } from '../model/betslipTypes';

interface BetslipExpanderHeaderProps {
  expanderKey: keyof BetslipState['betslipExpanders'];
  sectionHeaderCopy: string;
  accessibilityLabelExpandCopy: string;
  accessibilityLabelCloseCopy: string;
  accessibilityHintCopy: string;
  /** The section in analytics. */
  eventLabel: string;
  /**
   * Runs on opening only, before the general event is logged.
   */
  expandAnalyticHandler?: () => void;
  /** A wager can't be folded away: it would be placed unseen. */
  hasWager?: boolean;
  /** Beside the title. */
  children?: ReactNode;
}

/** The title of a section of the main betslip, which folds. */
export function BetslipExpanderHeader({ expanderKey, eventLabel, hasWager, ...props }: BetslipExpanderHeaderProps) {
  const { analytics } = useDependencies();
  const dispatch = useStoreDispatch();
  const isExpanded = useStateSelector(({ betslip }) => betslip.betslipExpanders[expanderKey]);
  // The value of isExpanded is the one from the last render, so after the dispatch it still tells
  // the state before the press: true here means that the section has just been closed.
  function toggle() {
    dispatch(betslipActions.toggleExpander(expanderKey));
    if (!isExpanded) props.expandAnalyticHandler?.();
    analytics.log(isExpanded ? EventNames.BETSLIP_CONTAINER_COLLAPSED : EventNames.BETSLIP_CONTAINER_EXPANDED, {
      eventLabel,
      eventCategory: EventCategories.BETSLIP,
      module: BetModule.BETSLIP,
    });
  }
  // Without the folding prop the header gets no toggle. That holds only for an open section with a
  // wager; a closed one can still be opened.
  return (
    <SectionHeader
      title={props.sectionHeaderCopy}
      folding={
        isExpanded && hasWager
          ? undefined
          : {
              isExpanded,
              toggle,
              expandLabel: props.accessibilityLabelExpandCopy,
              closeLabel: props.accessibilityLabelCloseCopy,
              hint: props.accessibilityHintCopy,
            }
      }
    >
      {props.children}
    </SectionHeader>
  );
}
