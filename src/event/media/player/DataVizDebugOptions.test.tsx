import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { DataVizDebugOptions } from './DataVizDebugOptions';

const addDeveloperMenuItem = vi.hoisted(() => vi.fn<(title: string, onChosen: () => void) => void>());
vi.mock('#/shell/developerMenu', () => ({ addDeveloperMenuItem }));

const open = (target: string) => {
  const post = vi.fn();
  const dependencies = { runtimeEnv: { target } };
  return renderInApp(<DataVizDebugOptions hasError={false} post={post} />, { dependencies }).then((app) => ({
    ...app,
    post,
  }));
};

test('developers, and nobody else, can play the messages of a player', async () => {
  await open('PROD');
  expect(addDeveloperMenuItem).not.toHaveBeenCalled();

  const { screen, post } = await open('MOCK');
  expect(screen.getByText('Trigger error').query()).toBeNull();
  addDeveloperMenuItem.mock.lastCall?.[1]();
  await screen.getByRole('button', { name: 'Trigger error' }).click();
  await screen.getByText('error.not_logged_in').click();
  expect(post.mock.lastCall).toMatchObject([{ type: 'error', payload: { action: 'error.not_logged_in' } }]);
  await expect.element(screen.getByText('error.not_logged_in')).not.toBeInTheDocument();
});
