/*
 * Starts the sport's page with games already in the store and a service that refuses every
 * request, to prove that a failure is recorded without taking the shown content away.
 */
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { rootReducer } from '#/app/store/rootReducer';
import { AVB_EVENT, MarketLayoutTemplate } from '#/services/documents/content';
import type { InPlayPage } from '#/services/documents/pages/inPlayPage';
import { marketOf } from '#/testing/marketRecords';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { inPlayActions } from '../model/inPlaySlice';
import { SportInPlayContent } from './SportInPlayContent';

/**
 * Market 7 belongs to competition 3 and has the type MONEY_LINE. Those two values lead to its
 * blurb in the fixture below, so they must stay in step with it.
 */
const market = { ...marketOf('7', { selectionId: 1 }, { selectionId: 2 }), competitionId: 3, marketType: 'MONEY_LINE' };
const display = {
  competitionId: 3,
  marketLayoutTemplate: MarketLayoutTemplate.HeadToHead,
  rows: [{ marketIds: ['7'] }],
};
/**
 * The cast lets the fixture leave out the parts of a page that this test doesn't need.
 */
const games = {
  eventTypeId: EventTypeId.TENNIS,
  cards: { [AVB_EVENT]: { display: [display] } },
  markets: { 7: market },
  competitions: { 3: { competitionId: 3, name: 'Open' } },
  events: {},
  marketBlurbs: { markets: {}, competitions: { 3: { MONEY_LINE: ['Retirements are void'] } } },
} as unknown as InPlayPage & { eventTypeId: number };

test('what is known of a sport stays whole while it is asked for again, also where the service fails', async () => {
  // Every call rejects, so a second try can't rescue the request.
  const getInPlayContent = { fetch: () => ({ promise: Promise.reject(new Error('down')), cancelToken: {} }) };
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <SportInPlayContent eventTypeId={EventTypeId.TENNIS} />
    </OnlyScreen>,
    {
      state: rootReducer(undefined, inPlayActions.receiveInPlayContent(games)),
      dependencies: {
        methods: { [HostType.SB_API]: { getInPlayContent } },
        runtimeEnv: { getApiKey: () => 'key' },
        featureFlags: createTestFlags({}),
      },
    },
  );
  // Waiting for the recorded error comes first. The blurb is in the store from the start, so
  // looking for it earlier would prove nothing about the state after the failure.
  await expect.poll(() => store.getState().cache.inPlay.records[EventTypeId.TENNIS]?.networkError).toBe(true);
  await expect.element(screen.getByText('Retirements are void')).toBeVisible();
});
