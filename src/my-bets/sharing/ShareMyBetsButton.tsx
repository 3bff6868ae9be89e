import { BetModule } from '#/analytics';
import { useShareBet } from '#/betslip/sharing/useShareBet';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { BetButton } from '../rows/BetButton';
import { buildMyBetsBetPreview, toMarketAndSelectionIds } from './myBetPreview';

/** Passes on an open bet that others can bet on. */
export function ShareMyBetsButton({ bet }: { bet: MyBetDetails }) {
  const { store } = useDependencies();
  const { share, loading } = useShareBet({
    betId: bet.betId,
    module: BetModule.MYBETS,
    tab: 'ACTIVE',
    selections: toMarketAndSelectionIds(bet),
    isShareable: true,
    buildPreview() {
      const state = store.getState();
      return buildMyBetsBetPreview(bet, getCurrentDisplayOddsType(state), getSportsbookRegion(state));
    },
  });
  if (!share) return null;
  const title = QVLocalisedString('myBets.share.buttonTitle');
  return (
    <BetButton
      icon="share"
      text={title}
      title={title}
      disabled={loading}
      onInteraction={share}
      testID="my-bets-share-bet"
    >
      {loading ? <ProgressView /> : undefined}
    </BetButton>
  );
}
