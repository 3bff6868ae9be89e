/*
 * Pairs an information button with the help sheet it opens, and reports the opening to analytics.
 * The open state lives here, so a caller only says which reward to explain.
 */
import { useState } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { type ExplainedReward, RewardHelpModal } from './RewardHelpModal';

/** Analytics have always known this sheet as one of the preferences'. */
const details = { module: 'preferences', eventLabel: 'odds_format', eventCategory: 'preferences' };

/** Explains a kind of reward. */
export function RewardInfo({ reward, accessibilityLabel }: { reward: ExplainedReward; accessibilityLabel: string }) {
  const { analytics } = useDependencies();
  const [isOpen, setIsOpen] = useState(false);
  function open() {
    // One press logs two events, the click and the view of the sheet, which share their details
    // and differ in eventAction. Closing logs nothing.
    setIsOpen(true);
    analytics.log(EventNames.INFO_ICON_CLICKED, { ...details, eventAction: 'info_icon_clicked' });
    analytics.log(EventNames.PREFERENCES_MODAL_VIEWED, { ...details, eventAction: 'preferences_modal_viewed' });
  }
  // The sheet stays mounted and isVisible alone shows or hides it.
  return (
    <>
      <InformationButton accessibilityLabel={accessibilityLabel} onInteraction={open} />
      <RewardHelpModal reward={reward} isVisible={isOpen} onDismiss={() => setIsOpen(false)} />
    </>
  );
}
