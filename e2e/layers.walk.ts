/*
 * Checks in which order "back" takes away what lies over a page. The phone's own "Back" button is
 * pressed, and the modal elements still visible are counted after it, so each press can be seen to
 * remove one layer and no more. The tests get their phone from `betInTurns`, with a customer
 * logged in.
 */
import { expect, test } from 'vitest';
import { followLink } from './openLink.ts';
import { betInTurns, type SportPhone } from './openSport.ts';

let phone: SportPhone;
betInTurns('Soccer', (next) => (phone = next));

const goBack = () => phone.page.getByRole('button', { name: 'Back', exact: true }).click();
const dialogs = () => phone.screen.locator('[aria-modal]').filter({ visible: true });

test('"back" closes the sheet over a receipt, and leaves the receipt', async () => {
  await phone.betOnDraws(1);
  await phone.wager('5');
  await phone.button(/^Place \$5/).click();
  await phone.text('Straight bet placed!').waitFor();
  await phone.button('Share Bet').click();
  await expect.poll(() => dialogs().count()).toBe(1);
  await goBack();
  await expect.poll(() => dialogs().count()).toBe(0);
  // No sheet is left now, and the receipt stays even so: it takes "Done" to close it.
  await goBack();
  await phone.text('Straight bet placed!').waitFor();
  await phone.button('Done').click();
});

test('"back" closes what a popup has opened, then the popup; who builds a bet is asked before they leave it', async () => {
  await phone.tab('Home').click();
  await phone.button('Account').click();
  await phone.button('Show details').click();
  await phone.button('more info').click();
  // Two layers are open, the popup and what it has opened. The first round expects 2 of them and
  // the second 1; after the last "back" none is left.
  for (const left of [1, 0]) {
    await expect.poll(() => dialogs().count()).toBe(left + 1);
    await goBack();
  }
  await expect.poll(() => dialogs().count()).toBe(0);

  // What lies over all pages would lie over the link's, too.
  await phone.button('Account').click();
  await expect.poll(() => dialogs().count()).toBe(1);
  await followLink(phone, '/kelvora');
  await expect.poll(() => dialogs().count()).toBe(0);
  await phone.button(/Over \d+.*, [+-]\d+$/).click();
  await phone.button(/selection on your Kelvora betslip/).waitFor();
  await phone.button(/choose another/).click();
  await phone.text('Choose a league').waitFor();
  await goBack();
  await phone.text('Choose a league').waitFor({ state: 'hidden' });
  // With the choice of league closed, the next "back" would leave the page. As a selection is on
  // the betslip, a question comes up instead.
  await goBack();
  await phone.text('Leave Kelvora?').waitFor();
  // Only an answer closes it.
  await goBack();
  await phone.button('Leave Kelvora').click();
  await phone.text('Leave Kelvora?').waitFor({ state: 'hidden' });
});
