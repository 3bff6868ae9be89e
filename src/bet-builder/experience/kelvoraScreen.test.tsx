/*
 * Runs the whole Kelvora screen in a browser-like app with a fake content service and router, and
 * checks what the customer sees, what the store holds and what is logged. Each test calls
 * openBuilder with only what differs from the defaults: three games in two competitions, and one
 * selection already on the betslip. Changes to the store are polled for, since they come from
 * effects and answers that finish after the render.
 */
import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { QVBottomSheetModalProvider } from '#/design-system/sheets/bottomSheet';
import { type Experience, Status } from '#/services/betBuilder/experienceDocuments';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { getStoreKey } from '../model/bets/betIds';
import { INITIAL_OBP_STATE } from '../model/obpState';
import KelvoraScreen from './KelvoraScreen';

/**
 * The key of the betslip that all games share. The selection is put under it at the start and must
 * still be there after changing games.
 */
const betslip = getStoreKey('', true);
/**
 * The names serve twice: for the offered games and for each game's own experience. Games 7 and 8
 * belong to competition 1, and 9 to competition 2.
 */
const names: Record<string, string> = { 7: 'Bears @ Lions', 8: 'Hawks @ Owls', 9: 'Norvale v Lornby' };
const toGame = ([id, eventName]: [string, string]) => ({
  id,
  competitionId: id === '9' ? 2 : 1,
  eventNameAbbr: eventName,
  startTime: '2026-12-24T18:00:00Z',
});
/**
 * The answer of the service for the switcher. Its firstEvent is 7, which the page should open when
 * the route names neither a game nor a competition.
 */
const games = {
  competitions: {
    1: { competitionId: 1, competitionName: 'Football League', eventIds: ['7', '8'] },
    2: { competitionId: 2, competitionName: 'Premier Division', eventIds: ['9'] },
  },
  events: Object.fromEntries(Object.entries(names).map((entry) => [entry[0], toGame(entry)])),
  firstEvent: '7',
};

/**
 * The service methods return a promise together with a cancel token, and callers await the promise
 * field, so a bare promise would not do.
 */
const answerWith = <Answer,>(promise: Promise<Answer>) => ({ promise, cancelToken: axios.CancelToken.source() });

async function openBuilder({
  params = {},
  offered = async () => games,
  experience = {},
  stored = {},
}: {
  params?: object;
  offered?: () => Promise<object>;
  /**
   * Spread last over the default experience, so a test can replace single fields such as the
   * status.
   */
  experience?: Partial<Experience>;
  stored?: Record<string, string>;
} = {}) {
  const chapi = {
    getEventSwitcherData: () => answerWith(offered()),
    getInitialExperience: ({ eventId }: { eventId: string }) => {
      // The card is there but no layout places it, so the page counts the game as having no cards.
      // The test about cards without a place rests on this default.
      const content = { cards: { card: { id: 'card', type: 'OF_TOMORROW' } } };
      const eventName = names[eventId];
      return answerWith(
        Promise.resolve({ experience: { eventId, eventName, status: Status.Active, content, ...experience } }),
      );
    },
    // An empty delta: polling goes on but changes nothing during a test.
    getEventsStatusDelta: () => answerWith(Promise.resolve({})),
  };
  const goBackWithinSite = vi.fn();
  const subscribe = () => () => undefined;
  const router = { router: { getState: () => ({ name: 'kelvora' }), subscribe }, goBackWithinSite };
  const app = await renderInApp(
    <OnlyScreen name="kelvora" params={params}>
      <QVBottomSheetModalProvider>
        <KelvoraScreen />
      </QVBottomSheetModalProvider>
    </OnlyScreen>,
    {
      state: {
        obp: { ...INITIAL_OBP_STATE, storeKey: betslip, selectedChoices: { [betslip]: ['7-1'] } },
      },
      stored,
      dependencies: {
        router,
        methods: { [HostType.CHAPI]: chapi },
        featureFlags: createTestFlags({ [Flag.ZEP_ENABLE_KELVORA_TAB]: true, [Flag.ZEP_USE_CHAPI]: true }),
      },
    },
  );
  return { ...app, goBackWithinSite };
}

test('the customer changes to other games, and the selections stay', async () => {
  // The id is a number here, as a route may hold it, and the page turns it into text before use.
  const { screen, store, log } = await openBuilder({ params: { eventId: 8 } });
  const isOnScreen = (game: string) => expect.element(screen.getByText(game, { exact: true }).first()).toBeVisible();
  await isOnScreen('Hawks @ Owls');
  // The game that the customer came from stands first.
  await expect
    .element(screen.getByRole('button', { name: 'Hawks @ Owls' }))
    .toHaveAccessibleName(/game 1 of 2, selected$/);

  await screen.getByRole('button', { name: 'Bears @ Lions' }).click();
  // The experience key is the game's id followed by the builder's name, so this shows that the
  // store has moved on to game 7.
  await expect.poll(() => store.getState().obp.currentExperience).toBe('7-Kelvora');
  await screen.getByRole('button', { name: 'Football League, choose another league' }).click();
  // Choosing a league selects a game as well: game 9 is the only one in it.
  await screen.getByRole('radio', { name: 'Premier Division, 2 of 2' }).click();
  await expect.poll(() => store.getState().obp.currentExperience).toBe('9-Kelvora');
  expect(store.getState().obp.selectedChoices).toEqual({ [betslip]: ['7-1'] });
  // The payload is logged as a function and has to be called to be read. Game 8 is missing from
  // the list because it was opened from the route and not selected in the switcher.
  const selections = log.mock.calls.filter(([name]) => name === 'Kelvora Event Selected');
  expect(selections.map(([, payload]) => payload()['Event ID'])).toEqual(['7', '9']);
});

// Neither case names a game. The first falls to firstEvent of all games, 7; the second takes the
// first one of competition 2, which is 9.
test.each([
  ['the next game of all', {}, '7-Kelvora'],
  ['the next game of its competition', { competitionId: 2 }, '9-Kelvora'],
])('without a game, the page opens with %s', async (_game, params, experience) => {
  const { store } = await openBuilder({ params });
  await expect.poll(() => store.getState().obp.currentExperience).toBe(experience);
});

// The failing request appears twice because its result depends on the route: without a game the
// page has nothing to show and fails, while with game 7 it still shows that game's name, taken
// from its own experience. For the game that is over, a start of 0 lies before any present time,
// so the closed game counts as begun.
test.each([
  ['no game is offered', { offered: async () => ({ competitions: {}, events: {} }) }, 'Nothing to build right now'],
  ['the game’s cards have no place on it', { params: { eventId: 7 } }, 'Nothing to build right now'],
  ['the games can’t be had', { offered: () => Promise.reject(new Error('No answer')) }, 'Something went wrong'],
  [
    'the game is over',
    { params: { eventId: 7 }, experience: { status: Status.Closed, startTime: '0' } },
    'This matchup has ended',
  ],
  [
    'the other games can’t be had',
    { params: { eventId: 7 }, offered: () => Promise.reject(new Error('No answer')) },
    'Bears @ Lions',
  ],
])('when %s the page says so', async (_case, around, text) => {
  const { screen } = await openBuilder(around);
  await expect.element(screen.getByText(text)).toBeVisible();
});

// The preset selection is what makes the first close ask.
test('who leaves with selections is asked, until they don’t want to be', async () => {
  const { screen, goBackWithinSite, storage } = await openBuilder({ params: { eventId: 7 } });
  const close = screen.getByRole('button', { name: 'Close' });
  await close.click();
  await screen.getByRole('checkbox', { name: 'Don’t ask me again' }).click();
  // Staying with the box ticked must still record the wish, so both the missing navigation and the
  // stored value are checked.
  await screen.getByRole('button', { name: 'Never mind, I’ll stay' }).click();
  expect(goBackWithinSite).not.toHaveBeenCalled();
  expect(storage.getItem('kelvoraClosePopupDismissed')).toBe('DISMISSED');
  await close.click();
  // The second close goes back without a popup, although the selection is still there. A count of
  // exactly one shows that the first close did not navigate.
  expect(goBackWithinSite).toHaveBeenCalledTimes(1);
});
