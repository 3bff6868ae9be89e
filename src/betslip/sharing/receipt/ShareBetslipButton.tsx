import { BetModule } from '#/analytics';
import { Receipt, type ReceiptScreen } from '#/betslip/model/receipts/receiptModel';
import { useShareBet } from '#/betslip/sharing/useShareBet';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { useStateSelector } from '#/store/useStateSelector';
import { buildBetReceiptPreview } from './betReceiptPreview';
import { getMarketsAndSelectionsFromBetRows, includesBlockedCompetitions, totalOddsInvalid } from './shareChecks';

/** Offers a link to the one bet of a receipt, as long as others can bet on it. */
export function ShareBetslipButton({ receipt }: { receipt: ReceiptScreen }) {
  const { store } = useDependencies();
  const markets = useStateSelector((state) => state.cache.cmsContent.markets);
  const competitions = useStateSelector((state) => state.cache.cmsContent.competitions);

  const isSingle = receipt.type === Receipt.Single;
  const selections = getMarketsAndSelectionsFromBetRows(isSingle ? [receipt.betRow] : receipt.betRows, markets);
  const { runnerDisplayCurrentOdds } = isSingle ? receipt.betRow.oddsDetails : receipt.oddsDetails;
  const { share, loading } = useShareBet({
    betId: receipt.betId,
    module: BetModule.BETSLIP,
    selections,
    isShareable:
      !totalOddsInvalid(runnerDisplayCurrentOdds) && !includesBlockedCompetitions(markets, competitions, selections),
    buildPreview: () => buildBetReceiptPreview(store.getState(), receipt),
  });
  if (!share) return null;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('betReceipt.share.buttonTitle')}
      accessibilityState={{ disabled: loading, busy: loading }}
      disabled={loading}
      minHeight={44}
      minWidth={52}
      alignChildren="center"
      contentPosition="center"
      testID="betReceiptShareButtonHeader"
      onInteraction={share}
    >
      {loading ? <ProgressView dotColor="#FFFFFF" /> : <Icon name="share" size={20} fill="copyDarkBackground" />}
    </Touchable>
  );
}
