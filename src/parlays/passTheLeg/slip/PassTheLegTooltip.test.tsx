import { useState } from 'react';
import { expect, test } from 'vitest';
import type { SharedBetLeg } from '#/services/sharedBets/sharedBetsMethods';
import { renderInApp } from '#/testing/renderInApp';
import { PassTheLegTooltip } from './PassTheLegTooltip';

const ownLeg: SharedBetLeg = { id: '1', isOwner: true };

function Slip() {
  const [legs, setLegs] = useState<SharedBetLeg[]>([]);
  return (
    <>
      <button onClick={() => setLegs([ownLeg])}>Add</button>
      <button onClick={() => setLegs([])}>Remove</button>
      <PassTheLegTooltip legs={legs} />
    </>
  );
}

test.each([
  ['adds a leg and takes it off again doesn’t need the tip, this time', ['Add', 'Remove'], ''],
  ['closes the tip has seen it for good', ['Close'], 'false'],
])('who %s', async (_what, presses, stored) => {
  const { screen, storage } = await renderInApp(<Slip />);
  const tip = screen.getByText('See everyone’s legs here');
  await expect.element(tip).toBeVisible();
  for (const name of presses) await screen.getByRole('button', { name }).click();
  await expect.element(tip).not.toBeInTheDocument();
  expect(storage.getItem('passTheLegShowTooltip')).toBe(stored);
});
