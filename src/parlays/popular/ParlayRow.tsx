import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { LinkRow } from '#/content-components/linkRows/LinkRow';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { CardRow, type CardRowProps } from './CardRow';
import { mapMarketsAndSelections } from './popularCardParts';

/** The way to all ready-made bets. */
export function HubLink({ text }: { text: string }) {
  const { navigate } = useNavigation();
  return <LinkRow label={text} accessibilityRole="link" onClick={() => navigate(RouteNames.PARLAY_HUB)} />;
}

/** Ready-made bets side by side, with fresh prices. */
export function ParlayRow(row: CardRowProps) {
  return (
    <>
      <CardRow {...row} />
      <InterestedMarketsLifecycleHandler
        uniqueKey="POPULAR-PARLAYS"
        idsToFetch={row.cards.flatMap((card) => mapMarketsAndSelections(card).map(({ marketId }) => marketId))}
      />
    </>
  );
}
