import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { KelvoraLauncher } from './KelvoraLauncher';

test('the bet builder opens with the game that the customer comes from', async () => {
  const { screen, navigate } = await renderInApp(<KelvoraLauncher eventId={7} />);
  await screen.getByRole('button', { name: 'Start building' }).click();
  expect(navigate.mock.lastCall?.slice(0, 2)).toEqual(['kelvora', { eventId: 7 }]);
});
