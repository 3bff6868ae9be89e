/*
 * Starts from a store that already holds a page, makes the layout request fail and expects the
 * star player still to be on screen. The shell is imported first, for its side effects, ahead of
 * the modules under test.
 */
import '#/shell/testAndroidShell';
import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import { parseContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { receiveCustomPageLayout } from '../model/customPageContentSlice';
import { CustomCMSPageContent } from './CustomCMSPageContent';

const featureFlags = createTestFlags({
  [Multivariant.TOSCO_BRINDY_STAR_PLAYER_CAROUSEL]: { supportedCompetitions: { NFL: true } },
});

test('a page that can’t be renewed keeps its players', async () => {
  const tabs = { 1: { id: '1', title: 'Games' } };
  const starPlayers = [{ id: '7', name: 'Kai Haskmoor', eventId: 5 }];
  // Goes through the real parser, and below through the real reducer, so the stored entry has the
  // shape that the app itself would make.
  const page = parseContentManagedPage({ layout: { tabs, tabsDisplayOrder: ['1'], defaultTab: '1', starPlayers } });
  // Each call makes a fresh rejected promise, so a repeated try fails as well.
  const fetch = () => ({ promise: Promise.reject(new Error('down')), cancelToken: { token: {} } });
  const { screen } = await renderInApp(
    <OnlyScreen>
      <CustomCMSPageContent customPageId="nfl" />
    </OnlyScreen>,
    {
      state: rootReducer(undefined, receiveCustomPageLayout('nfl')(page)),
      dependencies: {
        featureFlags,
        methods: { [HostType.SB_API]: { getContentManagedPage: { fetch } } },
        runtimeEnv: { getApiKey: () => '' },
      },
    },
  );
  // No layout request succeeds, so the name has to come from the page stored beforehand.
  await expect.element(screen.getByText(/Haskmoor/)).toBeVisible();
});
