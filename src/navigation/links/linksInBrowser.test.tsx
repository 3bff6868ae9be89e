import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { Text } from '#/design-system/sportsbook/text/Text';
import { renderInApp } from '#/testing/renderInApp';
import { HyperLink } from './HyperLink';

test('a browser, which has no web view, opens another site by itself', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { screen, navigate } = await renderInApp(
    <HyperLink href="https://news.example/odds">
      <Text>Read</Text>
    </HyperLink>,
  );
  await screen.getByRole('link', { name: 'Read' }).click();
  expect(openURL).toHaveBeenCalledExactlyOnceWith('https://news.example/odds');
  expect(navigate).not.toHaveBeenCalled();
});
