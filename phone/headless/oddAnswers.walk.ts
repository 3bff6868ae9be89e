import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { StandInServer } from '../modules/standInServer.ts';
import { startPhone } from './startPhone.ts';

test('figures sent as texts, and empty records where lists belong, cost the customer no page and no label', async () => {
  const { phone, shell, server, logIn } = await startPhone();
  const standIn = new StandInServer(server.url);
  const game = [...server.world().events.values()].find(({ phase, name }) => phase === 'live' && name.includes('@'));
  const league = 'sports/football/meridian-football-league';
  const gamePage = `${league}/away-v-home-${game?.eventId}`;
  const texts = { kind: 'texts' };
  const noList = (field: string) => ({ kind: 'without', field, instead: {} });
  const cases = [
    [HostType.SB_API, texts, 'my-bets', 'leg parlay'],
    [HostType.SB_API, noList('bets.legs'), 'my-bets', 'My Bets'],
    [HostType.SB_API, noList('attachments.markets.*.runners'), gamePage, 'Track Live'],
    [HostType.SB_API, noList('layout.cards.*.display.rows'), gamePage, 'Track Live'],
    [HostType.SB_API, noList('attachments.markets.*.runners'), league, 'Schedule'],
  ] as const;
  await logIn();
  await standIn.post('/stand-in/bets', { count: 3 });
  for (const [role, fault, address, shown] of cases) {
    await standIn.post('/stand-in/faults', { role, ...fault });
    shell.openLink(`https://sportsbook.quorvel.example/${address}`);
    await phone.waitForText(shown);
    await new Promise((resolve) => setTimeout(resolve, 300));
    const faults = phone.texts().filter((text) => /^Something went wrong|teaser \(0\)/.test(text));
    expect([...faults, ...phone.consoleErrors], `${address} ${JSON.stringify(fault)}`).toEqual([]);
    await standIn.delete('/stand-in/faults');
  }
});
