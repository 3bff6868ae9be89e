/*
 * Draws cards of several types in the app, against a made-up content service and a made-up pricing
 * service, and checks what the customer sees and what the card asks for. A card goes into the
 * store together with choices named "old"; a changed option leads to a question, the answer brings
 * choices with another name, and these are priced anew. The names tie it together: +200 on a
 * button proves that it shows a choice from a new answer. Tests steer the services by changing the
 * shared `service` object, which must happen before the question that it is meant for.
 */
import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { QVBottomSheetModalProvider } from '#/design-system/sheets/bottomSheet';
import type { BuilderCard, ExperienceMeta, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { renderInApp } from '#/testing/renderInApp';
import { obpActions } from '../model/obpSlice';
import { getChapiExperience } from '../model/selectors/eventSelectors';
import { AVAILABLE_CHAPI_CARDS } from './list/cardRegistry';

const player = (id: string) => ({ id, type: 'PLAYER' as const });
/**
 * An entry of the meta below. The name is free because vitest's own `describe` isn't imported
 * here.
 */
const describe = (id: string, teamId: string) => ({ id, description: `Player ${id}`, teamId });
/**
 * Teams have both a name and an abbreviation, as a card may use either: the pill says "By BEA",
 * the list that it opens says "Bears".
 */
const meta: ExperienceMeta = {
  options: {
    periods: { GAME: { id: 'GAME', description: 'Game' }, HALF: { id: 'HALF', description: 'First Half' } },
    participants: {
      players: { p1: describe('p1', 't1'), p2: describe('p2', 't2'), p3: describe('p3', 't1') },
      teams: {
        t1: { id: 't1', description: 'Bears', abbr: 'BEA' },
        t2: { id: 't2', description: 'Lions', abbr: 'LIO' },
      },
    },
  },
};
/**
 * yesAndNo('old') gives the ids "old-Yes" and "old-No", the same that choicesOf('old') describes.
 * The two must stay in step, or a leg points to a choice that doesn't exist.
 */
const yesAndNo = (name: string) => ['Yes', 'No'].map((label) => ({ label, choiceId: `${name}-${label}` }));
const available = { periods: ['GAME', 'HALF'], participants: ['p1', 'p2', 'p3'].map(player) };

interface CardQuestion {
  card: { id: string; selectedOptions: SelectedOptions };
}
interface SubCardQuestion {
  card: { id: string; subCard: { id: string; selectedOptions: SelectedOptions } };
}

/** A card in the app. The service answers with the options that it was asked for, and choices named after `name`. */
async function open(card: BuilderCard) {
  // Read at each question, so a test can change it between two of them. `questions` keeps the
  // options asked for, in order, failed requests included.
  const service = {
    name: 'new',
    failures: 0,
    hasPrices: true,
    questions: [] as SelectedOptions[],
    wait: Promise.resolve(),
  };
  const answer = <Answer,>(asked: SelectedOptions, body: (name: string) => Answer) => {
    service.questions.push(asked);
    // The name, the failure and the promise to wait for are all fixed when the question is put.
    // What a test changes afterwards doesn't touch an answer that is still on its way.
    const { name } = service;
    // Counts down with each question: from 1, the first fails and the second succeeds. Below zero
    // it goes on succeeding.
    const isFailure = service.failures-- > 0;
    const promise = service.wait.then(() => (isFailure ? Promise.reject(new Error('lost')) : body(name)));
    return { promise, cancelToken: axios.CancelToken.source() };
  };
  const choicesOf = (name: string) =>
    Object.fromEntries(
      ['Yes', 'No'].map((label) => {
        const id = `${name}-${label}`;
        return [id, { id, status: 'ACTIVE', sportexEventId: '1' }];
      }),
    );
  const methods = {
    [HostType.CHAPI]: {
      // Options that were asked for win over the line of 70, which is filled in only if the card
      // had a line and the question names none.
      getCard: ({ card: { selectedOptions } }: CardQuestion) =>
        answer(selectedOptions, (name) => ({
          card: {
            ...card,
            selectedOptions: { ...(card.selectedOptions?.lines && { lines: { value: 70 } }), ...selectedOptions },
            ...(card.legs && { legs: yesAndNo(name) }),
            ...(card.subCards && {
              subCards: Object.fromEntries(
                Object.values(card.subCards).map((subCard) => [subCard.id, { ...subCard, legs: yesAndNo(name) }]),
              ),
            }),
          },
          choices: choicesOf(name),
        })),
      // Title and type come from the card that was opened, the options from the question, and the
      // legs are replaced by those of the new name.
      getSubCard: ({ card: { subCard } }: SubCardQuestion) =>
        answer(subCard.selectedOptions, (name) => ({
          subCard: { ...card.subCards?.[subCard.id], ...subCard, legs: yesAndNo(name) },
          choices: choicesOf(name),
        })),
    },
    [HostType.QIB]: {
      // Ids that start with "new", which includes "newer", cost +200 and all others +150, so "old"
      // and "late" choices can be told from the awaited ones by their price.
      getQuoteForChoices: ({ choices }: { choices: string[] }) => ({
        promise: !service.hasPrices
          ? Promise.reject(new Error('lost'))
          : Promise.resolve({
              betCombinations: choices.map((choiceId) => ({
                choiceCombinations: [{ choiceId }],
                winAvgOdds: {
                  decimalDisplayOdds: { decimalOdds: 3 },
                  americanDisplayOdds: { americanOddsInt: choiceId.startsWith('new') ? 200 : 150 },
                },
              })),
              choiceFailures: [],
            }),
        cancelToken: axios.CancelToken.source(),
      }),
    },
  };
  const Card = AVAILABLE_CHAPI_CARDS[card.type ?? ''] ?? (() => null);
  // Takes the card from the store, not from the argument of `open`, so that a card changed there
  // is drawn again. Until the experience is dispatched below, nothing is shown.
  const Shown = () => {
    const shown = useStateSelector((state) => getChapiExperience(state, '1')?.content?.cards?.[card.id]);
    return shown ? <Card card={shown} eventId="1" meta={meta} /> : null;
  };
  const featureFlags = createTestFlags({ [Flag.ZEP_USE_CHAPI]: true });
  const { store, screen } = await renderInApp(
    <QVBottomSheetModalProvider>
      <Shown />
    </QVBottomSheetModalProvider>,
    { dependencies: { featureFlags, methods } },
  );
  const experience = { eventId: '1', content: { cards: { [card.id]: card } } };
  store.dispatch(obpActions.setInitialChapiExperience({ experience, choices: choicesOf('old') }));
  return { service, screen, press: (name: string | RegExp) => screen.getByRole('button', { name }).first().click() };
}

/**
 * With p1 and p2 on the two sides, p3 is the only player left to swap in.
 */
const matchup: BuilderCard = {
  id: 'card:1:',
  type: 'HEAD_TO_HEAD',
  title: 'Most points',
  selectedOptions: { periods: ['GAME'], participants: [player('p1')], participantsVersus: [player('p2')] },
  availableOptions: available,
  legs: yesAndNo('old'),
};

test('another player takes the place of one side, and the choices of the former matchup are gone at once', async () => {
  const { service, screen, press } = await open(matchup);
  service.failures = 1;
  await press('Swap Player p2 for another player');
  // Nobody plays against himself.
  await expect.element(screen.getByRole('radio', { name: 'Player p3' })).toBeVisible();
  expect(screen.getByRole('radio', { name: 'Player p1' }).elements()).toHaveLength(0);
  await screen.getByRole('radio', { name: 'Player p3' }).click();
  // Checked while no new choice has arrived: the label already names the new matchup, but the old
  // choices can't be pressed under it.
  await expect.element(screen.getByRole('button', { name: /Player p3 against Player p1/ })).toBeDisabled();
  const asked = { ...matchup.selectedOptions, participantsVersus: [player('p3')] };
  // The first answer gets lost; the card asks again by itself.
  await expect.element(screen.getByRole('button', { name: /Player p3 against Player p1, .*\+200/ })).toBeEnabled();
  // Two equal entries: the lost question and its repetition, with no option changed in between.
  expect(service.questions).toEqual([asked, asked]);
});

test('a card whose choices can’t be priced says so, until they can', async () => {
  const { service, screen, press } = await open(matchup);
  const choosePeriod = async (from: string, to: string) => {
    await press(from);
    await screen.getByRole('radio', { name: to }).click();
  };
  // Only the quotes fail from here on. The card itself still gets its answer, with choices that
  // then have no price.
  service.hasPrices = false;
  vi.spyOn(console, 'warn').mockReturnValue(undefined);
  await choosePeriod('In Game', 'First Half');
  await expect.element(screen.getByRole('alert')).toHaveTextContent('These bets aren’t available right now');
  // "newer" gives ids that differ from those that couldn't be priced, so the card needs fresh
  // quotes, and still gets +200 for them.
  Object.assign(service, { hasPrices: true, name: 'newer' });
  await choosePeriod('In First Half', 'Game');
  await expect.element(screen.getByRole('button', { name: /Game, \+200/ }).first()).toBeEnabled();
  expect(screen.getByRole('alert').query()).toBeNull();
});

test('where the part of the game that a card is about is no longer offered, the others can be reached', async () => {
  // The card stands on GAME while only HALF is on offer, so its current period is missing from its
  // own list.
  const { service, screen, press } = await open({ ...matchup, availableOptions: { ...available, periods: ['HALF'] } });
  await press('In Game');
  await screen.getByRole('radio', { name: 'First Half' }).click();
  await expect.element(screen.getByRole('button', { name: /First Half, \+200/ }).first()).toBeEnabled();
  expect(service.questions).toEqual([{ ...matchup.selectedOptions, periods: ['HALF'] }]);
});

test('the team that is chosen already can be asked for anew; the same part of the game keeps its line', async () => {
  const team = (id: string) => ({ id, type: 'TEAM' as const });
  const selectedOptions = { periods: ['GAME'], participants: [team('t1')] };
  const { service, screen, press } = await open({
    id: 'card:4:',
    type: 'OVER_UNDER',
    title: 'Total points',
    selectedOptions,
    availableOptions: { periods: ['GAME', 'HALF'], participants: [team('t1'), team('t2')] },
    legs: yesAndNo('old'),
  });
  // Bears are chosen already, yet this press puts a question.
  await press('By BEA');
  await screen.getByRole('radio', { name: 'Bears' }).click();
  await expect.element(screen.getByRole('button', { name: /\+200/ }).first()).toBeEnabled();
  await press('In Game');
  await screen.getByRole('radio', { name: 'Game' }).click();
  // Still one question, the one about the team: choosing "Game" again has added none.
  expect(service.questions).toEqual([selectedOptions]);
});

/**
 * Serves as the key in `subCards`, as the sub card's id and in the display order; all three have
 * to agree for the row to be found.
 */
const rowId = 'card:2:p1';
const lineCard: BuilderCard = {
  id: 'card:2:',
  type: 'DYNAMIC_LINE',
  title: 'Points',
  selectedOptions: { periods: ['GAME'] },
  availableOptions: available,
  subCardDisplayOrder: [rowId],
  subCards: {
    [rowId]: {
      id: rowId,
      type: 'LINE',
      title: 'Player p1',
      legs: yesAndNo('old'),
      selectedOptions: { lines: { value: 20, min: 10, max: 40, increment: 5 } },
    },
  },
};

test('a typed line must be one that is on offer', async () => {
  const { service, screen } = await open(lineCard);
  const field = screen.getByRole('textbox');
  // Above the maximum of 40. The questions at the end of the test show that it never reached the
  // service.
  await field.fill('42');
  await userEvent.keyboard('{Enter}');
  await expect.element(screen.getByText('Choose a line between 10 and 40')).toBeVisible();
  await field.fill('25');
  await userEvent.keyboard('{Enter}');
  await expect.element(screen.getByRole('button', { name: /Player p1, 25 or more, Game, Yes, \+200/ })).toBeEnabled();
  // The whole line goes out with its limits and step, and only the value has changed from 20 to
  // 25.
  expect(service.questions).toEqual([{ lines: { value: 25, min: 10, max: 40, increment: 5 } }]);
});

test('a line that comes after the customer has gone on to another part of the game is not put on offer there', async () => {
  const { service, screen, press } = await open(lineCard);
  // Replaced as soon as the promise below is created, because its executor runs at once. Calling
  // it lets the held answer go.
  let bringLine = () => {};
  Object.assign(service, { name: 'late', wait: new Promise<void>((resolve) => (bringLine = resolve)) });
  await screen.getByRole('textbox').fill('25');
  await userEvent.keyboard('{Enter}');
  // The question must have been put before the service changes, or it would be answered as "new"
  // and without delay.
  await vi.waitFor(() => expect(service.questions).toHaveLength(1));
  Object.assign(service, { name: 'new', wait: Promise.resolve() });
  await press('In Game');
  await screen.getByRole('radio', { name: 'First Half' }).click();
  const yes = screen.getByRole('button', { name: /First Half, Yes, \+200/ });
  await expect.element(yes).toBeEnabled();
  bringLine();
  // Gives the late answer time to do harm. If its choices were taken over, they would cost +150
  // and the button with +200 would be gone.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await expect.element(yes).toBeEnabled();
});

test('a combo asks for its price once two players are in, with a line of its own', async () => {
  // Starts with one player and with legs that have no choice ids, so there is nothing to price
  // until a second player is added.
  const { service, screen } = await open({
    id: 'card:3:',
    type: 'PLAYER_COMBOS',
    title: 'Points',
    choiceDescriptionTemplate: '{playerListAnd} to combine for **{line}+ points** in the {period}',
    selectedOptions: { periods: ['GAME'], participants: [player('p2')], lines: { value: 50, min: 10, max: 90 } },
    availableOptions: available,
    legs: [{ label: 'Yes' }, { label: 'No' }],
  });
  await expect.element(screen.getByText('at least 1 more player')).toBeVisible();
  await screen.getByRole('checkbox', { name: /Player p1/ }).click();
  await expect
    .element(screen.getByRole('button', { name: 'Player p1, Player p2, Points, 70 or more, Game, Yes, +200' }))
    .toBeEnabled();
  // The former line of 50 is not sent along, so the service picks 70. The players stand as p1, p2,
  // although p2 was in first.
  expect(service.questions).toEqual([{ periods: ['GAME'], participants: [player('p1'), player('p2')] }]);
  await expect.element(screen.getByText('70+ points')).toBeVisible();
});
