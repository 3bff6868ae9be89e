/*
 * Renders the logo against a store whose region has a chosen licence record, and checks its size,
 * what a press does and that no record means no output. Linking is replaced by a spy, so a press
 * leaves only a recorded call.
 */
import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { renderInApp } from '#/testing/renderInApp';
import { LicenceAndRegulatoryLogo } from './LicenceAndRegulatoryLogo';

const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const pixel = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=';

/**
 * Starts from the reducer's own defaults and replaces just the region and its site data. The
 * region in the session and the key under states must be the same, here NJ, for the record to be
 * found.
 */
function inRegionWith(licenceAndRegulatoryInfo: object | undefined): Partial<RootState> {
  const { session, static: siteData } = rootReducer(undefined, { type: 'start' });
  return {
    session: { ...session, sportsbookRegion: 'NJ' },
    static: { ...siteData, states: { NJ: { licenceAndRegulatoryInfo } } } as unknown as RootState['static'],
  };
}

test.each([
  ['opens the authority’s page', 'https://regulator.example/'],
  ['has nowhere to lead', undefined],
])('a logo keeps its shape and %s', async (_name, href) => {
  // The spy is shared by both cases, so calls of the first would otherwise count in the second.
  openURL.mockClear();
  const logo = { 'url@1x': pixel, width: 200, height: 100 };
  const state = inRegionWith({ href, logo });
  const { screen } = await renderInApp(<LicenceAndRegulatoryLogo iconHeight={36} />, { state });
  const image = screen.getByLabelText('Licence and Regulation logo').first();
  const { width, height } = image.element().getBoundingClientRect();
  // The image's own 200 by 100 at a height of 36 gives 200 / 100 * 36 = 72.
  expect([width, height]).toEqual([72, 36]);
  await image.click();
  expect(openURL.mock.calls).toEqual(href ? [[href]] : []);
});

test('a region without a licence record shows nothing', async () => {
  const { screen } = await renderInApp(<LicenceAndRegulatoryLogo iconHeight={36} />, {
    state: inRegionWith(undefined),
  });
  expect(screen.container.textContent).toBe('');
  expect(screen.container.querySelector('img')).toBeNull();
});
