import { NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { DataVizDebugOptions } from './DataVizDebugOptions';

const addItem = vi.fn<(title: string, onChosen: () => void) => void>();
NativeModules.DeveloperMenu = { addItem };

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
  expect(addItem).not.toHaveBeenCalled();

  const { screen, post } = await open('MOCK');
  expect(screen.getByText('Trigger error').query()).toBeNull();
  addItem.mock.lastCall?.[1]();
  await screen.getByRole('button', { name: 'Trigger error' }).click();
  await screen.getByText('error.not_logged_in').click();
  expect(post.mock.lastCall).toMatchObject([{ type: 'error', payload: { action: 'error.not_logged_in' } }]);
  await expect.element(screen.getByText('error.not_logged_in')).not.toBeInTheDocument();
});
