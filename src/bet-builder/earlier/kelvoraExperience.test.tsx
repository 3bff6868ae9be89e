/*
 * Renders the page of one game against a made-up service and checks what its cards offer, select
 * and cost. The link answers the query at once and keeps the subscription open for pushes, while
 * plain methods create choices and quote them. Tests steer all this through what open() returns:
 * answers can hold choices back, prices sets the odds and push sends an update. A changed price
 * shows only once something asks for a new quote.
 */
import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import axios from 'axios';
import { expect, test } from 'vitest';
import type { RuntimeEnv } from '#/config/environment/runtimeEnvTypes';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { QVBottomSheetModalProvider } from '#/design-system/sheets/bottomSheet';
import { SET_USER_SELECTIONS_LIMIT } from '#/store/session/sessionActions';
import { renderInApp } from '#/testing/renderInApp';
import { removeAllSelections } from '../betslip/removeSelections';
import { readCachedExperience } from './experience/readCachedExperience';
import { betBuilderClients, createExperienceCache } from './experience/useBetBuilderClient';
import { KelvoraExperience } from './KelvoraExperience';

/**
 * Nulls are left in as in an answer from the service: a null side would fail the schema if it
 * weren't removed first.
 */
const teams = ['BEA', 'LIO'].map((abbr) => ({
  __typename: 'Team',
  id: abbr,
  abbr,
  description: abbr,
  side: null,
  compositeIds: [abbr],
  assets: null,
}));
const periods = ['Game', 'First Half', 'Second Half'].map((id) => ({
  __typename: 'Period',
  id,
  description: id,
  status: 'ACTIVE',
}));
const options = { templates: ['winner'], periods: ['Game'], players: null, teams: ['BEA', 'LIO'], lines: null };
/**
 * What both places on the card have in common. The position tells them apart: 0 shows as BEA, 1 as
 * LIO.
 */
const leg = { operator: null, type: 'TEAM', label: null, template: null, line: null };
/**
 * Ties count only in the second half, which is why that period's button reads "BEA or tie".
 */
const winner = {
  __typename: 'Card',
  id: 'winner',
  type: 'TEAM_CHOICE',
  title: 'Winner',
  displayOrder: 1,
  cardStyle: null,
  operator: null,
  staticLines: null,
  subCards: null,
  subCardsTemplate: null,
  tieInclusiveOptions: { periods: ['Second Half'] },
  choiceStructure: ['0', '1'].map((position) => ({ ...leg, position })),
  options: { ...options, periods: periods.map(({ id }) => id) },
  defaultOptions: options,
};
/**
 * Both marks start at 7, so a push has to carry another value to set off new prices.
 */
const experience = {
  __typename: 'Experience',
  id: '1',
  eventId: 'r1',
  sportexEventId: '1',
  eventName: 'Bears @ Lions',
  competition: 'League',
  competitionId: '9',
  status: 'ACTIVE',
  inPlay: false,
  hwm: '7',
  statusHwm: '7',
  createdAt: null,
  experience: null,
  experienceId: null,
  content: { cardGroups: null, cards: [winner] },
  optionsDescriptions: { templates: [], players: [], periods, teams },
};

interface Template {
  position: string;
  selectedOptions: { periods: string[] };
}

/** The page of a game. The choices of each period have a price of their own, and come when the test lets them. */
async function open() {
  const feed: { push?(update: object): void } = {};
  const link = new ApolloLink(
    ({ operationName }) =>
      new Observable((observer) => {
        // The subscription is neither answered nor completed here. Completing it would tell the
        // page that no more pushes come, and polling could take over.
        if (operationName === 'getExperienceSubscription') {
          feed.push = (update) => observer.next({ data: { onUpdateExperienceSportexId: update } });
          return;
        }
        observer.next({ data: { getExperienceBySportexId: experience } });
        observer.complete();
      }),
  );
  // Held requests are listed in the order in which they were asked, so a test can answer them in
  // another.
  const answers = { isHeld: false, held: [] as { give(): void; fail(): void }[] };
  const asRequest = <Answer,>(promise: Promise<Answer>) => ({ promise, cancelToken: axios.CancelToken.source() });
  // Ids are made of period and position, as in "First Half 0", so tests can tell from an id what
  // was selected.
  const createChoicesFromOptions = (templates: Template[]) => {
    const choices = templates.map(({ position, selectedOptions }) => ({
      id: `${selectedOptions.periods[0]} ${position}`,
      choiceTemplateId: 'winner',
      description: 'Wins',
      status: 'ACTIVE',
      sportexEventId: '1',
    }));
    // Looked at when the request is made: setting isHeld later doesn't hold back answers already
    // given.
    if (!answers.isHeld) return asRequest(Promise.resolve(choices));
    return asRequest(
      new Promise<typeof choices>((resolve, reject) => {
        answers.held.push({ give: () => resolve(choices), fail: () => reject(new Error('lost')) });
      }),
    );
  };
  const prices: Record<string, number> = { Game: 100, 'First Half': 200, 'Second Half': 300 };
  // Cutting the last two characters off the id leaves the period: "First Half 0" becomes "First
  // Half", which costs 200.
  const getQuoteForChoices = ({ choices }: { choices: string[] }) =>
    asRequest(
      Promise.resolve({
        betCombinations: choices.map((choiceId) => ({
          choiceCombinations: [{ choiceId }],
          winAvgOdds: {
            decimalDisplayOdds: { decimalOdds: 2 },
            americanDisplayOdds: { americanOddsInt: prices[choiceId.slice(0, -2)] },
          },
        })),
        choiceFailures: [],
      }),
    );
  const methods = {
    [HostType.CTS]: { createChoicesFromOptions, getChoicesStatus: () => asRequest(Promise.resolve([])) },
    [HostType.QIB]: {
      getQuoteForChoices,
      getCombinationQuoteForChoices: () => asRequest(Promise.resolve({ betCombinations: [], choiceFailures: [] })),
    },
  };
  const featureFlags = createTestFlags({
    [Flag.ZEP_ENABLE_KELVORA_TAB]: true,
    [Flag.ZEP_USE_OBP_APPSYNC_SUBSCRIPTIONS]: true,
  });
  // Validation of the experience reads the disabled card types from this global, not from the
  // dependencies.
  globalThis.QVFeatureFlags = featureFlags;
  const runtimeEnv = { target: 'PROD' } as RuntimeEnv;
  const client = new ApolloClient({ link, cache: createExperienceCache() });
  // Has to be set before rendering, under the same object that the app gets as runtimeEnv. A new
  // object for each open() keeps the caches of two pages apart.
  betBuilderClients.set(runtimeEnv, client);
  const { screen, store, log } = await renderInApp(
    <QVBottomSheetModalProvider>
      <KelvoraExperience eventId="1" />
    </QVBottomSheetModalProvider>,
    { dependencies: { featureFlags, methods, runtimeEnv } },
  );
  // Tests start from a priced card, with the first choices already delivered.
  await expect.element(screen.getByRole('button', { name: 'BEA, Game, +100' })).toBeEnabled();
  return {
    screen,
    client,
    answers,
    prices,
    // Each push is laid over the original experience, not over the push before it: after hwm 8, a
    // push of inPlay alone carries hwm 7 again.
    push: (update: object) => feed.push?.({ ...experience, ...update }),
    getSelected: () => store.getState().obp.selectedChoices['1-Kelvora'],
    removeAll() {
      store.dispatch(removeAllSelections());
      // The second argument of the log call is a function that gives the details, so it has to be
      // called to see them.
      return log.mock.lastCall?.[1]();
    },
    limitSelections: (payload: number) => store.dispatch({ type: SET_USER_SELECTIONS_LIMIT, payload }),
    press: (name: string | RegExp) => screen.getByRole('button', { name }).first().click(),
    async choosePeriod(from: string, to: string) {
      // Without exact, "Game" would also match the choice buttons, such as "BEA, Game, +100".
      await screen.getByRole('button', { name: from, exact: true }).click();
      await screen.getByRole('radio', { name: to }).click();
    },
  };
}

test('a card sells what it says: the choices of the period that was chosen last, and no others meanwhile', async () => {
  const { screen, answers, choosePeriod } = await open();
  answers.isHeld = true;
  await choosePeriod('Game', 'First Half');
  // While the new choices are held back, the button names the new period already but can't be
  // pressed.
  await expect.element(screen.getByRole('button', { name: /^BEA, First Half/ })).toBeDisabled();
  await choosePeriod('First Half', 'Second Half');
  const [first, second] = answers.held;
  // The later request is answered first. The answer for the first half then comes too late and
  // must not replace the second half's choices.
  second?.give();
  const choice = screen.getByRole('button', { name: 'BEA or tie, Second Half, +300' });
  await expect.element(choice).toBeEnabled();
  first?.give();
  await expect.element(choice).toBeEnabled();

  await choosePeriod('Second Half', 'Game');
  // Going back to Game asks anew, as the third request. Its failure shows the alert until the
  // fourth is answered.
  answers.held[2]?.fail();
  await expect.element(screen.getByRole('alert')).toHaveTextContent('Bets on these teams aren’t available right now');
  // Asked for again, without a press.
  await expect.poll(() => answers.held.length).toBe(4);
  answers.held[3]?.give();
  await expect.element(screen.getByRole('button', { name: 'BEA, Game, +100' })).toBeEnabled();
  expect(screen.getByRole('alert').query()).toBeNull();
});

test('one team takes the place of the other; a full betslip takes no more, and says so', async () => {
  const { screen, press, getSelected, limitSelections, choosePeriod } = await open();
  await press(/^BEA/);
  await expect.poll(getSelected).toEqual(['Game 0']);
  limitSelections(1);
  await press(/^LIO/);
  // With a limit of 1 this still works, since LIO replaces BEA and the count stays at one.
  await expect.poll(getSelected).toEqual(['Game 1']);
  await choosePeriod('Game', 'First Half');
  // A choice of another period doesn't replace "Game 1". It would be the second selection, so it
  // is refused and the betslip stays as it was.
  await press('BEA, First Half, +200');
  await expect.element(screen.getByText('You can make up to 1 selections at a time.')).toBeVisible();
  expect(getSelected()).toEqual(['Game 1']);
  await press('Got it');
  await expect.element(screen.getByText('That’s too many')).not.toBeInTheDocument();
});

test('prices follow the mark of the game, until that has started', async () => {
  const { screen, prices, push, removeAll } = await open();
  // Set before the push, so that the quote which follows the move from 7 to 8 already finds 150.
  prices.Game = 150;
  push({ hwm: '8' });
  await expect.element(screen.getByRole('button', { name: 'BEA, Game, +150' })).toBeEnabled();
  push({ inPlay: true });
  await expect.element(screen.getByText('This game has started, so try one that hasn’t')).toBeVisible();
  // Analytics learn it with what is taken off the betslip.
  expect(removeAll()).toMatchObject({ inPlay: 'true' });
});

test('a game’s cards go with its page, and stay where something of them is selected', async () => {
  const left = await open();
  await left.screen.unmount();
  // Nothing was selected, so leaving the page takes the game out of the cache.
  expect(readCachedExperience(left.client, '1')).toBeUndefined();
  const { screen, client, press, getSelected } = await open();
  await press(/^BEA/);
  await expect.poll(getSelected).toEqual(['Game 0']);
  await screen.unmount();
  expect(readCachedExperience(client, '1')).toBeDefined();
});
