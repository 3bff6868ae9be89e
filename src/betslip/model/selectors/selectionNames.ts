import { isOverUnder, withHandicap } from '#/config/text/handicaps';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getMarketSelectionRunnerDetails } from '#/store/maths/wasPrice';
import { getRunnerHandicap, getSingleBetName } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { getSingles } from './betslipSelectors';
import type { BetLeg } from '../betslipTypes';

type Runner = Pick<BetLeg, 'marketId' | 'selectionId'>;

const alternateHandicaps: readonly (string | undefined)[] = ['ALTERNATE_HANDICAP', 'ALTERNATE_HANDICAPS'];

/** "Passing Yards" of "Jo Doe - Passing Yards": the selection names the player already. */
function getPlayerMarketLabel(name: string, marketName: string): string {
  const player = name.replace(/\s*\b(over|under)\b\s*/i, ' ').trim();
  const label = player ? marketName.replace(player, '') : marketName;
  return label.replace(/^[\s:–-]+|[\s:–-]+$/g, '');
}

const joinWords = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ');

/** The game of a selection that each game has: "Draw" or "Over 6.5" alone don't tell which one it is of. */
export function getGameOfUnnamed(runner: Runner, state: RootState): string | undefined {
  const name = getSingleBetName(getSingles(state), getRunnerId(runner));
  if (!/^(draw|tie|over|under|yes|no)\b/i.test(name)) return undefined;
  return getEventCMSContent(state, { eventId: getMarket(state, runner.marketId)?.eventId })?.name;
}

function getSelectionName(runner: Runner, state: RootState): string {
  const marketSelectionId = getRunnerId(runner);
  const name = getSingleBetName(getSingles(state), marketSelectionId);
  // A line or a market alone names nothing.
  if (!name) return '';
  const market = getMarket(state, runner.marketId);
  const { marketType = '', marketName = '' } = market ?? {};
  const handicap = getRunnerHandicap(state.cache, { marketSelectionId });
  const isTotal = isOverUnder({ ...(market && getMarketSelectionRunnerDetails(market, runner.selectionId)), handicap });

  // The names of alternate lines carry them.
  if (alternateHandicaps.includes(marketType)) return name;
  const nameWithLine = withHandicap(name, handicap);
  if (handicap && !isTotal) return nameWithLine;
  if (!/^(PLAYER|PITCHER)/.test(marketType)) return marketName && joinWords(nameWithLine, marketName);
  return joinWords(nameWithLine, getPlayerMarketLabel(name, marketName));
}

/** "Bears -3.5, Draw Moneyline (Bulls @ Bears), Jo Doe Over 250.5 Passing Yards" */
export const getSelectionNames = (runners: readonly Runner[], state: RootState): string =>
  runners
    .flatMap((runner) => {
      const name = getSelectionName(runner, state);
      const game = getGameOfUnnamed(runner, state);
      return name && game ? `${name} (${game})` : name || [];
    })
    .join(', ');
