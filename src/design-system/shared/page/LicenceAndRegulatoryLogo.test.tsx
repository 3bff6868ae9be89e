import { expect, test, vi } from 'vitest';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { renderInApp } from '#/testing/renderInApp';
import { LicenceAndRegulatoryLogo } from './LicenceAndRegulatoryLogo';

vi.mock('#/config/session/sessionSelectors', async (original) => ({
  ...(await original<object>()),
  getSportsbookRegion: () => 'NJ',
}));
vi.mock('#/shell/openExternalUrl', () => ({ openExternalUrl: vi.fn() }));

const pixel = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=';

function inRegionWith(licenceAndRegulatoryInfo: object | undefined): Partial<RootState> {
  const { static: siteData } = rootReducer(undefined, { type: 'start' });
  return { static: { ...siteData, states: { NJ: { licenceAndRegulatoryInfo } } } as unknown as RootState['static'] };
}

test.each([
  ['opens the authority’s page', 'https://regulator.example/', 1],
  ['has nowhere to lead', undefined, 0],
])('a logo keeps its shape and %s', async (_name, href, opened) => {
  vi.mocked(openExternalUrl).mockClear();
  const logo = { 'url@1x': pixel, width: 200, height: 100 };
  const state = inRegionWith({ href, logo });
  const { screen } = await renderInApp(<LicenceAndRegulatoryLogo iconHeight={36} />, { state });
  const image = screen.getByLabelText('Licence and Regulation logo').first();
  const { width, height } = image.element().getBoundingClientRect();
  expect([width, height]).toEqual([72, 36]);
  await image.click();
  expect(openExternalUrl).toHaveBeenCalledTimes(opened);
});

test('a region without a licence record shows nothing', async () => {
  const { screen } = await renderInApp(<LicenceAndRegulatoryLogo iconHeight={36} />, {
    state: inRegionWith(undefined),
  });
  expect(screen.container.textContent).toBe('');
  expect(screen.container.querySelector('img')).toBeNull();
});
