/*
 * Checks that a failed request for a player card leaves a retry button, and that pressing it asks
 * again and replaces the error with the new answer. The faked fetch reads a variable that the test
 * reassigns between the two requests.
 */
import axios from 'axios';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import type { PlayerPropsDocument } from '#/services/documents/live/playerProps';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { PlayerPropsModalWrapper } from './PlayerPropsModalWrapper';

test('a card that can’t be had can be asked for again', async () => {
  let answer: Promise<PlayerPropsDocument> = Promise.reject(new Error('No answer'));
  const getPlayerProps = { fetch: () => ({ promise: answer, cancelToken: axios.CancelToken.source() }) };
  const router = { router: { getState: () => ({ name: 'player-props' }), subscribe: () => () => undefined } };
  const { screen } = await renderInApp(
    <OnlyScreen>
      <PlayerPropsModalWrapper eventId={5} playerIdentifier="10" competitionName="NBA" />
    </OnlyScreen>,
    { dependencies: { router, methods: { [HostType.QVX_API]: { getPlayerProps } }, featureFlags: createTestFlags() } },
  );
  const again = screen.getByRole('button', { name: 'Try again' });
  await expect.element(again).toBeVisible();
  // Set before the click, so the retry picks it up. It has no events or teams map, which is enough
  // for the notice without markets: that outcome counts as an answer, not as a failure.
  answer = Promise.resolve({ playersMap: {} });
  await again.click();
  await expect.element(screen.getByText('No bets to show — yet!')).toBeVisible();
});
