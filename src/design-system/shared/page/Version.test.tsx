/*
 * Checks the whole text exactly, with spaces around the build number in the configuration that
 * must not reach the screen.
 */
import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { Version } from './Version';

test('the version is followed by the number of the build', async () => {
  const config = { version: { appVersion: '3.12.0', buildVersion: ' 4711 ' } };
  const { screen } = await renderInApp(<Version />, { dependencies: { config } });
  await expect.element(screen.getByText('v3.12.0 (4711)', { exact: true })).toBeVisible();
});
