import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BetslipHelpModal } from './BetslipHelpModal';
import { CheckItem } from './CheckItem';
import { openBettingGuide } from './openBettingGuide';

const pictures = { roundRobin: 'roundRobinIllustration', teasers: 'teasersIllustration' } as const;

interface BetTypeHelpProps {
  betType: keyof typeof pictures;
  isVisible: boolean;
  onClose(): void;
}

/** Explains a kind of bet that takes the selections of the betslip in another way. */
export function BetTypeHelp({ betType, isVisible, onClose }: BetTypeHelpProps) {
  const { row1, row2, row3, ...copy } = QVLocalisedString(`betSlipContainer.${betType}Help`);
  function openGuide() {
    openBettingGuide();
    onClose();
  }
  return (
    <BetslipHelpModal
      isVisible={isVisible}
      copy={{ ...copy, body: [row1, row2, row3] }}
      onDismiss={onClose}
      renderBodyItem={(text) => <CheckItem>{text}</CheckItem>}
      secondaryButtonText={QVLocalisedString('betSlipContainer.betslipInfoModal.screenTitle')}
      onSecondaryButtonPress={openGuide}
    >
      <Icon name={pictures[betType]} width={228} height={157} />
    </BetslipHelpModal>
  );
}
