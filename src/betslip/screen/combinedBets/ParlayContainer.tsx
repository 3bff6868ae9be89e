import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { PARLAY_BET_KEY } from '../../model/entries/betKeys';
import { WarningBox } from '../../notices/WarningBox';
import { CombinedBetCell } from './CombinedBetCell';
import { useLogModuleViewed } from './useLogModuleViewed';

const ParlayUnavailable = () => (
  <Column>
    <Text fontVariation="bold" fontSize="subheading" paddingX="screenEdge" paddingY="siblingSpace">
      {QVLocalisedString('betSlipContainer.parlayCell.errorTitle')}
    </Text>
    <WarningBox text={QVLocalisedString('betslipErrorText.cannotBeCombined')} />
  </Column>
);

/** The parlay of all selections, or why there is none. */
export function ParlayContainer() {
  useLogModuleViewed('normal_parlay');
  const isPriced = useStateSelector(({ betslip }) => betslip.parlay.betWithOdds !== undefined);
  return isPriced ? <CombinedBetCell betKey={PARLAY_BET_KEY} /> : <ParlayUnavailable />;
}
