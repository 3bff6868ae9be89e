import { expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { topLevelLiveStatsActions } from '#/live/model/liveStatsSlice';
import { getLiveStatsDocument } from '#/services/documents/live/liveStatsDocument';
import { renderInApp } from '#/testing/renderInApp';
import { LiveScoringConsistencyAnalytics } from './LiveScoringConsistencyAnalytics';

const scored = (home: number, current: number) => ({
  basketballDetails: { home: { score: home }, away: { score: 2 } },
  playerProps: { '1.1': { type: 'MARKET', current } },
});

test('the two sources of a live score are reported side by side, once for each change', async () => {
  const logDev = vi.fn();
  const getScore = { fetch: () => ({ promise: Promise.resolve(scored(9, 4)), cancelToken: { cancel() {} } }) };
  const context = { inPlay: true, marketId: '1.1', selectionId: 7 };
  const { store } = await renderInApp(
    <>
      <LiveScoringConsistencyAnalytics enabled eventId={5} context={context} />
      <LiveScoringConsistencyAnalytics enabled={false} eventId={5} context={context} />
    </>,
    {
      dependencies: {
        analytics: { logDev },
        router: { router: { getState: () => ({ name: 'my-bets' }), subscribe: () => () => undefined } },
        featureFlags: createTestFlags({ [Flag.VORN_LSC_ANALYTICS]: true }),
        methods: { [HostType.QVX_API]: { getScore } },
      },
    },
  );
  const receive = (home: number) =>
    store.dispatch(
      topLevelLiveStatsActions.receiveLiveStats(getLiveStatsDocument([{ eventId: 5, ...scored(home, 3) }])),
    );
  await vi.waitFor(() => expect(logDev).toHaveBeenCalledTimes(1));
  receive(7);
  await vi.waitFor(() => expect(logDev).toHaveBeenCalledTimes(2));
  receive(7);
  receive(9);
  await vi.waitFor(() => expect(logDev).toHaveBeenCalledTimes(3));
  const compared = { dalScoreHome: 9, dalScoreAway: 2, dalStatValue: 4, ipsScoreAway: 2, ipsStatValue: 3 };
  expect(logDev).toHaveBeenLastCalledWith(EventNames.LSC_COMPARED, { ...context, ...compared, ipsScoreHome: 9 });
});
