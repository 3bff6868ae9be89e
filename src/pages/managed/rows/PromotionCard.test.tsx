import { useState } from 'react';
import { expect, test } from 'vitest';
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
