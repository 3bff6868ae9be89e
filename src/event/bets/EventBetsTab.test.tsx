import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { betOf } from '#/my-bets/model/testBets';
import { layoutEventDocumentParser } from '#/services/documents/pages/eventLayout';
import { eventContentReceived } from '#/store/content/contentActions';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { eventContentActions } from '../model/content/eventContentSlice';
import { EventBetsTab } from './EventBetsTab';

const featureFlags = createTestFlags();

test('the tokens for a bet are looked at again as soon as the game has begun', async () => {
  const ask = () => ({ promise: Promise.resolve({}), cancelToken: axios.CancelToken.source() });
  const askForTokens = vi.fn(ask);
  const { store } = await renderInApp(
    <OnlyScreen>
      <EventBetsTab eventId={5} />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags,
        methods: { [HostType.DQN]: { getBetTokens: { fetch: askForTokens }, getBetQuotes: { fetch: ask } } },
      },
    },
  );
  const receive = (inPlay: boolean) => {
    const response = { layout: { page: { eventId: 5 } }, attachments: { events: { 5: { eventId: 5, inPlay } } } };
    store.dispatch(eventContentReceived({})(layoutEventDocumentParser.parse({ response })));
  };
  receive(false);
  store.dispatch(eventContentActions.eventBetsReceived({ eventId: 5, bets: [betOf()] }));
  await vi.waitFor(() => expect(askForTokens).toHaveBeenCalledOnce());
  receive(true);
  await vi.waitFor(() => expect(askForTokens).toHaveBeenCalledTimes(2));
});
