/*
 * Renders a selection in the app, sends the store a live document in which the player's figure is
 * 0, and checks which text appears.
 */
import { expect, test } from 'vitest';
import { topLevelLiveStatsActions } from '#/live/model/liveStatsSlice';
import { getLiveStatsDocument } from '#/services/documents/live/liveStatsDocument';
import { renderInApp } from '#/testing/renderInApp';
import { MyBetsRunnerDetails } from './MyBetsRunnerDetails';

/**
 * The event and market ids are those of the document below, which ties the figure to this runner.
 */
const runner = { runnerName: 'Under 25.5', overOrUnder: 'UNDER', parsedHandicap: 25.5, eventId: 5, marketId: '1.1' };
const score = { home: { score: 9 }, away: { score: 2 } };

// Both cases send the same 0; only the game's details turn the dash into a number.
test.each([
  ['has not begun', undefined, '–'],
  ['has begun', score, '0'],
])('a player without points in a game that %s', async (_when, basketballDetails, shown) => {
  const { store, screen } = await renderInApp(<MyBetsRunnerDetails runner={runner} link={{}} />);
  const playerProps = { '1.1': { type: 'MARKET', current: 0 } };
  // Spreading undefined adds no key, so in the first case the event carries no details.
  const document = getLiveStatsDocument([{ eventId: 5, playerProps, ...(basketballDetails && { basketballDetails }) }]);
  store.dispatch(topLevelLiveStatsActions.receiveLiveStats(document));
  await expect.element(screen.getByText(shown, { exact: true })).toBeVisible();
});
