import { type ContentRunner, type MarketRecord, RunnerResultType } from '#/store/content/contentRecords';
import { EventSeparatorType, getCompetitorsByEventName, getMarketLayoutSeparator } from './eventNames';
import type { OrderedRunner } from './layoutRecords';

/** Stand in for a side that the market has no runner of. */
const placeholderIds = { HOME: 1, DRAW: 2, AWAY: 3 } as const;
const MISSING_PARTNER = 1;

/** The two sides in the order of the event's name, with the draw between them if wanted. */
export function getOrderedRunnersForHomeAndAwayMarket(
  runners: readonly ContentRunner[],
  eventName: string | undefined,
  withDraw: boolean,
): OrderedRunner[] {
  const isAwayFirst = getMarketLayoutSeparator(eventName) === EventSeparatorType.AT;
  const runnerOf = (type: RunnerResultType) => runners.find(({ result }) => result?.type === type);
  const home = runnerOf(RunnerResultType.HOME);
  const away = runnerOf(RunnerResultType.AWAY);

  function findNames() {
    if (home?.runnerName && away?.runnerName) return [home.runnerName, away.runnerName];
    const names = getCompetitorsByEventName(eventName).map(({ name }) => name);
    return isAwayFirst ? [names[1], names[0]] : names;
  }
  const [homeName, awayName] = findNames();

  const toEntry = (runner: ContentRunner | undefined, type: 'HOME' | 'AWAY', runnerName: string | undefined) => ({
    selectionId: runner?.selectionId ?? placeholderIds[type],
    runnerName,
    ...(runner?.logo && { logo: runner.logo }),
    ...(runner?.nameAbbr && { nameAbbr: runner.nameAbbr }),
  });
  const homeEntry = toEntry(home, 'HOME', homeName);
  const awayEntry = toEntry(away, 'AWAY', awayName);
  const [first, second] = isAwayFirst ? [awayEntry, homeEntry] : [homeEntry, awayEntry];
  if (!withDraw) return [first, second];
  const draw = runnerOf(RunnerResultType.DRAW);
  return [first, { selectionId: draw?.selectionId ?? placeholderIds.DRAW, runnerName: 'DRAW' }, second];
}

const wordsOf = ({ runnerName = '' }: ContentRunner) => runnerName.toLowerCase().split(' ');

/** The runners named by the two words in their order, such as over and under; the other one joins who stands alone. */
export function getOrderedRunnersForExternalDouble(
  names: readonly [string, string],
  runners: readonly ContentRunner[],
): number[] {
  const [first, second] = names.map((name) => runners.find((runner) => wordsOf(runner).includes(name)));
  const partnerOf = (found: ContentRunner) =>
    runners.find((runner) => runner !== found)?.selectionId ?? MISSING_PARTNER;
  if (first && second) return [first.selectionId, second.selectionId];
  if (first) return [first.selectionId, partnerOf(first)];
  if (second) return [partnerOf(second), second.selectionId];
  return runners.map(({ selectionId }) => selectionId);
}

type OverAndUnder = [over: number | undefined, under: number | undefined];

/** The selections over and under each line, by the line's text. */
export function getOrderedRunnersForAlternateTotalPoints({ runners = [] }: MarketRecord): Map<string, OverAndUnder> {
  const lines = new Map<string, OverAndUnder>();
  for (const runner of runners) {
    const words = wordsOf(runner);
    const line = words.find((word) => /\d/.test(word))?.replace(/[^\d.]/g, '');
    const side = ['over', 'under'].findIndex((word) => words.includes(word));
    if (!line || side < 0) continue;
    const pair = lines.get(line) ?? [undefined, undefined];
    pair[side] = runner.selectionId;
    lines.set(line, pair);
  }
  return lines;
}
