import { useLayoutEffect } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { useDeferredOf } from './useDeferredOf';

test('a row that is used for another game never shows the score of the last one', async () => {
  const shown: string[] = [];
  function Row({ game, score }: { game: string; score: string }) {
    const drawn = `${game} ${useDeferredOf(game, score)}`;
    useLayoutEffect(() => void shown.push(drawn), [drawn]);
    return drawn;
  }
  const screen = await render(<Row game="Lions" score="1 - 0" />);
  await screen.rerender(<Row game="Lions" score="2 - 0" />);
  await screen.rerender(<Row game="Bears" score="0 - 3" />);
  expect(shown).toEqual(['Lions 1 - 0', 'Lions 2 - 0', 'Bears 0 - 3']);
});
