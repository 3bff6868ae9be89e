// The bet builder by itself, over a pricing service that answers at once. The bench steers it by `betBuilder`.
// Modules may ask for a text as they load.
import '#/config/copy/QVLocalisedString';
import { configureStore } from '@reduxjs/toolkit';
import { flushSync } from 'react-dom';
import { AppRegistry } from 'react-native';
import { Provider } from 'react-redux';
import type { Dependencies } from '#/app/dependencies';
import { rootReducer } from '#/app/store/rootReducer';
import { KelvoraListContent } from '#/bet-builder/cards/list/KelvoraListContent';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { getChapiExperience } from '#/bet-builder/model/selectors/eventSelectors';
import { DependencyProvider } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { QVBottomSheetModalProvider } from '#/design-system/sheets/bottomSheet';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import type { CombinationQuoteRequest } from '#/services/betBuilder/choiceMethods';
import type { BuilderCard } from '#/services/betBuilder/experienceDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { oddsOf } from '#/testing/marketRecords';

const PLAYERS = ['p1', 'p2', 'p3', 'p4'];
const byId = <Item extends { id: string }>(items: readonly Item[]) =>
  Object.fromEntries(items.map((item) => [item.id, item]));

/**
 * The id leads those of its sub-cards and choices: 'card:2-0:' gives 'card:2-0:p1' and
 * 'card:2-0:p1-Yes'. As it differs by game and card, no two choices share a key in the maps.
 */
function createCard(id: string): BuilderCard {
  const subCards = PLAYERS.map((player) => ({
    id: id + player,
    title: `Player ${player}`,
    legs: ['Yes', 'No'].map((label) => ({ label, choiceId: `${id}${player}-${label}` })),
  }));
  return {
    id,
    type: 'STATIC_LINE',
    title: 'Player to score',
    selectedOptions: { lines: { value: 20 } },
    subCards: byId(subCards),
    subCardDisplayOrder: subCards.map((subCard) => subCard.id),
  };
}

/**
 * A missing id becomes an empty list, which flatMap drops. The order is that of cards, players and
 * labels, and the first choices that get new prices are counted in it.
 */
const choiceIdsOf = (cards: readonly BuilderCard[]) =>
  cards.flatMap(({ subCards = {} }) =>
    Object.values(subCards).flatMap(({ legs = [] }) => legs.flatMap(({ choiceId }) => choiceId ?? [])),
  );

/**
 * open() waits for this price as the text '+150'; the prices that the bench brings later start at
 * 151.
 */
const FIRST_ODDS = 150;
/** Made anew each time, as an answer is read from its text: no two have an object in common. */
const quote = (choiceIds: readonly string[], getOdds = (_index: number) => FIRST_ODDS): QuoteAnswer => ({
  betCombinations: choiceIds.map((choiceId, index) => ({
    choiceCombinations: [{ choiceId }],
    winAvgOdds: oddsOf(getOdds(index)),
  })),
  choiceFailures: [],
});
/**
 * The timeout puts the answer into a later task, so the caller holds the promise and its token
 * before any price comes. Cancelling does nothing: the promise still resolves.
 */
const answer = (choiceIds: readonly string[]) => ({
  promise: new Promise((resolve) => setTimeout(() => resolve(quote(choiceIds)))),
  cancelToken: { cancel: () => undefined },
});
const pricingService = {
  getQuoteForChoices: ({ choices }: { choices: readonly string[] }) => answer(choices),
  getCombinationQuoteForChoices: ({ choices }: CombinationQuoteRequest) =>
    answer(choices.map(({ choiceId }) => choiceId)),
};

const dependencies = {
  featureFlags: createTestFlags({ ZEP_USE_CHAPI: true }),
  analytics: { log: () => undefined },
  router: { idForCurrentRoute: () => undefined },
  methods: { [HostType.QIB]: pricingService },
} as unknown as Dependencies;
const store = configureStore({
  reducer: rootReducer,
  // Thunks get this very object, so the store that is assigned to it below reaches them too.
  middleware: (getDefault) => getDefault({ thunk: { extraArgument: dependencies } }),
});
// The store is made with the dependencies and they hold the store, so it can be added only now,
// ahead of the first dispatch.
Object.assign(dependencies, { store });
store.dispatch(obpActions.setStoreKey({ experienceKey: '', isGlobalBetslipEnabled: true }));

/** Resolves with the first change of the page after which `isDone`. */
const watchPage = (isDone: () => boolean) =>
  new Promise<void>((resolve) => {
    // It looks only when something changes, so it has to be set up before the action. A condition
    // that holds already resolves nothing until the next change.
    const watch = new MutationObserver(() => {
      if (!isDone()) return;
      watch.disconnect();
      resolve();
    });
    watch.observe(document.body, { childList: true, subtree: true, characterData: true, attributes: true });
  });
/**
 * Reading a size makes the browser work out styles and layout at once, so that this falls before
 * the mark "end".
 */
const layOut = () => void document.body.getBoundingClientRect();

let games = 0;
let quotes = 0;
let choiceIds: string[] = [];

/** What the bench measures lies between the marks "begin" and "end". */
const betBuilder = {
  /** Opens a game that is new to the store, until its first price can be read. */
  async open(cardCount: number) {
    // Rendered at once, so that leaving the former game isn't part of the measured time.
    flushSync(() => store.dispatch(obpActions.setCurrentExperience('')));
    games += 1;
    const eventId = String(games);
    const cards = Array.from({ length: cardCount }, (_, index) => createCard(`card:${eventId}-${index}:`));
    choiceIds = choiceIdsOf(cards);
    const choices = byId(choiceIds.map((id) => ({ id, status: 'ACTIVE', sportexEventId: eventId })));
    const content = { cards: byId(cards), layout: { displayOrder: cards.map(({ id }) => id) } };
    const isPriced = watchPage(() => document.body.textContent.includes(`+${FIRST_ODDS}`));
    performance.mark('begin');
    // The content is stored before the game becomes current, so BetBuilder finds it in the render
    // that follows.
    store.dispatch(obpActions.setInitialChapiExperience({ experience: { eventId, content }, choices }));
    flushSync(() => store.dispatch(obpActions.setCurrentExperience(eventId)));
    await isPriced;
    layOut();
    performance.mark('end');
  },
  /** Presses the first choice, until it looks the other way. */
  async press() {
    const choice = document.querySelector<HTMLElement>('[role=button][aria-pressed]');
    const look = choice?.ariaPressed;
    // The watch starts before the click, and compares with the look from before it: a press may
    // turn the choice on or off.
    const isTurned = watchPage(() => choice?.ariaPressed !== look);
    performance.mark('begin');
    choice?.click();
    await isTurned;
    layOut();
    performance.mark('end');
  },
  /** Brings new prices for the first choices, in an answer that names these alone or all. */
  quote(movedCount: number, namesAll: boolean) {
    quotes += 1;
    // Each call has a price of its own, 151, then 152, so the moved choices do change every time.
    // A repeated price could leave nothing to render.
    const odds = FIRST_ODDS + quotes;
    const named = namesAll ? choiceIds : choiceIds.slice(0, movedCount);
    // This calls the function above, not the method of the same name, and does so before "begin"
    // to keep it out of the time. With 40 moved, indices 0 to 39 get the new odds; if all 480 are
    // named, the other 440 repeat 150.
    const answered = quote(named, (index) => (index < movedCount ? odds : FIRST_ODDS));
    performance.mark('begin');
    // The new prices are rendered when flushSync returns, so nothing has to be awaited here,
    // unlike in open and press.
    flushSync(() => store.dispatch(obpActions.receiveQuotation(answered)));
    layOut();
    performance.mark('end');
  },
};
Object.assign(globalThis, { betBuilder });

/**
 * The key makes a new list for each game, so no component state of the former one is carried over.
 * Without content for the current game nothing is drawn.
 */
function BetBuilder() {
  const eventId = useStateSelector(({ obp }) => obp.currentExperience) ?? '';
  const content = useStateSelector((state) => getChapiExperience(state, eventId)?.content);
  return content ? <KelvoraListContent key={eventId} eventId={eventId} content={content} meta={undefined} /> : null;
}

const BetBuilderApp = () => (
  <Provider store={store}>
    <DependencyProvider value={dependencies}>
      <QVBottomSheetModalProvider>
        <BetBuilder />
      </QVBottomSheetModalProvider>
    </DependencyProvider>
  </Provider>
);

/** Stands in the place of the app's own. */
export const renderApp = () => AppRegistry.registerComponent('QuorvelSportsbookNative', () => BetBuilderApp);
