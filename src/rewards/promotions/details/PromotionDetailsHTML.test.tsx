import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { PromotionDetailsHTML } from './PromotionDetailsHTML';

test('an offer’s text has its paragraphs, lists and links, and nothing that acts by itself', async () => {
  const onSpanish = vi.fn();
  const html = `<p>Bet <b><span>twice</span></b><script>alert(1)</script></p>
    <ol><li>One</li><li>Two</li></ol><ul><li>Any</li></ul><ol><li>Three</li></ol>
    <div><a href="javascript:alert(1)">Aquí </a></div>`;
  const { screen } = await renderInApp(<PromotionDetailsHTML html={html} onSpanishTranslateLinkClicked={onSpanish} />);
  await expect.element(screen.getByText('twice')).toBeVisible();
  expect(screen.container.textContent?.replace(/\s+/g, '')).toBe('Bettwice1.One2.Two•Any3.ThreeAquí');
  await screen.getByRole('link').click();
  expect(onSpanish).toHaveBeenCalledOnce();
});

test('lists within lists without end cost the offer nothing else', async () => {
  const html = `${'<ul><li>'.repeat(3000)}${'</li></ul>'.repeat(3000)}<p>The rules</p>`;
  const { screen } = await renderInApp(<PromotionDetailsHTML html={html} />);
  await expect.element(screen.getByText('The rules')).toBeVisible();
});
