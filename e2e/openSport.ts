import type { Locator } from 'playwright';
import { openPhone } from '../phone/browser/openPhone.ts';
import { logIn } from './logIn.ts';
import { takeTime } from './takeTime.ts';

type Words = string | RegExp;

/** The phone of a customer who has logged in and looks at the games of a sport, with what they see and do there. */
export async function openSport(sport: string, region = 'NJ') {
  const phone = await openPhone(`/?region=${region}`);
  const { screen, text } = phone;
  const button = (name: Words) => screen.getByRole('button', { name }).filter({ visible: true }).last();
  const tab = (name: Words) => screen.getByRole('tab', { name });

  await logIn(screen);
  await tab('Home').click();
  await screen.getByTestId(`home-popnav-item-${sport}`).click();
  /** Of soccer games. Those that are under way come first. */
  const draws = () => screen.getByRole('button', { name: /Tie/ }).filter({ visible: true });
  /** They share no game and so make a parlay. */
  async function pressDraws(count: number) {
    await draws().nth(count).waitFor();
    // The prices of live games would keep moving.
    for (let fromEnd = count; fromEnd > 0; fromEnd--) await draws().nth(-fromEnd).click();
  }
  const openBetslip = () => screen.getByLabel('go to betslip').filter({ visible: true }).first().click();

  /** On the bet that the betslip shows first. */
  const wager = (dollars: string) => screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill(dollars);
  /** From the receipt to the bet under My Bets, past the balance that it leaves. */
  async function findBet(amounts: { balance: string; wager: string }) {
    await button('Done').click();
    await text(amounts.balance).waitFor();
    await takeTime();
    await tab('My Bets').click();
    await text(amounts.wager).waitFor();
  }

  return {
    ...phone,
    button,
    tab,
    draws,
    pressDraws,
    openBetslip,
    async betOnDraws(count: number) {
      await pressDraws(count);
      await openBetslip();
    },
    wager,
    async addReward(name: Words) {
      await button(/rewards available, see all/).click();
      await screen.getByRole('radio', { name }).click();
      await button('Add reward').click();
    },
    findBet,
    /** The customer's first bet: from the press on its price to My Bets. */
    async placeTenDollarsOn(price: Locator) {
      await price.click();
      await openBetslip();
      await wager('10');
      // The price of a live game may have moved: then the button says that, too.
      await button(/place/i).click();
      await findBet({ balance: '$990.00', wager: '$10.00' });
    },
  };
}
