import { expect, test } from 'vitest';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { PlayerPropsPlayerEventInfo } from './PlayerPropsPlayerEventInfo';

/** One that can't be had would go. */
const drawLogo = (team: string) => ({
  logo: `data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' id='${team}'/>`,
});
const teamsMap = { 1: drawLogo('home'), 2: drawLogo('away') } as never;

test.each([
  ['Lornby v Norvale', { leftTeam: 'Lornby', delimiter: 'v', rightTeam: 'Norvale' }, ['home', 'away']],
  ['Norvale @ Lornby', { leftTeam: 'Norvale', delimiter: '@', rightTeam: 'Lornby' }, ['away', 'home']],
])('in "%s" each team has its own logo', async (eventName, teams, logos) => {
  const event = { eventId: 5, eventName, homeTeamId: 1, awayTeamId: 2, teams };
  await renderInApp(
    <OnlyScreen>
      <PlayerPropsPlayerEventInfo event={event} teamsMap={teamsMap} />
    </OnlyScreen>,
  );
  const shown = () => [...document.images].map(({ src }) => /id='(\w+)/.exec(decodeURIComponent(src))?.[1]);
  await expect.poll(shown).toEqual(logos);
});

test('the game opens under the names of its address: some leagues are called otherwise there', async () => {
  const url = '/sports/football/ncaa-football/owls-@-pikes-5';
  const event = { eventId: 5, eventName: 'Owls @ Pikes', competitionName: 'NCAA', url };
  const { screen, navigate } = await renderInApp(
    <OnlyScreen>
      <PlayerPropsPlayerEventInfo event={event} teamsMap={teamsMap} />
    </OnlyScreen>,
  );
  await screen.getByRole('link').click();
  const names = { eventTypeName: 'football', competitionName: 'ncaa-football', eventName: 'owls-@-pikes-5' };
  expect(navigate.mock.lastCall?.[1]).toMatchObject(names);
});
