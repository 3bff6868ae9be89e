import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';

/** Keeps the prices of the player's markets current while the card is in front. */
export const MarketsLifecycleHandler = ({ playerId, marketIds }: { playerId: string; marketIds: string[] }) =>
  marketIds.length > 0 && <InterestedMarketsLifecycleHandler uniqueKey={playerId} idsToFetch={marketIds} />;
