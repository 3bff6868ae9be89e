import { useNavigation } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { layoutEventDocumentParser } from '#/services/documents/pages/eventLayout';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { eventContentReceived } from '#/store/content/contentActions';
import { getEventRecord } from '../model/eventRecordSelectors';
import { useStoredDocument } from './useStoredDocument';

createTestFlags();

const tabs = {
  a: { id: 'a', title: 'Game Lines', cards: [] },
  b: { id: 'b', title: 'Player Props', cards: [] },
  c: { id: 'c', title: 'Totals', cards: [] },
};
const layout = { page: { eventId: 5 }, tabs, tabsDisplayOrder: ['a', 'b', 'c'] };
const document = layoutEventDocumentParser.parse({ response: { layout } });

function Page() {
  const { setParams } = useNavigation<{ setParams(params: object): void }>();
  useStoredDocument(5, document, (received) => received);
  return <button onClick={() => setParams({ tab: 'player-props' })}>Follow a link</button>;
}

test('a link opens the tab that it names, also while the page is open', async () => {
  const { screen, store } = await renderInApp(
    <OnlyScreen params={{ tab: 'totals' }}>
      <Page />
    </OnlyScreen>,
  );
  const selectedTab = () => getEventRecord(store.getState(), { eventId: 5 })?.selectedTabName;
  expect(selectedTab()).toBe('Totals');
  await screen.getByRole('button').click();
  await vi.waitFor(() => expect(selectedTab()).toBe('Player Props'));
});

test('a page that is left before its document has come leaves no market to be priced', async () => {
  function EmptyPage() {
    useStoredDocument(5, undefined, () => document);
    return null;
  }
  const { screen, store } = await renderInApp(
    <OnlyScreen params={{}}>
      <EmptyPage />
    </OnlyScreen>,
  );
  const watched = () => Object.values(store.getState().interestedPollingData.markets);
  store.dispatch(eventContentReceived()({ ...document, events: { 5: { eventId: 5, primaryMarketId: '5.1' } } }));
  expect(watched()).toEqual([['5.1']]);
  await screen.unmount();
  expect(watched()).toEqual([]);
});
