import { useState } from 'react';
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { MarketLayoutType } from '#/markets/odds/oddsButtonTexts';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { MarketLayoutComponent } from './MarketLayoutComponent';

/** As a list that recycles its rows does it. */
function Row() {
  const [title, setTitle] = useState('Spread');
  const lines = Array.from({ length: 12 }, (_, index) => ({
    marketId: `${title}.${index}`,
    selectionId: 1,
    label: `${title} ${index + 1}`,
  }));
  return (
    <div style={{ width: '100%' }}>
      <button onClick={() => setTitle('Total')}>Scroll</button>
      <MarketLayoutComponent
        eventId={7}
        marketLayoutType={MarketLayoutType.ALTERNATES}
        marketLayoutModalTitle={title}
        marketRows={[{ marketLabelProps: { label: 'Lions' } }]}
        marketGrid={[lines]}
        routeName={RouteNames.EVENT}
        dispatch={() => undefined as never}
        index={0}
        dataDrivenUiKey="event"
      />
    </div>
  );
}

test('the columns of the next market begin with the first', async () => {
  const { screen } = await renderInApp(
    <OnlyScreen>
      <Row />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  const scrolled = () => [...document.querySelectorAll('*')].filter(({ scrollLeft }) => scrollLeft > 0).length;
  for (const element of document.querySelectorAll('*')) element.scrollLeft = 300;
  expect(scrolled()).toBe(1);
  await screen.getByText('Scroll').click();
  await expect.poll(scrolled).toBe(0);
});
