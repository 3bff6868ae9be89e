import { useStateSelector } from '#/store/useStateSelector';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { BetSlipRunnerDetails } from '../betCell/BetSlipRunnerDetails';
import { SGP_MULTI_BET_KEY } from '../model/entries/betKeys';
import { WarningBox } from '../notices/WarningBox';
import { CombinedBetCell } from '../screen/combinedBets/CombinedBetCell';
import { useLogModuleViewed } from '../screen/combinedBets/useLogModuleViewed';

/** The bet on same game parlays and other selections together, or that they can't be combined. */
export function SGPMultipleContainer() {
  useLogModuleViewed('sgp_plus');
  const isPriced = useStateSelector(({ betslip }) => betslip.sameGameMultiples.betWithOdds !== undefined);
  if (isPriced) return <CombinedBetCell betKey={SGP_MULTI_BET_KEY} />;
  return (
    <Column>
      <Column paddingX="screenEdge" paddingY="siblingSpace">
        <BetSlipRunnerDetails betKey={SGP_MULTI_BET_KEY} />
      </Column>
      <WarningBox text={QVLocalisedString('betslipErrorText.cannotBeCombined')} />
    </Column>
  );
}
