import { openPhone } from '../phone/browser/openPhone.ts';
import { logIn } from './logIn.ts';

type Words = string | RegExp;

/** The phone of a customer who has logged in and looks at the games of a sport, with what they see and do there. */
export async function openSport(sport: string) {
  const phone = await openPhone('/?region=NJ');
  const { screen } = phone;
  const text = (words: Words) => screen.getByText(words, { exact: true }).filter({ visible: true }).first();
  const button = (name: Words) => screen.getByRole('button', { name }).filter({ visible: true }).last();
  const tab = (name: Words) => screen.getByRole('tab', { name });

  await logIn(screen);
  await tab('Home').click();
  await screen.getByTestId(`home-popnav-item-${sport}`).click();
  /** The draws of soccer games. They share no game and so make a parlay. */
  async function pressDraws(count: number) {
    const draws = screen.getByRole('button', { name: /Tie/ }).filter({ visible: true });
    await draws.nth(count - 1).waitFor();
    // Games that are under way come first: their prices would keep moving.
    for (let fromEnd = count; fromEnd > 0; fromEnd--) await draws.nth(-fromEnd).click();
  }
  const openBetslip = () => screen.getByLabel('go to betslip').filter({ visible: true }).first().click();

  return {
    ...phone,
    text,
    button,
    tab,
    pressDraws,
    openBetslip,
    async betOnDraws(count: number) {
      await pressDraws(count);
      await openBetslip();
    },
    /** On the bet that the betslip shows first. */
    wager: (dollars: string) => screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill(dollars),
    async addReward(name: Words) {
      await button(/rewards available, see all/).click();
      await screen.getByRole('radio', { name }).click();
      await button('Add reward').click();
    },
    /** From the receipt to the bet under My Bets, past the balance that it leaves. */
    async findBet({ balance, wager }: { balance: string; wager: string }) {
      await button('Done').click();
      await text(balance).waitFor();
      await tab('My Bets').click();
      await text(wager).waitFor();
    },
  };
}
