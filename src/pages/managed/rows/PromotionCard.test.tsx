import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { handInParts } from '#/config/dependencies/appPart';
import { renderInApp } from '#/testing/renderInApp';
import { PromotionCard } from './PromotionCard';

const initial = rootReducer(undefined, { type: 'test' });
const withContent = (cmsContent: object) => {
  const cache = { ...initial.cache, cmsContent: { ...initial.cache.cmsContent, ...cmsContent } };
  return { ...initial, cache } as unknown as RootState;
};

/** As a list that recycles its rows does it. */
function Row({ cardIds }: { cardIds: readonly string[] }) {
  const [index, setIndex] = useState(0);
  return (
    <>
      <button onClick={() => setIndex(index + 1)}>Scroll</button>
      <PromotionCard cardId={cardIds[index] ?? ''} />
    </>
  );
}

test('each promotion that shows counts as seen, also in the place of another', async () => {
  const state = withContent({
    cards: { first: { promotions: [{ id: 8 }] }, empty: {}, second: { promotions: [{ id: 8 }] } },
    promotions: { 8: { backgroundImageURL: 'data:,' } },
  });
  const { screen, log } = await renderInApp(<Row cardIds={['first', 'empty', 'second']} />, { state });
  await screen.getByText('Scroll').click();
  await screen.getByText('Scroll').click();
  const seen = () => log.mock.calls.map(([name, { bannerId }]) => `${name}: ${bannerId}`);
  await expect.poll(seen).toEqual(['Banner Viewed: first', 'Banner Viewed: second']);
});

test('a bet behind a promotion’s banner says which promotion led to it', async () => {
  const makeSelection = vi.fn((_request: unknown) => () => undefined);
  handInParts({ makeCheckedSelection: makeSelection });
  const state = withContent({
    cards: { card: { title: 'Back the favourite', promotions: [{ id: 8 }] } },
    promotions: { 8: { backgroundImageURL: 'data:,', contentLink: 5 } },
    links: { 5: { id: 5, linkType: 'IN_APP', linkIdentifier: { marketId: '1.2', selectionId: 3 } } },
  });
  const { screen } = await renderInApp(<PromotionCard cardId="card" />, { state });
  await screen.getByRole('button', { name: 'Back the favourite' }).click();
  expect(makeSelection).toHaveBeenCalledWith({
    runner: { marketId: '1.2', selectionId: 3 },
    source: { kind: 'PROMO', promoId: 8, linkId: 5 },
  });
});
