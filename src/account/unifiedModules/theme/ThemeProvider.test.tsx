/*
 * Renders the provider in a browser with a probe inside and follows the theme through a chosen
 * one, another product and the return to the configured product. The expectations poll, as the
 * configuration is read asynchronously and a state update shows only after a render.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { productThemes } from '#/config/theme/tokens/themes';
import { CoreConfig } from '#/shell/coreModules/CoreConfig';
import { ThemeProvider, useTheme } from './ThemeProvider';

test('core screens take the look of their product; a chosen one holds until the product changes', async () => {
  const appDomain = { product: 'casino', region: 'nj', brand: 'Quorvel' };
  CoreConfig.setConfig({ appDomain, environment: { type: 'qa' }, version: '1' });
  // Refilled on each render of the probe, so seen.current gives the latest value.
  const seen: { current?: ReturnType<typeof useTheme> } = {};
  function Probe() {
    seen.current = useTheme();
    return null;
  }
  await render(
    <ThemeProvider>
      <Probe />
    </ThemeProvider>,
  );
  await expect.poll(() => seen.current?.theme).toBe(productThemes.casino);
  seen.current?.changeTheme(productThemes.ashkaro);
  await expect.poll(() => seen.current?.theme).toBe(productThemes.ashkaro);
  seen.current?.updateStyleDomain({ product: 'racing', region: 'nj' });
  await expect.poll(() => seen.current?.theme).toBe(productThemes.racing);
  // Without a domain the casino of the configuration comes back.
  seen.current?.updateStyleDomain();
  await expect.poll(() => seen.current?.theme).toBe(productThemes.casino);
  await expect(render(<Probe />)).rejects.toThrow('useTheme() hook must be used within a ThemeProvider');
});
