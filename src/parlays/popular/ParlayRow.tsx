import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { LinkRow } from '#/content-components/linkRows/LinkRow';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { CardRow, type CardRowProps } from './CardRow';
import { mapMarketsAndSelections } from './popularCardParts';
import { useMovedLines } from './useMovedLines';

/** The way to all ready-made bets. */
export function HubLink({ text }: { text: string }) {
  const { navigate } = useNavigation();
  return <LinkRow label={text} accessibilityRole="link" onClick={() => navigate(RouteNames.PARLAY_HUB)} />;
}

interface ParlayRowProps extends CardRowProps {
  /** Asks for the cards anew. */
  makeManualRequest(): Promise<void>;
}

/** Ready-made bets side by side, with fresh prices and lines. */
export function ParlayRow({ makeManualRequest, ...row }: ParlayRowProps) {
  useMovedLines(row.cards, makeManualRequest);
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
