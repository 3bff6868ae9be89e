/*
 * Renders the Pulse strip against a hand-made store and checks both what is shown and which
 * markets the store lists for polling. `strip` supplies the navigation contexts, `single` is the
 * card that most tests vary, and the odds cell is replaced by plain text so that market,
 * selection, arrow and price can be read from one string. The ids m1 and m2 run through the
 * prices, the market records, the options and the legs, so a change to one of them has to be made
 * in all.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useState } from 'react';
import { beforeAll, expect, test } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { handInParts } from '#/config/dependencies/appPart';
import { Text } from '#/design-system/sportsbook/text/Text';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import { PulseHeader } from './PulseHeader';
import { PulseCardType, type PulseItem } from './pulseTypes';

// The pulse code knows SelectionCell only as a named place, so a part must be handed in before a
// test draws an odds button.
beforeAll(() =>
  handInParts({
    // The padlock wins over the price: a locked cell never shows its odds here.
    SelectionCell: ({ marketId, selectionId, oddsChange, americanOdds, hasPadlock }) => (
      <Text testID="odds">{hasPadlock ? 'locked' : [marketId, selectionId, oddsChange, americanOdds].join(' ')}</Text>
    ),
  }),
);

/**
 * An undefined state makes the reducer return its defaults, so the tests need to fill in only the
 * cache.
 */
const initial = rootReducer(undefined, { type: 'test' });
const oddsOf = (decimalOdds: number) => ({ decimalDisplayOdds: { decimalOdds } });
/**
 * Runner prices are keyed by market and selection, as in "m1-1". Going from 1.9 to 2.6 is what
 * makes the step to m2 an INCREASE.
 */
const state = {
  ...initial,
  cache: {
    ...initial.cache,
    runnerInfos: { 'm1-1': oddsOf(1.9), 'm2-1': oddsOf(2.6) },
    cmsContent: {
      ...initial.cache.cmsContent,
      events: { 5: { eventId: 5, name: 'Leeds v Porto' } },
      markets: {
        m1: { marketId: 'm1', marketName: 'Over 1.5 goals', eventId: 5, marketStatus: 'OPEN' },
        m2: { marketId: 'm2', marketName: 'Over 2.5 goals', eventId: 5, marketStatus: 'OPEN' },
      },
    },
  },
} as unknown as RootState;

/**
 * Both lines have selection id 1, so only the market id tells them apart.
 */
const line = (marketId: string, label: string) => ({
  marketId,
  selectionId: 1,
  label,
  selectionDescription: `Over ${label} goals`,
});
/**
 * It has no `cardType`, so its polled market comes from `legs`, and no `eventId`, so the event's
 * name is found through the market's event 5.
 */
const single: PulseItem = {
  id: 'card',
  position: 0,
  pageType: 'HOME',
  title: 'Goals in every match',
  legs: [{ marketId: 'm1', selectionId: 1 }],
  marketId: 'm1',
  selectionId: 1,
  options: [line('m1', '1.5'), line('m2', '2.5')],
};

function strip(props: Partial<Parameters<typeof PulseHeader>[0]>) {
  // `addListener` has to return a function, because subscribers call the result to unsubscribe.
  const navigation = { isFocused: () => true, addListener: () => () => undefined, getState: () => undefined };
  return (
    <NavigationContext value={navigation as never}>
      <NavigationRouteContext value={{ key: 'home-1', name: 'home' } as never}>
        <PulseHeader
          listKey="row"
          layoutConfig={{ header: 'SMALL', isCardListVertical: false, origin: 'HOME' }}
          {...props}
        />
      </NavigationRouteContext>
    </NavigationContext>
  );
}

test('a step to another line moves the odds button, its arrow and the prices that are kept current', async () => {
  const { screen, store, log } = await renderInApp(strip({ items: [single] }), { state });
  const markets = () => store.getState().interestedPollingData.markets;
  // The strip and the current line register separately, and each key ends with the route key,
  // home-1.
  expect(markets()).toEqual({ 'pulse-row-home-1': ['m1'], 'pulse-line-card-home-1': ['m1'] });
  await expect.element(screen.getByTestId('odds')).toHaveTextContent('m1 1 NONE');
  expect(screen.getByRole('button', { name: 'Decrease' }).element()).toBeDisabled();

  await screen.getByRole('button', { name: 'Increase' }).click();
  await expect.element(screen.getByTestId('odds')).toHaveTextContent('m2 1 INCREASE');
  await expect.element(screen.getByText('Over 2.5 goals')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Increase' }).element()).toBeDisabled();
  // Only the line's own entry follows the step.
  expect(markets()['pulse-line-card-home-1']).toEqual(['m2']);
  // The logged market is the line that was left, not the one reached.
  expect(log).toHaveBeenCalledWith('Pulse Market Line Updated', {
    eventName: ['Leeds v Porto'],
    module: 'Pulse',
    marketName: 'Over 1.5 goals',
  });
  await screen.unmount();
  expect(markets()).toEqual({});
});

/**
 * Holds the options in state so that they can shrink while the card stays mounted; a fresh render
 * would forget the chosen line and prove nothing.
 */
function CardOfLines() {
  const [options, setOptions] = useState(single.options);
  return (
    <>
      {strip({ items: [{ ...single, options }] })}
      <button onClick={() => setOptions(options?.slice(0, 1))}>Next answer</button>
    </>
  );
}

test('a chosen line that the card no longer offers isn’t sold under the words of another', async () => {
  const { screen } = await renderInApp(<CardOfLines />, { state });
  await screen.getByRole('button', { name: 'Increase' }).click();
  await expect.element(screen.getByTestId('odds')).toHaveTextContent('m2 1 INCREASE');
  // Only m1 is left, so the choice of m2 is dropped and the arrow goes back to NONE.
  await screen.getByRole('button', { name: 'Next answer' }).click();
  await expect.element(screen.getByText('Over 1.5 goals')).toBeVisible();
  await expect.element(screen.getByTestId('odds')).toHaveTextContent('m1 1 NONE');
});

test('a bet of several legs has no price while one of them is suspended', async () => {
  const legs = ['m1', 'm2'].map((marketId) => ({ marketId, selectionId: 1 }));
  // `isLocked` is left out, so the lock can come only from the legs' runners in the store.
  const parlay: PulseItem = { ...single, cardType: PulseCardType.PARLAY, legs, americanOdds: 400 };
  const { screen, store } = await renderInApp(strip({ items: [parlay] }), { state });
  const odds = screen.getByTestId('odds');
  await expect.element(odds).toHaveTextContent('400');
  openMarkets(store, marketOf('m2', { selectionId: 1, runnerStatus: 'SUSPENDED' }));
  await expect.element(odds).toHaveTextContent('locked');
});

test('without cards it says so, but not while they load', async () => {
  const { screen } = await renderInApp(strip({ isLoading: true }));
  // Waiting for this text first shows that the strip is drawn; otherwise the next check could pass
  // on an empty page.
  await expect.element(screen.getByText('THE PULSE')).toBeInTheDocument();
  expect(screen.getByText('No bets available').elements()).toHaveLength(0);
});
