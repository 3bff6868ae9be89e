/*
 * Lets friends share one group build through its link. Ann's phone starts the build and copies the
 * link from the clipboard; Bob's phone, opened from hers, starts the app by that link. Each adds
 * legs on their own phone and waits for the count on the other's to follow. The second test stays
 * on Ann's phone and opens the link from several places in the app, to see that the build lies
 * over the list each time.
 */
import type { Frame } from 'playwright';
import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { fillLogIn, logIn } from './logIn.ts';
import { startBy } from './openLink.ts';
import { takeTime } from './takeTime.ts';

let ann: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => ann.close());

const buttons = (screen: Frame, name: string | RegExp) =>
  screen.getByRole('button', { name }).filter({ visible: true });

/** On the page of a group build. The first game has begun: its prices would keep moving. */
async function addDraws({ screen, text }: Pick<typeof ann, 'screen' | 'text'>, ...positions: number[]) {
  // Positions count from zero among the visible "Tie" buttons of this league. The two friends have
  // to use different ones, or a press would fall on a draw that is already in the build.
  await screen.getByRole('tab', { name: 'Albarine Premier Division' }).click();
  for (const position of positions) {
    await buttons(screen, /Tie/).nth(position).click();
    await takeTime();
  }
  await text('Leg added').waitFor();
  await screen.getByRole('tab', { name: 'Group Build' }).click();
}

async function startGroupBuild() {
  ann = await openPhone();
  // `copyLink` reads the link back from the browser's clipboard, which needs this permission.
  await ann.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await logIn(ann.screen);
  await ann.screen.getByRole('tab', { name: 'Home' }).click();
  await ann.screen.getByTestId('home-popnav-item-Pass the Leg').click();
  await buttons(ann.screen, 'Start a group build').click();
  await ann.text('No legs yet').waitFor();
}

/** The link that friends get. */
async function copyLink(): Promise<string> {
  await buttons(ann.screen, 'Invite Friends').click();
  await buttons(ann.screen, 'Copy a link to this bet').click();
  await ann.text('Copied!').waitFor();
  const link = await ann.screen.evaluate(() => navigator.clipboard.readText());
  await buttons(ann.screen, 'Close modal window').last().click();
  // The sheet has to be gone before the walk goes on, or it would still lie over the buttons that
  // are pressed next.
  await ann.text('Copy link').waitFor({ state: 'hidden' });
  return link;
}

test('two friends build one bet, each on their own phone, and each can place it', async () => {
  await startGroupBuild();
  const link = await copyLink();
  await addDraws(ann, 1);

  // `startBy` keeps a full address as it is, so Bob's app starts with exactly the link that Ann
  // copied.
  const bob = await ann.openAnother(startBy(link));
  // The home page comes first, and asks them, too.
  await bob.text('Log in to build bets with friends').waitFor();
  await buttons(bob.screen, /Log in/).click();
  await fillLogIn(bob.screen, 'bob@example.com');
  await bob.text('1 leg').waitFor();
  await bob.text('ann').waitFor();
  // The one leg there is Ann's, so Bob is offered nothing to delete. The waits above come first
  // because a count does not wait: on a page not yet drawn it would be 0 as well.
  expect(await bob.screen.getByTestId('delete-button').count()).toBe(0);
  // The friend's place is kept for them until they have taken it; whoever began the build has none.
  await bob.text('Add your leg').waitFor();
  expect(await ann.text('Add your leg').count()).toBe(0);
  // Two more draws beside Ann's one make the three legs that both phones have to show.
  await addDraws(bob, 2, 3);
  await bob.text('3 legs').waitFor();
  expect(await bob.text('Add your leg').count()).toBe(0);

  // Nobody has touched Ann's phone meanwhile.
  await ann.text('3 legs').waitFor();
  await buttons(ann.screen, 'Add to betslip').click();
  await ann.text('Added to betslip').waitFor();
  await buttons(ann.screen, 'Close modal window').click();
  await ann.screen.getByRole('textbox', { name: /Wager/ }).fill('10');
  await buttons(ann.screen, /Place \$10/).click();
  await ann.text('Parlay placed!').waitFor();

  // Ann's placed bet has not used up the build: Bob still finds all three legs and can take them
  // to his own betslip.
  await bob.text('3 legs').waitFor();
  await buttons(bob.screen, 'Add to betslip').click();
  await bob.text('Added to betslip').waitFor();
});

test('a link opens its group build over the list, also over another one and from another tab', async () => {
  await startGroupBuild();
  const link = await copyLink();
  const openLink = () => ann.screen.evaluate((address) => window.phone?.shell.openLink(address), link);
  const close = async () => {
    await takeTime();
    await buttons(ann.screen, 'Close modal window').click();
    await ann.screen.getByTestId('new-group-draft-button').filter({ visible: true }).waitFor();
  };
  await addDraws(ann, 1);
  await close();

  await buttons(ann.screen, 'New group build').click();
  await ann.text('No legs yet').waitFor();
  // An empty build is open at this moment. "1 leg" can only come from the linked one, so it shows
  // that the link has replaced what was there.
  await openLink();
  await ann.text('1 leg').waitFor();
  await close();

  await ann.screen.getByRole('tab', { name: 'My Bets' }).click();
  await openLink();
  await ann.text('1 leg').waitFor();
  // Once more, though it is there already.
  await openLink();
  await ann.text('1 leg').waitFor();
  await close();
  // The link has been opened three times by now, yet a single step back from the list has to reach
  // the home page: the repeated openings must not pile up in the history.
  await ann.screen.evaluate(() => window.phone?.shell.goBack());
  await ann.screen.getByTestId('home-popnav-item-Soccer').waitFor();
});
