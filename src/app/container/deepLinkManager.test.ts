import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { createDeepLinkManager } from './deepLinkManager';

const accountSite = 'https://account.nj.casino.quorvel.example';

test.each([
  [`${accountSite}/my-spend?from=logout`, 'in the app'],
  [`${accountSite}/logout`, 'nowhere'],
  [`${accountSite}/%FF/..//%6CogOut/?a=b`, 'nowhere'],
  ['https://evil.example/x', 'outside'],
  ['//evil.example/x', 'nowhere'],
  ['intent://evil.example', 'nowhere'],
])('a link to %s opens %s', async (uri, place) => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const link = { route: RouteNames.WEB_VIEW_MODAL, params: { uri } };
  const isHandled = await createDeepLinkManager('PROD').handleLink(link);
  const outside = openURL.mock.calls.length > 0 ? 'outside' : 'nowhere';
  expect(isHandled ? outside : 'in the app').toBe(place);
  openURL.mockRestore();
});
