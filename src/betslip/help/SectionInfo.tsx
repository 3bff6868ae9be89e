import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { BetslipInfo } from './BetslipInfo';
import type { HelpCopy } from './BetslipHelpModal';
import { openBettingGuide } from './openBettingGuide';

interface SectionInfoProps {
  copy: HelpCopy;
  iconName: IconName;
  iconWidth: number;
  iconHeight: number;
}

/** What kind of bet a section of the main betslip holds, with the way to the guide to all bets. */
export const SectionInfo = ({ copy, iconName, iconWidth, iconHeight }: SectionInfoProps) => (
  <BetslipInfo
    copy={copy}
    secondaryButtonText={QVLocalisedString('betSlipContainer.betslipInfoModal.neutral')}
    onSecondaryButtonPress={openBettingGuide}
  >
    <Icon name={iconName} width={iconWidth} height={iconHeight} />
  </BetslipInfo>
);
