/*
 * Checks what `useCustomPageGame` reports for four games at once, with the live stats service
 * replaced by a stub. Each game prints its id and its number of media, or "not known" while
 * `media` is undefined, so the test can tell an empty answer from one still on its way.
 */
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { MediaTypes } from '#/live/model/liveVocabulary';
import { renderInApp } from '#/testing/renderInApp';
import { useCustomPageGame } from './useCustomPageGame';

function Game({ eventId }: { eventId: number }) {
  const { media } = useCustomPageGame('nfl', eventId);
  return <p>{`${eventId}: ${media ? media.length : 'not known'}`}</p>;
}

test('a game on no list of the page can be followed; one that is over, or that the services don’t know, leaves its place', async () => {
  const mediaTypes = [{ mediaType: MediaTypes.VISUALIZATION }];
  // Game 1 has one medium, 2 is missing, and 4 has the same medium as 1 but is finished.
  const liveStats = { 1: { mediaTypes }, 4: { mediaTypes, sportDetails: { status: 'FINISHED' } } };
  const getLiveStats = {
    fetch: (_key: string, [[eventId]]: [[number]]) => ({
      promise: eventId === 3 ? Promise.reject(new Error('down')) : Promise.resolve({ liveStats }),
    }),
  };
  const { screen } = await renderInApp(
    <>
      {[1, 2, 3, 4].map((eventId) => (
        <Game key={eventId} eventId={eventId} />
      ))}
    </>,
    {
      dependencies: {
        methods: { [HostType.IPS]: { getLiveStats } },
        runtimeEnv: { getApiKey: () => '' },
        featureFlags: createTestFlags({ [Flag.VORN_ENABLE_STREAMING_ELIGIBILITY]: false }),
      },
    },
  );
  // Game 3's request fails, yet it must settle at 0: an outcome of "not known" would hold its
  // place open.
  for (const text of ['1: 1', '2: 0', '3: 0', '4: 0']) await expect.element(screen.getByText(text)).toBeVisible();
});
