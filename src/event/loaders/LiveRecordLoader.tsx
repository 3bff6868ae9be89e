import { InterestedLiveEventIdsLifecycleHandler } from '#/content-components/interest/InterestedIds';

/**
 * Keeps current what is told of a game while it is on, such as its players' figures beside their markets: whatever the
 * customer looks at on its page, and whoever lays out its odds. Draws nothing.
 */
export const LiveRecordLoader = ({ eventId }: { eventId: number }) => (
  <InterestedLiveEventIdsLifecycleHandler uniqueKey={`${eventId}-scoreboard`} idsToFetch={[eventId]} />
);
