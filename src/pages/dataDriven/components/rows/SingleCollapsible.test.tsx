/*
 * Checks that a section stays open or closed as it was left while its row is used for another
 * section in between. Row swaps section a for b at the same place in the tree, as a recycling list
 * would, and the screen provider stands outside it, so what the provider stores outlives the swap.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { DduiScreenProvider } from '../../screenState/DduiScreenContext';
import { renderComponent } from '../renderComponent';
import { renderMap } from '../renderMap';

/**
 * The second entry is of a kind that a section does not draw, so it must stay hidden even when the
 * section is open.
 */
const section = (id: string) => ({
  component: 'SingleCollapsible',
  id,
  title: `Section ${id}`,
  content: [
    { component: 'MarketLayout', runnersToDisplay: 1, label: `Market of ${id}` },
    { component: 'ContentHeader', title: 'Not a market' },
  ],
});

/** As a list that recycles its rows does it. */
function Row() {
  const [id, setId] = useState('a');
  const place = { routeName: RouteNames.HOME, dispatch: () => undefined, index: 0, dataDrivenUiKey: 'home' };
  return (
    <div style={{ width: '100%' }}>
      <button onClick={() => setId(id === 'a' ? 'b' : 'a')}>Scroll</button>
      {renderComponent(section(id), renderMap, place)}
    </div>
  );
}

test('a section with its own markets is as the customer has left it when the list comes back to it', async () => {
  const { screen } = await renderInApp(
    <OnlyScreen>
      <DduiScreenProvider routeName={RouteNames.HOME}>
        <Row />
      </DduiScreenProvider>
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  // Looks at the screen at this moment without waiting, so each use follows an awaited check that
  // the section or its market has been drawn.
  const isShown = (text: string) => screen.getByText(text).query() !== null;
  await expect.element(screen.getByText('Section a')).toBeVisible();
  // The section sets no isCollapsedByDefault and must start closed.
  expect(isShown('Market of a')).toBe(false);
  await screen.getByText('Section a').click();
  await expect.element(screen.getByText('Market of a')).toBeVisible();
  expect(isShown('Not a market')).toBe(false);
  await screen.getByText('Scroll').click();
  await expect.element(screen.getByText('Section b')).toBeVisible();
  // Section b has not been opened yet. Its market would show here if the open state of a passed to
  // the next section in the row.
  expect(isShown('Market of b')).toBe(false);
  await screen.getByText('Scroll').click();
  // No further press on the heading: the open state has to come from the screen context.
  await expect.element(screen.getByText('Market of a')).toBeVisible();
});
