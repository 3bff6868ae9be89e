import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { handInParts } from '#/config/dependencies/appPart';
import { renderInApp } from '#/testing/renderInApp';
import { PromotionCard } from './PromotionCard';

/** As a list that recycles its rows does it. */
function Row() {
  const [cardId, setCardId] = useState('first');
  return (
    <>
      <button onClick={() => setCardId('second')}>Scroll</button>
      <PromotionCard cardId={cardId} />
    </>
  );
}

test('each promotion counts as seen, also in the place of another', async () => {
  const { screen, log } = await renderInApp(<Row />);
  await screen.getByText('Scroll').click();
  const seen = () => log.mock.calls.map(([name, { bannerId }]) => `${name}: ${bannerId}`);
  await expect.poll(seen).toEqual(['Banner Viewed: first', 'Banner Viewed: second']);
});

test('a bet behind a promotion’s banner says which promotion led to it', async () => {
  const makeSelection = vi.fn((_request: unknown) => () => undefined);
  handInParts({ makeCheckedSelection: makeSelection });
  const initial = rootReducer(undefined, { type: 'test' });
  const cmsContent = {
    ...initial.cache.cmsContent,
    cards: { card: { title: 'Back the favourite', promotions: [{ id: 8 }] } },
    promotions: { 8: { backgroundImageURL: 'data:,', contentLink: 5 } },
    links: { 5: { id: 5, linkType: 'IN_APP', linkIdentifier: { marketId: '1.2', selectionId: 3 } } },
  };
  const state = { ...initial, cache: { ...initial.cache, cmsContent } } as unknown as RootState;
  const { screen } = await renderInApp(<PromotionCard cardId="card" />, { state });
  await screen.getByRole('button', { name: 'Back the favourite' }).click();
  expect(makeSelection).toHaveBeenCalledWith({
    runner: { marketId: '1.2', selectionId: 3 },
    source: { kind: 'PROMO', promoId: 8, linkId: 5 },
  });
});
