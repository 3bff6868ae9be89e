import { expect, test } from 'vitest';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { startPhone } from './startPhone.ts';

/** Only the app itself leads there. */
const withoutAddress = new Set(
  `main native-modal logout home-tab home-2-tab live-now-tab all-sports-tab my-bets-tab casino-tab racing-tab promos-tab
  refer-tab explore-tab account-tab account-summary debug prohibition promotions-in-home-tab promotions-in-modal
  promotions-choose-your-reward promotions-wildcard pass-the-leg-landing-content pass-the-leg-how-it-works
  pass-the-leg-share round-robin teasers combined-rr-teasers bet-placement obp-betslip obp-bet-placement
  promotions-pro-checkout promotions-pro-manage
  editable-selections editable-betting-opportunities ddui-modal event-modal event-to-event-modal market-blurb-modal
  share-bet my-bets-state-modal expandable-obp-player-modal betting-opportunities-more-legs-modal explore-modal
  web-view-modal casino-game casino-ql-game casino-vantro-hub casino-game-info casino-partial-modal`.split(/\s+/),
);

/** Links that end elsewhere: with the session, or on the betslip. */
const leadingElsewhere: readonly RouteName[] = [RouteNames.LOGIN, RouteNames.JOIN, RouteNames.DEEPLINK_ADD_TO_BETSLIP];

test('every page with an address opens on a phone', async () => {
  const { phone, shell, server, logIn } = await startPhone();
  await logIn();
  const game = [...server.world().events.values()].find(({ phase, name }) => phase === 'live' && name.includes('@'));
  const eventId = game?.eventId;
  const league = 'football/meridian-football-league';
  /** All others have the page's own name. */
  const addresses: Partial<Record<RouteName, string>> = {
    [RouteNames.HOME]: '',
    [RouteNames.SPORT]: 'sports/football',
    [RouteNames.COMPETITION]: `sports/${league}`,
    [RouteNames.EVENT]: `sports/${league}/away-v-home-${eventId}`,
    [RouteNames.CUSTOM_CMS_PAGE]: 'navigation/meridian-football-league',
    [RouteNames.QUICK_BETS]: `quick-bets?eventId=${eventId}`,
    [RouteNames.BOX_SCORE]: `box-score?eventId=${eventId}`,
    [RouteNames.PLAY_BY_PLAY]: `play-by-play?eventId=${eventId}`,
    [RouteNames.PLAYER_PROPS]: `player-props?competitionName=meridian-football-league&playerId=${game?.home.players[0]?.playerId}`,
    [RouteNames.PROMOTION_DETAILS]: 'promotions/WELCOME',
    [RouteNames.PASS_THE_LEG]: 'pass-the-leg/build?collabBetSlipId=unknown',
    [RouteNames.PASS_THE_LEG_LANDING]: 'pass-the-leg',
    [RouteNames.PASS_THE_LEG_HOLDING]: 'pass-the-leg/join?deepLinkUrl=https%3A%2F%2Fsportsbook.quorvel.example',
    [RouteNames.RESPONSIBLE_GAMING]: 'responsible-play',
  };

  const pages = Object.values(RouteNames).filter(
    (name) => !withoutAddress.has(name) && !leadingElsewhere.includes(name),
  );
  for (const name of pages) {
    shell.openLink(`https://sportsbook.quorvel.example/${addresses[name] ?? name}`);
    // The shell has pages of its own for account and wallet.
    await phone.waitFor(() => phone.isOpen(name) || shell.sheets.value !== undefined, `the page "${name}"`);
    shell.sheets.close();
    // Its first answers arrive.
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(phone.consoleErrors, name).toEqual([]);
    const failures = phone.texts().filter((text) => /^(Something went wrong|Page not found)$/.test(text));
    expect(failures, name).toEqual([]);
  }
});
