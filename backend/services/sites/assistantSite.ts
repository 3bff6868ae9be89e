import { HostType } from '#/config/environment/hostTypes';
import { ZIB_MODULE, ZIB_WEB_PATH } from '#/search/model/assistantConstants';
import type { Market, Runner, SportEvent, World } from '../../world/worldTypes.ts';
import { findMainMarkets, marketIdsOf } from '../content/displays.ts';
import { listEvents } from '../content/worldLists.ts';
import { displayOf } from '../search/searchService.ts';
import { hasWords } from '../search/words.ts';
import { service, type ServiceCall } from '../service.ts';
import { betButton, createConnectedPage } from '../wire/connectedPage.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { escapeHtml } from '../wire/webPage.ts';

const GAMES_OF_AN_ANSWER = 3;
const MARKETS_OF_A_GAME = 2;
const SHORTEST_NAME = 4;

const questions = ['What is on next?', 'Which football games can I bet on?', 'Who scores a touchdown?'];

interface Tip {
  game: SportEvent;
  markets: readonly Market[];
}

/** A line moves, and the page would not know. */
const hasNoLine = ({ runners }: Market) => runners.every(({ handicap }) => handicap === 0);

/** Markets on whom or what the word names, else on who wins. */
function adviseOn(world: World, game: SportEvent, word: string): Tip {
  const named = findOpenMarkets(world, marketIdsOf(displayOf(world, game, word)));
  const markets = [...named, ...findMainMarkets(world, game)].filter(hasNoLine);
  return { game, markets: [...new Set(markets)].slice(0, MARKETS_OF_A_GAME) };
}

/** The games that most words of the question are about; the next ones, if it names none. */
function answer(world: World, question: string): Tip[] {
  const words = question.match(/[\p{L}\p{N}]+/gu)?.filter(({ length }) => length >= SHORTEST_NAME) ?? [];
  const games = listEvents(world).map((game) => ({
    game,
    meant: words.filter((word) => displayOf(world, game, word).length > 0),
  }));
  const isAboutSome = games.some(({ meant }) => meant.length > 0);
  return games
    .filter(({ meant }) => !isAboutSome || meant.length > 0)
    .toSorted((a, b) => b.meant.length - a.meant.length)
    .slice(0, GAMES_OF_AN_ANSWER)
    .map(({ game, meant }) => adviseOn(world, game, meant[0] ?? ''));
}

function drawTip(question: string, { game, markets }: Tip) {
  const isMeant = ({ name }: Runner) => name.split(' ').some((word) => hasWords(question, word));
  const bets = markets.map(({ marketId, marketName, runners }) => {
    const meantFirst = runners.toSorted((a, b) => Number(isMeant(b)) - Number(isMeant(a)));
    const buttons = meantFirst.slice(0, 3).map((runner) => betButton({ marketId, runner }));
    return `<p>${escapeHtml(marketName)}</p><div class="row">${buttons.join('')}</div>`;
  });
  return `<h2>${escapeHtml(game.name)}</h2>${bets.join('')}`;
}

function showAssistant(call: ServiceCall) {
  const { question = '', theme = '' } = call.query;
  const tips = question.trim() ? answer(call.world, question) : [];
  const asked = tips.length > 0 ? `<p><b>${escapeHtml(question)}</b></p><p>You could bet on these:</p>` : '';
  const ideas = questions.map(
    (idea) => `<a href="?theme=${encodeURIComponent(theme)}&question=${encodeURIComponent(idea)}">${idea}</a>`,
  );
  const form = `<form>
    <input type="hidden" name="theme" value="${escapeHtml(theme)}">
    <label>Your question <input name="question" maxlength="200" required></label>
    <button>Ask</button>
  </form>`;
  return createConnectedPage(
    call,
    'Ask Zib',
    asked + tips.map((tip) => drawTip(question, tip)).join('') + form + (tips.length > 0 ? '' : ideas.join('')),
    tips.flatMap(({ markets }) => markets.map(({ marketId }) => marketId)),
    { analyticsModule: ZIB_MODULE, source: 'zib' },
  );
}

/** The betting assistant, as far as it needs no wit: it knows the names in a question. */
export const assistantSiteService = service(HostType.ZIB_WEB, { [`GET ${ZIB_WEB_PATH}`]: showAssistant });
