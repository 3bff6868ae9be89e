/*
 * Builds the help copy of one bet type and hands it to BetslipInfo.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { BetslipInfo } from './BetslipInfo';
import { CheckItem } from './CheckItem';
import { openBettingGuide } from './openBettingGuide';

/**
 * A further bet type needs an entry here and a copy entry named after its key: 'roundRobin' is
 * looked up as betSlipContainer.roundRobinHelp.
 */
const pictures = { roundRobin: 'roundRobinIllustration', teasers: 'teasersIllustration' } as const;

/** Explains a kind of bet that takes the selections of the betslip in another way. */
export function BetTypeInfo({ betType }: { betType: keyof typeof pictures }) {
  // Takes the rows out so that they can go on as a list in body.
  const { row1, row2, row3, ...copy } = QVLocalisedString(`betSlipContainer.${betType}Help`);
  return (
    <BetslipInfo
      copy={{ ...copy, body: [row1, row2, row3] }}
      renderBodyItem={(text) => <CheckItem>{text}</CheckItem>}
      secondaryButtonText={QVLocalisedString('betSlipContainer.betslipInfoModal.screenTitle')}
      onSecondaryButtonPress={openBettingGuide}
    >
      <Icon name={pictures[betType]} width={228} height={157} />
    </BetslipInfo>
  );
}
