import { useState } from 'react';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { BetslipHelpModal, type HelpCopy } from './BetslipHelpModal';

interface BetslipInfoProps {
  copy: HelpCopy;
  iconName: IconName;
  iconWidth: number;
  iconHeight: number;
  /** Of the button. */
  accessibilityLabel?: string;
}

/** Beside the title of a section: a button that explains its bets, with the way to the guide to all bets. */
export function BetslipInfo({
  copy,
  iconName,
  iconWidth,
  iconHeight,
  accessibilityLabel = `${copy.header}, ${QVLocalisedString('accessibility.information')}`,
}: BetslipInfoProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <InformationButton accessibilityLabel={accessibilityLabel} onInteraction={() => setIsOpen(true)} />
      <BetslipHelpModal
        isVisible={isOpen}
        copy={copy}
        onDismiss={() => setIsOpen(false)}
        guideButtonText={QVLocalisedString('betSlipContainer.betslipInfoModal.neutral')}
      >
        <Icon name={iconName} width={iconWidth} height={iconHeight} />
      </BetslipHelpModal>
    </>
  );
}
