import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import type { Locator } from 'vitest/browser';
import { renderInApp } from '#/testing/renderInApp';
import { SearchAutocomplete } from './SearchAutocomplete';

test.each([
  ['a finger', (suggestion: Locator) => suggestion.click()],
  ['a screen reader', (suggestion: Locator) => (suggestion.element() as HTMLElement).click()],
])('%s picks a suggestion once', async (_who, press) => {
  const pick = vi.fn();
  function Suggestions() {
    const [isOpen, setIsOpen] = useState(true);
    function choose(index: number, item: string) {
      pick(index, item);
      setIsOpen(false);
    }
    if (!isOpen) return null;
    return <SearchAutocomplete autocompleteData={['<em>Lak</em>ers']} onSelectAutocompleteItemInteraction={choose} />;
  }
  const { screen } = await renderInApp(<Suggestions />);
  const suggestion = screen.getByRole('button', { name: 'Search sportsbook for Lakers' });
  await press(suggestion);
  await expect.element(suggestion).not.toBeInTheDocument();
  expect(pick.mock.calls).toEqual([[0, '<em>Lak</em>ers']]);
});
