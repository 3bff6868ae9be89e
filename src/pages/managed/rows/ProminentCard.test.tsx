/*
 * Checks that the countdown of a mounted card moves by itself.
 */
import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { ProminentCard } from './ProminentCard';

test('the time until the game runs down', async () => {
  // 3590 seconds are 59:50, so the text fits the pattern below for some 50 seconds.
  const startTime = new Date(Date.now() + 3_590_000).toISOString();
  const { screen } = await renderInApp(
    <ProminentCard leftLogo="" rightLogo="" startTime={startTime} inPlay={false} eventId={5} />,
  );
  const countdown = screen.getByText(/^00:59:\d\d$/);
  const first = countdown.element().textContent;
  await expect.element(countdown).not.toHaveTextContent(first);
});
