/*
 * Opens an action sheet in a small host and checks how it ends: by a choice, by a tap above it, or
 * by never having been shown. Host and sheet write to one list of calls, so the tests can check
 * the order in which the dialog is cleared and the choice reported.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { renderInApp } from '#/testing/renderInApp';
import { ActionSheet } from './ActionSheet';

/** Keeps the dialog's state as the host of the dialogs does, and notes in which order the sheet speaks. */
async function openSheet(defaultValue: object = { shouldShow: true }) {
  const calls: string[] = [];
  // The first call takes the dialog's configuration and gives back a draw function; the host calls
  // that on each render with the current state.
  const draw = ActionSheet({
    id: 'SELECT_LIST',
    contentStyle: 'ActionSheet',
    title: 'Sport',
    buttons: [
      { id: 'football', text: 'Football' },
      { id: 'negative', text: 'Cancel' },
    ],
    selectionPress: (id) => calls.push(`pressed ${id}`),
  });
  const Host = () => {
    const [state, setState] = useState<{ shouldShow?: boolean }>(defaultValue);
    const theme = useStyleTheme();
    return draw({
      theme,
      state,
      setState,
      safeArea: { bottom: 0 },
      dialogDispatch: { clearAlert: () => calls.push('cleared') },
    });
  };
  const { screen } = await renderInApp(<Host />);
  return { screen, calls };
}

test('a choice ends the dialog first and is reported once', async () => {
  const { screen, calls } = await openSheet();
  await screen.getByRole('button', { name: 'Football' }).click();
  await expect.poll(() => screen.getByText('Sport').elements()).toHaveLength(0);
  // Only the first two calls are compared, because the dialog can be cleared once more when the
  // modal has closed.
  expect(calls.slice(0, 2)).toEqual(['cleared', 'pressed football']);
  expect(calls.filter((call) => call.startsWith('pressed'))).toHaveLength(1);
});

test('a tap above the sheet closes it without a choice; the dialog ends when it has gone', async () => {
  const { screen, calls } = await openSheet();
  await expect.element(screen.getByText('Sport')).toBeVisible();
  await new Promise((resolve) => setTimeout(resolve, 350));
  // The area above the sheet has no name to search by, so it is found by its position on the page.
  const above = document.elementFromPoint(200, 100);
  if (above) await userEvent.click(above);
  // Straight after the tap the sheet is only being hidden. "cleared" follows once the modal
  // reports that it has closed.
  expect(calls).toEqual([]);
  await vi.waitFor(() => expect(calls).toEqual(['cleared']));
});

test('without `shouldShow` it never appears', async () => {
  const { screen } = await openSheet({});
  expect(screen.getByText('Sport').elements()).toHaveLength(0);
});
