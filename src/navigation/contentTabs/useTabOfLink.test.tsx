import { useNavigation } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { NO_BLURBS } from '#/services/documents/pages/pageDocuments';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { useTabOfLink } from './useTabOfLink';

function League() {
  const { setParams } = useNavigation<{ setParams(params: object): void }>();
  useTabOfLink('cache.competitionContent', 'league');
  return <button onClick={() => setParams({ tab: 'Schedule' })}>Tell the route</button>;
}

test('a link opens its tab on a page that has shown another one; what the page tells its route opens none', async () => {
  const start = rootReducer(undefined, { type: 'start' });
  const tabRecords = ['Schedule', 'Futures'].map((title) => ({ id: title.toUpperCase(), title }));
  const league = { competitionId: 1, tabs: { routeName: '', tabRecords }, selectedTab: 'SCHEDULE', defaultTab: '' };
  const competitionContent = { league: { ...league, tabbedListData: {}, marketBlurbs: NO_BLURBS } };
  const { screen, store } = await renderInApp(
    <OnlyScreen params={{ tab: 'futures' }}>
      <League />
    </OnlyScreen>,
    { state: { ...start, cache: { ...start.cache, competitionContent } } },
  );
  const selectedTab = () => store.getState().cache.competitionContent.league?.selectedTab;
  await expect.poll(selectedTab).toBe('FUTURES');
  await screen.getByRole('button').click();
  expect(selectedTab()).toBe('FUTURES');
});
