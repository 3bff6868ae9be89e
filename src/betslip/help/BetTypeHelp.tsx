/*
 * Fills the shared help sheet with the picture and ticked lines of one bet type, while the caller
 * decides when it is visible.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BetslipHelpModal } from './BetslipHelpModal';
import { CheckItem } from './CheckItem';

/**
 * The keys are the accepted bet types and also part of the copy key: 'teasers' reads
 * betSlipContainer.teasersHelp.
 */
const pictures = { roundRobin: 'roundRobinIllustration', teasers: 'teasersIllustration' } as const;

interface BetTypeHelpProps {
  betType: keyof typeof pictures;
  isVisible: boolean;
  onClose(): void;
}

/** Explains a kind of bet that takes the selections of the betslip in another way. */
export function BetTypeHelp({ betType, isVisible, onClose }: BetTypeHelpProps) {
  // The rows become the body, in this order; the other texts go on under their own names.
  const { row1, row2, row3, ...copy } = QVLocalisedString(`betSlipContainer.${betType}Help`);
  return (
    <BetslipHelpModal
      isVisible={isVisible}
      copy={{ ...copy, body: [row1, row2, row3] }}
      onDismiss={onClose}
      renderBodyItem={(text) => <CheckItem>{text}</CheckItem>}
      guideButtonText={QVLocalisedString('betSlipContainer.betslipInfoModal.screenTitle')}
    >
      <Icon name={pictures[betType]} width={228} height={157} />
    </BetslipHelpModal>
  );
}
