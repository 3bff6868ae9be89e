import type { Locator } from 'playwright';
import { openPhone } from '../phone/browser/openPhone.ts';
import { followLink } from './openLink.ts';
import { takeTime } from './takeTime.ts';
import { takeTurns } from './takeTurns.ts';

type Words = string | RegExp;

/** The phone of a customer who has logged in and looks at the games of a sport, with what they see and do there. */
export async function openSport(sport: string, region = 'NJ') {
  const phone = await openPhone(`/?region=${region}`);
  const { screen, text } = phone;
  const button = (name: Words) => screen.getByRole('button', { name }).filter({ visible: true }).last();
  const tab = (name: Words) => screen.getByRole('tab', { name });

  /** Of soccer games. Those that are under way come first. */
  const draws = () => screen.getByRole('button', { name: /Tie/ }).filter({ visible: true });
  /** They share no game and so make a parlay. */
  async function pressDraws(count: number) {
    await draws().nth(count).waitFor();
    // The prices of live games would keep moving.
    for (let fromEnd = count; fromEnd > 0; fromEnd--) {
      await draws().nth(-fromEnd).click();
      // The browser brings the next one to where the last was.
      if (fromEnd > 1) await takeTime();
    }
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

  let customers = 0;
  /** A new customer, who has no bets yet, logs in and looks at the games. */
  async function welcome() {
    await phone.standIn.delete('/stand-in/faults');
    customers += 1;
    await screen.evaluate(
      (email) => window.phone?.shell.account.logIn({ email, password: 'correct horse' }),
      `customer${customers}@example.com`,
    );
    await followLink(phone, `/sports/${sport.toLowerCase()}`);
    await screen.getByRole('heading', { name: sport, exact: true }).waitFor();
    await text('$1,000.00').waitFor();
  }
  await welcome();

  return {
    ...phone,
    welcome,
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
      // The sheet has to rise first.
      await takeTime();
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

export type SportPhone = Awaited<ReturnType<typeof openSport>>;

/** One after the other, customers look at the games of a sport and bet on them. */
export function betInTurns(sport: string, take: (phone: SportPhone) => void, region?: string) {
  takeTurns({ open: () => openSport(sport, region), passOn: (phone) => phone.welcome() }, take);
}
