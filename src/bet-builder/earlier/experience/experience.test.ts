/*
 * Holds what validateExperience keeps, drops and fills in of a raw experience, and how
 * getExperienceSubscriptionData lays an update over a known one. One record with gaps and unusable
 * entries serves all the tests, so they spread it into copies and never write to it. The card
 * kinds that are switched off come from a global, which is set before validating.
 */
import { beforeEach, expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { getExperienceSubscriptionData } from './experienceAnswers';
import { validateExperience } from './validateExperience';

const options = (players: string[]) => ({ templates: ['t'], periods: ['GAME'], players, lines: null });
/**
 * The id is in single quotes on purpose: its placeholders are plain text until a player's row is
 * made.
 */
const template = {
  id: '${CARD_ID}-${PLAYER_ID}',
  displayOrder: 0,
  subType: 'PLAYER',
  title: null,
  options: options([]),
  defaultOptions: options([]),
};
const card = (id: string, type: string) => ({ id, type, displayOrder: 1, title: id, subCards: null });
/** As the service writes it: null where it has nothing to say. */
const record = {
  eventId: 'r1',
  sportexEventId: '1',
  status: 'ACTIVE' as const,
  hwm: '7',
  statusHwm: null,
  content: {
    cardGroups: [{ id: 'g', displayOrder: 2, cards: [card('duel', 'HEAD_TO_HEAD'), card('runs', 'TOUCHDOWNS')] }],
    cards: [
      { ...card('line', 'STATIC_LINE'), options: options(['p1', 'gone', 'p2']), subCardsTemplate: template },
      card('winner', 'TEAM_CHOICE'),
      card('duel', 'HEAD_TO_HEAD'),
      card('news', 'OF_TOMORROW'),
      { type: 'TEAM_CHOICE', displayOrder: 9 },
    ],
  },
  optionsDescriptions: {
    templates: null,
    periods: [{ id: 'GAME', description: 'Full Game' }],
    players: ['p1', 'p2'].map((id) => ({ id, description: `Player ${id}`, teamId: null })),
    teams: [],
  },
};
/**
 * The cast lets through nulls and odd cards that the parameter's type wouldn't take.
 */
const validate = (change: object = {}) => validateExperience({ ...record, ...change } as never);
const idsOf = (list: readonly { id: string }[] = []) => list.map(({ id }) => id);

// The flags are global, so those set by one test would otherwise still hold in the next.
beforeEach(() => void (globalThis.QVFeatureFlags = createTestFlags({})));

test('each player whose name is known has a row of a card that is the same for all', () => {
  // The card lists p1, gone and p2. No description exists for 'gone', so it gets no row, but it
  // still counts in the order: p2 comes out with 3, not 2.
  const [line] = validate()?.content.cards ?? [];
  expect(line?.subCards).toMatchObject([
    { id: 'line-p1', title: 'Player p1', displayOrder: 1, defaultOptions: { players: ['p1'], periods: ['GAME'] } },
    { id: 'line-p2', title: 'Player p2', displayOrder: 3, options: { players: ['p2'] } },
  ]);
});

test('a card that the app can’t use is left out, and not the page with it', () => {
  // Neither the card of type OF_TOMORROW nor the one without an id comes through.
  expect(idsOf(validate()?.content.cards)).toEqual(['line', 'winner', 'duel']);
  const ZEP_DISABLED_CARD_TYPES = { disabledCardTypes: ['HEAD_TO_HEAD'], disabledSubCardTypes: ['PLAYER'] };
  globalThis.QVFeatureFlags = createTestFlags({ ZEP_DISABLED_CARD_TYPES });
  const { cards, cardGroups } = validate()?.content ?? {};
  expect(idsOf(cards)).toEqual(['line', 'winner']);
  // The card outlives its sub cards: with PLAYER switched off, 'line' stays with an empty list.
  expect(cards?.[0]?.subCards).toEqual([]);
  // A type is taken out inside groups as well: of duel and runs, only runs is left.
  expect(idsOf(cardGroups?.[0]?.cards)).toEqual(['runs']);
  // Without content or descriptions there is no experience at all, not one with gaps.
  expect(validate({ content: null })).toBeUndefined();
  expect(validate({ optionsDescriptions: null })).toBeUndefined();
});

test('an update changes what it names', () => {
  const current = { getExperienceBySportexId: record };
  // A null at the top means no change, so status stays 'ACTIVE' while hwm goes from '7' to '8'.
  // Inside content a null does count: cardGroups becomes null, and cards an empty list.
  const update = { hwm: '8', status: null, content: { cards: [], cardGroups: null } };
  const merge = (known: object | null) =>
    getExperienceSubscriptionData(known, known, { onUpdateExperienceSportexId: update as never });
  expect(merge(current)).toEqual({
    getExperienceBySportexId: {
      ...record,
      hwm: '8',
      content: { cards: [], cardGroups: null },
    },
  });
  // With nothing known yet, the former value comes back and the update is dropped.
  expect(merge(null)).toBeNull();
});
