import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { LinkRow } from '#/content-components/linkRows/LinkRow';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { CardRow, type CardRowProps } from './CardRow';
import { mapMarketsAndSelections } from './popularCardParts';

/** Ready-made bets side by side, with fresh prices, and the way to all others. */
export function ParlayRow({ hubText, ...row }: CardRowProps & { hubText: string }) {
  const { navigate } = useNavigation();
  return (
    <>
      <CardRow {...row} />
      <LinkRow label={hubText} accessibilityRole="link" onClick={() => navigate(RouteNames.PARLAY_HUB)} />
      <InterestedMarketsLifecycleHandler
        uniqueKey="POPULAR-PARLAYS"
        idsToFetch={row.cards.flatMap((card) => mapMarketsAndSelections(card).map(({ marketId }) => marketId))}
      />
    </>
  );
}
