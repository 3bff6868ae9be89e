/*
 * Measures in a browser how long the main thread is busy when the bet builder opens a game, takes
 * a press or receives a quote. It builds the page, serves it and calls its global `betBuilder`
 * through expressions in text, taking the variants in turn. The medians end up in one sentence,
 * two of them as ratios.
 */
import { startServer } from '../../backend/server.ts';
import { withLimit } from './limits.ts';
import { watchMainThread } from './mainThread.ts';
import { buildPhoneWith, launchBrowser, PATH } from './phonePage.ts';
import { median } from './timing.ts';

export const name = 'Bet builder';

const ROUNDS = 9;
/** The few fill the screen: more cards may hardly cost more until they are scrolled to. */
const [FEW_CARDS, MANY_CARDS] = [3, 60];
/**
 * A card has 8 choices, so 60 cards have 480: the first 40 are those of five cards, and an answer
 * that names all repeats 440 unchanged prices.
 */
const MOVED_PRICES = 40;
const FRAME_IN_MS = 16;
/** The list draws the cards below the screen, and the prices of all come in. */
const SETTLING_IN_MS = 1000;

export async function run(): Promise<string> {
  const staticFolder = 'dist/bench-bet-builder';
  await buildPhoneWith('betBuilderPage.tsx', staticFolder);
  const server = await startServer({ seed: 1, port: 0, staticFolder });
  const browser = await launchBrowser(server.url);
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(server.url + PATH);
  await page.waitForFunction('globalThis.betBuilder');

  // evaluate waits for the promise that open and press return, so what they render later is inside
  // the watch too.
  const measure = async (step: string) =>
    (await watchMainThread(page, () => page.evaluate(`betBuilder.${step}`))).totalInMs;
  const open = { few: [] as number[], many: [] as number[] };
  const press = { few: [] as number[], many: [] as number[] };
  const quote = { ofMoved: [] as number[], ofAll: [] as number[] };

  // In turn: code that has run often is faster.
  for (let round = 0; round < ROUNDS; round++) {
    for (const [size, cards] of [
      ['few', FEW_CARDS],
      ['many', MANY_CARDS],
    ] as const) {
      open[size].push(await measure(`open(${cards})`));
      await page.waitForTimeout(SETTLING_IN_MS);
      press[size].push(await measure('press()'));
    }
  }
  // The loop ends with the many cards, so the quotes below meet a list of 60.
  await page.waitForTimeout(SETTLING_IN_MS);
  for (let round = 0; round < ROUNDS; round++) {
    quote.ofMoved.push(await measure(`quote(${MOVED_PRICES}, false)`));
    quote.ofAll.push(await measure(`quote(${MOVED_PRICES}, true)`));
  }
  await browser.close();
  await server.close();

  const [fewOpen, manyOpen] = [median(open.few), median(open.many)];
  const [ofMoved, ofAll] = [median(quote.ofMoved), median(quote.ofAll)];
  return (
    `with ${MANY_CARDS} cards a press shows after ${withLimit(median(press.many), FRAME_IN_MS, 1)} ms, with ${FEW_CARDS} ` +
    `after ${median(press.few).toFixed(1)} ms; a quote of all choices that moves ${MOVED_PRICES} prices takes ` +
    `${withLimit(ofAll / ofMoved, 1.5, 1)} times one of these alone (${ofMoved.toFixed(0)} ms); ${MANY_CARDS} cards open in ` +
    `${withLimit(manyOpen / fewOpen, 2, 1)} times the time of ${FEW_CARDS} (${fewOpen.toFixed(0)} ms)`
  );
}
