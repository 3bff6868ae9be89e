/*
 * Decides which cards a sport's page has and in what order, and deals them by way of the dealers.
 * One list of places, built from the event's statistics, serves both the whole page and the lookup
 * of a single card by id, so a card that can be seen can also be dealt again with other options.
 * Dealers do the real work and may return nothing, in which case the card is left out.
 */
import type { Experience, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import type { SportEvent, World } from '../../world/worldTypes.ts';
import type { Dealer, DealtCard, DealtSubCard } from './dealing.ts';
import { dynamicLine, playerProps, staticLine } from './lineCards.ts';
import { matchup, playerCombo, touchdowns } from './playerCards.ts';
import { statisticsOf } from './playerBets.ts';
import { overUnder, teamChoice } from './teamCards.ts';

type Content = NonNullable<Experience['content']>;

/** A place on the page: one card, or several behind pills. */
interface Place {
  group?: { id: string; type: string; title: string };
  dealers: Readonly<Record<string, Dealer>>;
}

/** All cards of a sport, from top to bottom. */
function listPlaces(event: SportEvent): Place[] {
  const kinds = statisticsOf(event);
  // At most one statistic gets a milestone card, the first that isn't touchdowns. The card's id is
  // fixed, so a second one would overwrite it. With none left, the place has no dealers and adds
  // nothing to the page.
  const milestones = kinds.filter((kind) => kind.statistic !== 'touchdowns').slice(0, 1);
  // Keys are card ids such as "card:line-touchdowns:", and their order is that of the statistics.
  // A new name must differ from the others, or findDealer would return the earlier card.
  const ofEach = (name: string, toDealer: (kind: (typeof kinds)[number]) => Dealer) =>
    Object.fromEntries(kinds.map((kind) => [`card:${name}-${kind.statistic}:`, toDealer(kind)]));
  return [
    { dealers: { 'card:winner:': teamChoice } },
    { dealers: { 'card:total:': overUnder } },
    {
      group: { id: 'group:players:', type: 'OPPORTUNITY_FIRST', title: 'Player to get...' },
      dealers: ofEach('line', (kind) => (kind.statistic === 'touchdowns' ? touchdowns(kind) : dynamicLine(kind))),
    },
    { dealers: { 'card:props:': playerProps } },
    {
      group: { id: 'group:matchups:', type: 'HEAD_TO_HEAD', title: 'Head to head' },
      dealers: ofEach('matchup', matchup),
    },
    { dealers: Object.fromEntries(milestones.map((kind) => ['card:milestone:', staticLine(kind)])) },
    {
      group: { id: 'group:combos:', type: 'PLAYER_COMBOS', title: 'Player combos' },
      dealers: ofEach('combo', playerCombo),
    },
  ];
}

/**
 * The list is built anew for each lookup, so an id is known as long as the event has its
 * statistic.
 */
const findDealer = (event: SportEvent, id: string) => listPlaces(event).flatMap(({ dealers }) => dealers[id] ?? [])[0];

/** Nothing where the event offers no such card now. */
export const dealCard = (world: World, event: SportEvent, id: string, selected: SelectedOptions = {}) =>
  findDealer(event, id)?.deal(world, event, id, selected);

/** A row of a card with other options than the rest. */
export function dealSubCard(
  world: World,
  event: SportEvent,
  cardId: string,
  subCardId: string,
  selected: SelectedOptions = {},
): DealtSubCard | undefined {
  const dealer = findDealer(event, cardId);
  // Dealers whose rows have options of their own deal the row directly. For the others the whole
  // card is dealt and the row is cut out of it, with the choices that its legs refer to.
  if (dealer?.dealRow) return dealer.dealRow(world, event, subCardId, selected);
  const dealt = dealer?.deal(world, event, cardId, selected);
  const subCard = dealt?.card.subCards?.[subCardId];
  const ids = subCard?.legs?.map(({ choiceId }) => choiceId);
  return subCard && { subCard, choices: dealt?.choices.filter(({ id }) => ids?.includes(id)) ?? [] };
}

/** The whole page. */
export function dealAll(world: World, event: SportEvent) {
  const cards: DealtCard[] = [];
  const groups: Record<string, NonNullable<Content['groups']>[string]> = {};
  const displayOrder: string[] = [];
  for (const { group, dealers } of listPlaces(event)) {
    // Empty options make each dealer fall back on its defaults.
    const dealt = Object.entries(dealers).flatMap(([id, dealer]) => dealer.deal(world, event, id, {}) ?? []);
    const ids = dealt.map(({ card }) => card.id);
    cards.push(...dealt);
    // The display order mixes card ids and group ids: a lone card stands there itself, while
    // grouped cards are reached through their group. A group with no cards gets no entry at all.
    if (!group) displayOrder.push(...ids);
    else if (ids.length > 0) {
      groups[group.id] = { ...group, cards: ids };
      displayOrder.push(group.id);
    }
  }
  return { cards, groups, displayOrder };
}
