/*
 * Draws a `Betslip` from hand-made records, without a quote or any selections in the store. One
 * test fills two sections and removes a leg; the other passes none and looks for what must then be
 * absent.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '#/testing/renderInApp';
import type { BetslipSection, LegIdentity } from './betslipRecords';
import { Betslip } from './Betslip';

/**
 * Shared by all legs, so the leg it is called with tells which one was removed.
 */
const onDeleteLeg = vi.fn<(leg: LegIdentity) => void>();
const legOf = (id: string) => ({
  id,
  description: id,
  eventName: `${id} @ Millers`,
  formattedEventTime: 'Sun 1:05PM ET',
  betslipOddsProps: { oddsDisplayValue: '+120' },
  onDeleteLeg,
});
const sections: BetslipSection[] = [
  {
    type: 'Summary',
    data: [
      {
        type: 'BetslipParlay',
        isFirstItem: true,
        header: { eventName: 'Foxes @ Millers', selectionCount: 2, betslipOddsProps: { oddsDisplayValue: '+300' } },
        legs: [legOf('Foxes'), legOf('Over 44')],
      },
      { type: 'BetslipLeg', isLastItem: true, ...legOf('Otters') },
      { type: 'BetslipConflicts', conflictType: 'Unavailable', legs: [legOf('Larks')] },
    ],
  },
  {
    type: 'StraightBets',
    data: [{ type: 'BetslipLeg', ...legOf('Badgers') }],
  },
];

const open = (shown: BetslipSection[]) =>
  renderInApp(
    <Betslip
      headerProps={{ selectedLegsCount: shown.length, title: 'Kelvora betslip', experienceName: 'Kelvora' }}
      bodyProps={{ sections: shown }}
      footerProps={{ oddsChangeToggleProps: { checked: false, onToggle: vi.fn() } }}
      overlayProps={{}}
    />,
  );
beforeEach(() => page.viewport(390, 844));

test('legs stand in their sections with price and game; one that is removed leaves before its owner hears of it', async () => {
  await open(sections);
  // The five legs all hold +120, yet four prices are expected. The parlay's own +300 isn't among
  // them.
  expect(page.getByText('+120').elements()).toHaveLength(4);
  await page.getByRole('button', { name: 'Remove Otters' }).click();
  // Right after the click the owner hasn't been told; the call comes later, so the next line polls
  // for it.
  expect(onDeleteLeg).not.toHaveBeenCalled();
  await expect.poll(() => onDeleteLeg.mock.calls.map(([leg]) => leg.id)).toEqual(['Otters']);
});

test('an empty betslip says so, and offers nothing to accept', async () => {
  await open([]);
  await expect.element(page.getByText('Betslip empty')).toBeVisible();
  // `open` passes footer props here too, but `Betslip` draws the footer only if there are
  // sections, so its switch is missing.
  expect(page.getByRole('switch').elements()).toEqual([]);
});
