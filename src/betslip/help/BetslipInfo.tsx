import { useState } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { BetslipHelpModal, type HelpCopy } from './BetslipHelpModal';
import { openBettingGuide } from './openBettingGuide';

interface BetslipInfoProps {
  copy: HelpCopy;
  /** Stands above the texts. */
  iconName: IconName;
  iconWidth: number;
  iconHeight: number;
  accessibilityLabel?: string;
}

/** Beside the title of a section: what kind of bet it holds. */
export function BetslipInfo({ copy, iconName, iconWidth, iconHeight, accessibilityLabel }: BetslipInfoProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable
        width={44}
        height={44}
        alignChildren="center"
        contentPosition="center"
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel ?? `${copy.header}, ${QVLocalisedString('accessibility.information')}`}
        onInteraction={() => setIsOpen(true)}
      >
        <Icon name="information" size={17} fill="link" />
      </Touchable>
      <BetslipHelpModal
        isVisible={isOpen}
        copy={copy}
        onDismiss={() => setIsOpen(false)}
        secondaryButtonText={QVLocalisedString('betSlipContainer.betslipInfoModal.neutral')}
        onSecondaryButtonPress={openBettingGuide}
      >
        <Icon name={iconName} width={iconWidth} height={iconHeight} />
      </BetslipHelpModal>
    </>
  );
}
