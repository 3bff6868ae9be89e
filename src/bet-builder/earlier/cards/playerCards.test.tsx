/*
 * Draws player cards in a browser, with fixed answers in place of the services for choices and
 * quotations. The fixtures describe one game with two players; `open` draws a card inside the app
 * and then fills the store, which makes the card appear. An answered choice carries its line in
 * its id, and its price is worked out from that line, so the label of a button shows which line
 * was really asked for. The first test starts the request for choices itself and then moves a line
 * and swaps the player; the second looks only at which rows are drawn.
 */
import axios from 'axios';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { OBP_EVENTS } from '#/analytics/catalogue/eventNames';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { QVBottomSheetModalProvider } from '#/design-system/sheets/bottomSheet';
import type { CardOptions, GraphCard, GraphExperience } from '#/services/betBuilder/graphExperience';
import { useStateSelector } from '#/store/useStateSelector';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { obpActions } from '../../model/obpSlice';
import { getObpExperiences } from '../../model/selectors/cardSelectors';
import { ExperienceContext } from '../experience/ExperienceContext';
import { requestChoicesAndPrices } from '../choices/requestChoices';
import { MaxSelectionsProvider } from '../maxSelections/MaxSelectionsProvider';
import type { GraphCardView } from './cardPlace';
import { StaticLineCard } from './lines/StaticLineCard';
import { PlayerProps } from './players/PlayerProps';
import { TouchdownsCard } from './touchdowns/TouchdownsCard';

/**
 * The positions become '0' and '1', and `createChoices` ends the id of each choice with them.
 */
const yesAndNo = ['YES', 'NO'].map((type, index) => ({ type, position: String(index) }));
const options = { templates: ['props'], periods: ['GAME'] };

/** A bet that is offered for these players. */
const bet = (id: string, players: string[]) => ({
  id,
  title: `\${} or more ${id}`,
  displayOrder: 1,
  subType: 'LINE',
  choiceStructure: yesAndNo,
  options: { ...options, players },
  defaultOptions: { ...options, players: ['p1'] },
});
/**
 * Blocks are offered for p1 alone, so Ann has three bets and Ben has two.
 */
const card: GraphCard = {
  id: 'props',
  type: 'PLAYER_PROPS',
  title: 'Player props',
  displayOrder: 1,
  options: { ...options, players: ['p1', 'p2'] },
  defaultOptions: { ...options, players: ['p1'] },
  subCards: [bet('points', ['p1', 'p2']), bet('assists', ['p1', 'p2']), bet('blocks', ['p1'])],
};
/**
 * Players and periods are looked up here by id. There is no p9, which the last test depends on.
 */
const experience: GraphExperience = {
  eventId: 'r1',
  sportexEventId: '1',
  status: 'ACTIVE',
  hwm: '7',
  content: { cards: [card] },
  optionsDescriptions: {
    templates: { props: { id: 'props', name: 'Props' } },
    periods: { GAME: { id: 'GAME', description: 'Game' } },
    players: {
      p1: { id: 'p1', description: 'Ann', teamId: 't1' },
      p2: { id: 'p2', description: 'Ben', teamId: 't1' },
    },
    teams: { t1: { id: 't1', description: 'Bears' } },
  },
};
/**
 * The context, the store and the request must all use this one key, or the card is never drawn or
 * finds no options.
 */
const experienceKey = '1-Kelvora';
const asRequest = <Answer,>(answer: Answer) => ({
  promise: Promise.resolve(answer),
  cancelToken: axios.CancelToken.source(),
});

/** Without another line, the service chooses 20 for Ann and 50 for Ben. */
function createChoices(templates: { position: string; selectedOptions: CardOptions }[]) {
  const choices = templates.map(({ position, selectedOptions: { players = [], lines } }) => {
    // A line in the request wins over the one that belongs to the player: after 30 is typed for
    // Ann the value is 30, not 20.
    const value = lines?.value ?? (players[0] === 'p1' ? 20 : 50);
    // For Ann's first choice this gives 'p1 20 0'. `quoteChoices` splits it at the spaces, so the
    // line has to stay the second part. The bet is not in it: points and assists on the same line
    // get equal ids and equal prices.
    return {
      id: `${players[0]} ${value} ${position}`,
      choiceTemplateId: 'props',
      description: 'Does it',
      status: 'ACTIVE',
      sportexEventId: '1',
      selectedOptions: { lines: { value, min: 10, max: 90, increment: 10 } },
    };
  });
  return asRequest(choices);
}
/**
 * The price is 100 plus the line in the id: 'p1 30 0' gives 130, which a button shows as +130.
 */
const quoteChoices = ({ choices }: { choices: string[] }) =>
  asRequest({
    betCombinations: choices.map((choiceId) => ({
      choiceCombinations: [{ choiceId }],
      winAvgOdds: {
        decimalDisplayOdds: { decimalOdds: 3 },
        americanDisplayOdds: { americanOddsInt: 100 + Number(choiceId.split(' ')[1]) },
      },
    })),
    choiceFailures: [],
  });

/** A card of the game, before its choices have come. */
async function open(card: GraphCard, Card: GraphCardView) {
  const game: GraphExperience = { ...experience, content: { cards: [card] } };
  // The store is filled only after the first render, so nothing is drawn until the experience is
  // known there.
  const Known = () => useStateSelector((state) => experienceKey in getObpExperiences(state)) && <Card card={card} />;
  const methods = {
    [HostType.CTS]: { createChoicesFromOptions: createChoices },
    [HostType.QIB]: { getQuoteForChoices: quoteChoices },
  };
  const { screen, store, log } = await renderInApp(
    <QVBottomSheetModalProvider>
      <ExperienceContext value={{ experience: game, experienceKey, storeKey: 'global', hasPreviousData: false }}>
        <MaxSelectionsProvider>
          <OnlyScreen>
            <Known />
          </OnlyScreen>
        </MaxSelectionsProvider>
      </ExperienceContext>
    </QVBottomSheetModalProvider>,
    { dependencies: { featureFlags: createTestFlags({}), methods } },
  );
  // The store comes out of the render, so these can't be dispatched any earlier. All three are
  // needed before a card has options to show.
  store.dispatch(obpActions.setCurrentExperience(experienceKey));
  store.dispatch(obpActions.setStoreKey({ experienceKey, isGlobalBetslipEnabled: true }));
  store.dispatch(obpActions.setSelectedOptionsForNewCards({ experience: game, experienceKey }));
  return { screen, store, log };
}

test('a moved line is that of one bet; another player brings bets and lines of his own', async () => {
  const { screen, store, log } = await open(card, PlayerProps);
  const cardsWithChanges = Object.entries(getObpExperiences(store.getState())[experienceKey]?.selectedOptions ?? {});
  // `open` only fills in the options, so the first choices are requested here. The callback gets
  // their ids and puts the quotation into the store, without which no label would have a price.
  requestChoicesAndPrices(
    store.dispatch,
    (choices) =>
      void quoteChoices({ choices: [...choices] }).promise.then((answer) =>
        store.dispatch(obpActions.receiveQuotation(answer)),
      ),
    {
      experience,
      experienceKey,
      cardsWithChanges: cardsWithChanges.map(([cardKey, newOptions]) => ({ cardKey, newOptions })),
    },
  );
  // The match is exact because the name of a line's button, such as 'Ann, 30 or more points,
  // Game', is also the beginning of the names of its choices.
  const choice = (name: string) => screen.getByRole('button', { name, exact: true });
  await expect.element(choice('Ann, 20 or more points, Game, Yes, +120')).toBeEnabled();

  await screen.getByRole('textbox').fill('30');
  await userEvent.keyboard('{Enter}');
  await expect.element(choice('Ann, 30 or more points, Game, Yes, +130')).toBeEnabled();
  // Assists still have 20, so the new line went to the points alone and not to the whole card.
  await expect.element(choice('Ann, 20 or more assists, Game, Yes, +120')).toBeEnabled();

  await screen.getByRole('button', { name: 'Ann, 30 or more points, Game', exact: true }).click();
  await expect.element(screen.getByRole('textbox')).not.toBeInTheDocument();
  await choice('Swap Ann for another player').click();
  await screen.getByRole('radio', { name: 'Ben' }).click();
  // Had the 30 been carried over to Ben, this would read 30 and +130. The 50 shows that he was
  // asked for without a line.
  await expect.element(choice('Ben, 50 or more points, Game, Yes, +150')).toBeEnabled();
  await expect.element(screen.getByRole('textbox')).toBeVisible();
  expect(log).toHaveBeenCalledWith(OBP_EVENTS.KELVORA_MARKET_LINE_CONTROLS_EXPANDED, expect.anything());
  // This looks once and doesn't wait, so it has to come after the checks that Ben's bets are
  // there.
  expect(screen.getByRole('button', { name: /blocks/ }).elements()).toHaveLength(0);
});

/**
 * The title of a row is the name of a player, in place of the text with a line that `bet` gives. A
 * label that isn't passed stays undefined.
 */
const row = (title: string, players: string[], label?: string) => ({
  ...bet(title, players),
  title,
  choiceStructure: [{ type: 'YES', position: '0', template: 'props', label }],
  defaultOptions: { ...options, players },
});
const line = { value: 20, min: 10, max: 30 };

// In the first case p9 has no description; in the second p2 is known, but the choice has no label.
test.each([
  ['a player whom nobody knows', 'STATIC_LINE', StaticLineCard, [row('Ann', ['p1']), row('Somebody', ['p9'])]],
  ['a choice without a name', 'TOUCHDOWNS', TouchdownsCard, [row('Ann', ['p1'], 'First'), row('Somebody', ['p2'])]],
])('a row with %s is left out', async (_what, type, Card, subCards) => {
  const { screen } = await open({ ...card, type, subCards, staticLines: [{ ...line, period: 'GAME' }] }, Card);
  // Ann has to be waited for first: on a card that is still empty, the next check would pass
  // without proving anything.
  await expect.element(screen.getByText('Ann')).toBeVisible();
  expect(screen.getByText('Somebody').query()).toBeNull();
});
