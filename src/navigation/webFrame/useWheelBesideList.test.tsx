/*
 * Checks in a real layout that a wheel turned beside the list moves it once and by the full
 * distance. Page is taller than half the window, so the hook takes it as the part to search, and
 * the centred list covers the point three quarters down where the hook looks.
 */
import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { useWheelBesideList } from './useWheelBesideList.web';

function Page() {
  useWheelBesideList();
  return (
    <div data-testid="page" style={{ width: 300, height: '100vh' }}>
      <div data-testid="title" style={{ height: 40 }} />
      <div data-testid="list" style={{ width: 100, height: '80vh', margin: 'auto', overflowY: 'auto' }}>
        <div data-testid="row" style={{ height: 5000 }} />
      </div>
    </div>
  );
}

test('a wheel moves the list also beside it and over the title, and never twice', async () => {
  const { screen } = await renderInApp(<Page />);
  const list = screen.getByTestId('list').element();
  // An event sent by script scrolls nothing by itself, so a change of scrollTop can come only from
  // the hook. It must bubble, because the hook listens on the document.
  const turnOver = (testId: string) =>
    screen
      .getByTestId(testId)
      .element()
      .dispatchEvent(new WheelEvent('wheel', { deltaY: 100, bubbles: true }));
  turnOver('page');
  expect(list.scrollTop).toBe(100);
  turnOver('title');
  expect(list.scrollTop).toBe(200);
  // The browser itself does so there.
  turnOver('row');
  expect(list.scrollTop).toBe(200);
});
