/*
 * Checks in a real browser which rows the lists draw, which one stays in sight, and where a list
 * stands after a keyboard, a panel or a late row has changed its room. The tests read real
 * rectangles and scroll offsets, so they mostly poll until a place is reached; fixed pauses stand
 * where nothing should happen or a movement has to end. Small components change their own state on
 * a press or through a function they hand out, which alters a list while it stays mounted.
 */
import { Activity, type ComponentType, useLayoutEffect, useState } from 'react';
import { TextInput as NativeTextInput } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { renderInApp } from '#/testing/renderInApp';
import { notePress } from '../../layers/doublePress';
import { playKeyboard } from '#/testing/playKeyboard';
import { Column } from '../layout/Column';
import { Text } from '../text/Text';
import { Touchable } from '../press/Touchable';
import { TextInput } from '../inputs/TextInput';
import { InputGroup } from './InputGroup';
import { KeyboardAvoidingList } from './KeyboardAvoidingList';
import { List } from './List';
import type { ListProps } from './listProps';
import { useScrollLog, type ScrollAnalytic } from './useScrollLog';

/**
 * A press stands for the end of a drag: it calls the handler that a scroll view gets as
 * `onScrollEndDrag`, so the log is tested without any scrolling.
 */
function Dragged({ scrollAnalytic }: { scrollAnalytic?: ScrollAnalytic }) {
  const endDrag = useScrollLog(scrollAnalytic);
  return (
    <Touchable onInteraction={endDrag}>
      <Text>Drag</Text>
    </Touchable>
  );
}

test('a run of drags is logged once, a second after its last one', async () => {
  const { screen, log } = await renderInApp(
    <Dragged scrollAnalytic={{ eventName: EventNames.UPCOMING_RACES_SCROLLED, module: 'live' }} />,
  );
  // The same drags without an analytic, which must leave no log.
  const silent = await renderInApp(<Dragged />);
  vi.useFakeTimers();
  const drag = ({ container }: typeof screen) => container.querySelector<HTMLElement>('[tabindex]')?.click();
  // Each pause is shorter than a second, and each drag starts the wait anew: 400 + 500 + 999 =
  // 1899 ms pass without a log. The last drag is then 999 ms old, so one more millisecond brings
  // it.
  for (const pauseMs of [400, 500, 999]) {
    drag(screen);
    drag(silent.screen);
    vi.advanceTimersByTime(pauseMs);
  }
  expect(log).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(log).toHaveBeenCalledExactlyOnceWith(
    EventNames.UPCOMING_RACES_SCROLLED,
    expect.objectContaining({ module: 'live' }),
  );
  expect(silent.log).not.toHaveBeenCalled();
  vi.useRealTimers();
});

test.each([false, true])('a list shows its rows, or what stands in for none (recycling: %s)', async (useFlashList) => {
  const list = (items: string[]) => (
    <List
      fill
      height={300}
      items={items}
      itemRenderer={(item, index) => <Text>{`${index + 1}. ${item}`}</Text>}
      keyExtractor={(item) => item}
      emptyComponent={<Text>Nothing here</Text>}
      useFlashList={useFlashList}
    />
  );
  const { screen } = await renderInApp(list(['Boston', 'Denver']));
  await expect.element(screen.getByText('2. Denver')).toBeVisible();
  const { screen: emptyScreen } = await renderInApp(list([]));
  await expect.element(emptyScreen.getByText('Nothing here')).toBeVisible();
});

test.each([false, true])(
  'a list that opens lets the page paint between its rows (at once: %s)',
  async (opensAtOnce) => {
    let paints = 0;
    // Counts animation frames, and ends by itself at 100.
    const countPaints = () => void requestAnimationFrame(() => ++paints < 100 && countPaints());
    countPaints();
    const paintsBefore: number[] = [];
    function City({ index }: { index: number }) {
      // Keeps the frame count of a row's first layout; `??=` leaves it alone when the effect runs
      // again. Rows with the same number came between the same two frames.
      useLayoutEffect(() => void (paintsBefore[index] ??= paints), [index]);
      return <Column height={150} />;
    }
    const items = ['Boston', 'Denver', 'Miami', 'Omaha'];
    const itemRenderer = (_city: string, index: number) => <City index={index} />;
    // Four rows of 150 fill the 600 exactly, so all of them belong to the first view.
    await renderInApp(<List fill height={600} {...{ items, itemRenderer, opensAtOnce }} useFlashList />);
    await vi.waitFor(() => expect(paintsBefore).toHaveLength(items.length));
    // One number for all rows means that they came in one go. Otherwise at least two numbers must
    // differ, and the next check wants them to rise from the top down.
    expect(new Set(paintsBefore).size === 1).toBe(opensAtOnce);
    expect(paintsBefore).toEqual(paintsBefore.toSorted((one, other) => one - other));
  },
);

test('rows of one id each have their own place, and none where they draw nothing', async () => {
  const cities = ['Boston', 'Denver', 'Miami', 'Omaha', 'Salem', 'Tampa', 'Tulsa', 'Utica'];
  // Swaps four placeholder rows for a longer list in which 'unknown' occurs nine times. That id is
  // the key of each of those rows, and they draw nothing, so equal keys and rows without height
  // meet in one list.
  function Page() {
    const [isLoaded, setIsLoaded] = useState(false);
    return (
      <>
        <Touchable onInteraction={() => setIsLoaded(true)}>
          <Text>Load</Text>
        </Touchable>
        <List
          fill
          height={600}
          items={
            isLoaded
              ? ['Tabs', ...cities.flatMap((city) => [city, 'unknown']), 'unknown']
              : ['Tabs', 'Loading 1', 'Loading 2', 'unknown']
          }
          itemRenderer={(name) =>
            name === 'unknown' ? null : (
              <Column height={150}>
                <Text>{name}</Text>
              </Column>
            )
          }
          keyExtractor={(name) => name}
          getItemType={(name) => name.split(' ')[0]}
          useFlashList
        />
      </>
    );
  }
  const { screen } = await renderInApp(<Page />);
  await expect.element(screen.getByText('Loading 1')).toBeVisible();
  // Gives the list time to settle on the placeholders, so that the swap meets rows it already
  // knows.
  await new Promise((resolve) => setTimeout(resolve, 200));
  await screen.getByText('Load', { exact: true }).click();
  await expect.element(screen.getByText('Miami')).toBeVisible();
  const topOf = (name: string) => screen.getByText(name).element().getBoundingClientRect().top;
  // Between two cities lies an 'unknown' row of no height, so their tops are exactly one row of
  // 150 apart. Room kept for the empty row would make it more.
  await expect.poll(() => [topOf('Denver') - topOf('Boston'), topOf('Miami') - topOf('Denver')]).toEqual([150, 150]);
});

/**
 * One state of the list. Rows are 50 high unless it says otherwise, and a hidden one stays mounted
 * behind `Activity`.
 */
interface Season {
  gameCount: number;
  rowHeight?: number;
  isHidden?: boolean;
}

/** A press leads from one to the next. */
function Seasons({ seasons }: { seasons: readonly Season[] }) {
  const [position, setPosition] = useState(0);
  // A press past the last season gives an empty list.
  const { gameCount, rowHeight = 50, isHidden } = seasons[position] ?? { gameCount: 0 };
  return (
    <>
      <Touchable onInteraction={() => setPosition(position + 1)}>
        <Text>Next</Text>
      </Touchable>
      <Activity mode={isHidden ? 'hidden' : 'visible'}>
        <List
          fill
          height={300}
          items={Array.from({ length: gameCount }, (_, row) => `Game ${row}`)}
          itemRenderer={(name) => (
            <Column height={rowHeight}>
              <Text>{name}</Text>
            </Column>
          )}
          keyExtractor={(name) => name}
          getItemType={(name) => name.slice(0, 4)}
          useFlashList
          testID="list"
        />
      </Activity>
    </>
  );
}

/**
 * Opens the first season and scrolls to its end. It asks for the full height of the rows, which
 * the browser cuts to the largest offset: 200 rows make 10000, and a list of 300 stops at 9700.
 * The first season must therefore keep the usual row height. `lastGame` is the element itself, not
 * a lookup, so it can still be held when the row changes; `next` looks the button up at each call.
 */
async function scrollToLastGame(seasons: readonly [Season, ...Season[]]) {
  const { screen } = await renderInApp(<Seasons seasons={seasons} />);
  await expect.element(screen.getByText('Game 1', { exact: true })).toBeVisible();
  screen.getByTestId('list').element().scrollTop = seasons[0].gameCount * 50;
  const lastGame = screen.getByText(`Game ${seasons[0].gameCount - 1}`);
  await expect.element(lastGame).toBeInViewport();
  return { screen, lastGame: lastGame.element(), next: () => screen.getByText('Next').element() as HTMLElement };
}

// The second season cuts 200 rows to 2 while the list is hidden, and the third merely shows it
// again. The list thus loses the rows it stood at while out of sight, and must not come back to an
// empty stretch.
test('a list that loses its last rows behind another view shows the others when it is back', async () => {
  const { screen, next } = await scrollToLastGame([
    { gameCount: 200 },
    { gameCount: 2, isHidden: true },
    { gameCount: 2 },
  ]);
  next().click();
  await expect.element(screen.getByText('Game 199')).not.toBeInTheDocument();
  next().click();
  await expect.element(screen.getByText('Game 1', { exact: true })).toBeInViewport();
});

test('rows may go between a change of their size and its measure', async () => {
  const errors: unknown[] = [];
  // The browser's own notes on sizes come without one.
  const noteError = ({ error }: ErrorEvent) => error && errors.push(error);
  addEventListener('error', noteError);
  onTestFinished(() => removeEventListener('error', noteError));
  const { screen, lastGame, next } = await scrollToLastGame([
    { gameCount: 200 },
    { gameCount: 200, rowHeight: 60 },
    { gameCount: 2 },
  ]);
  // The parent of the text is the row's column, which grows from 50 to 60 with the second season.
  const row = lastGame.parentElement as HTMLElement;
  // Hears of it after the list does, which then measures a moment later.
  const sizes = new ResizeObserver(() => row.offsetHeight === 60 && next().click());
  sizes.observe(row);
  next().click();
  await expect.element(screen.getByText('Game 1', { exact: true })).toBeInViewport();
  sizes.disconnect();
  // An error from a late measure may come after the rows are in view, so it gets a moment to
  // arrive.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(errors).toEqual([]);
});

/** Under a footer that has something to say about what is written. */
function Wagers() {
  // Writing in a field raises this from 0 to 40, so the room that the list must keep free changes
  // while the keyboard is open.
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <KeyboardAvoidingList
      height={400}
      items={Array.from({ length: 10 }, (_, row) => `Wager ${row}`)}
      itemRenderer={(label) => (
        <InputGroup>
          <TextInput accessibilityLabel={label} height={60} onChangeText={() => setFooterHeight(40)} />
          <Text>{`Fee of ${label}`}</Text>
        </InputGroup>
      )}
      keyExtractor={(label) => label}
      additionalScrollHeight={footerHeight}
      enableResetScrollToCoords
      testID="list"
    />
  );
}

test('the input in use stands above keyboard and footer, with what belongs to it, even in the last row; the list returns when the keyboard goes', async () => {
  const openKeyboard = playKeyboard();
  // The browser's library lacks it.
  Object.assign(NativeTextInput.State, { currentlyFocusedInput: () => document.activeElement });
  const { screen } = await renderInApp(<Wagers />);
  const list = screen.getByTestId('list').element();
  const input = screen.getByRole('textbox', { name: 'Wager 9' });
  await input.click();
  // Read after the click, which may itself scroll the last field into sight. This is the place to
  // return to.
  const scrolledBefore = list.scrollTop;
  // The upper edge of the keyboard on the screen: 200 above the lower edge of the list, halfway up
  // its 400. `openKeyboard` takes the height from the bottom of the window instead.
  const screenY = list.getBoundingClientRect().bottom - 200;
  await openKeyboard(innerHeight - screenY);
  const fee = screen.getByText('Fee of Wager 9');
  const bottom = () => fee.element().getBoundingClientRect().bottom;
  // Measured at the fee, not at the field: the whole `InputGroup` has to clear the keyboard, and
  // below the last row there is nothing left to scroll unless the list makes room.
  await expect.poll(bottom).toBeLessThanOrEqual(screenY);
  await input.fill('5');
  // The text has brought the footer of 40, so the fee must now rise above both.
  await expect.poll(bottom).toBeLessThanOrEqual(screenY - 40);
  await openKeyboard(0);
  await expect.poll(() => list.scrollTop).toBe(scrolledBefore);
});

test('a list stays where it is while somebody writes elsewhere', async () => {
  const openKeyboard = playKeyboard();
  Object.assign(NativeTextInput.State, { currentlyFocusedInput: () => document.activeElement });
  const { screen } = await renderInApp(
    <>
      <Wagers />
      <TextInput accessibilityLabel="Elsewhere" height={60} />
    </>,
  );
  await screen.getByRole('textbox', { name: 'Elsewhere' }).click();
  // A keyboard as high as the window covers the whole list, so a list that answered to a field
  // outside it would have to move.
  await openKeyboard(innerHeight);
  // No change is expected, so there is nothing to poll for; the list gets time in which it could
  // have moved.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(screen.getByTestId('list').element().scrollTop).toBe(0);
});

test('who goes through the fields with the keyboard finds each clear of the footer', async () => {
  const { screen } = await renderInApp(
    <KeyboardAvoidingList
      height={300}
      items={Array.from({ length: 10 }, (_, row) => `Wager ${row}`)}
      itemRenderer={(label) => <TextInput accessibilityLabel={label} height={60} />}
      keyExtractor={(label) => label}
      additionalScrollHeight={100}
      footerComponent={<Column height={100} />}
      testID="list"
    />,
  );
  // The upper edge of a footer of 100 over the lower part of the list, the height that
  // `additionalScrollHeight` keeps clear.
  const footer = screen.getByTestId('list').element().getBoundingClientRect().bottom - 100;
  await screen.getByRole('textbox', { name: 'Wager 0' }).click();
  // Ten fields of 60 don't fit into 300, so the browser has to scroll on the way down. Being in
  // view isn't enough: each field must end above the footer.
  for (let row = 1; row < 10; row += 1) {
    await userEvent.tab();
    const field = screen.getByRole('textbox', { name: `Wager ${row}` });
    await expect.element(field).toHaveFocus();
    expect(field.element().getBoundingClientRect().bottom).toBeLessThanOrEqual(footer);
  }
});

test('a row that stays in sight is there once, wherever the list stands', async () => {
  const { screen } = await renderInApp(
    <List
      fill
      height={300}
      items={['Top', 'Tabs', ...Array.from({ length: 30 }, (_, row) => `Game ${row}`)]}
      itemRenderer={(label) => (
        <Touchable height={60} accessibilityRole="button" onInteraction={() => undefined}>
          <Text>{label}</Text>
        </Touchable>
      )}
      keyExtractor={(label) => label}
      stickyIndices={[1]}
      useFlashList
      testID="list"
    />,
  );
  // A lookup by role passes over what is `aria-hidden`, so the covered copy doesn't count.
  const tabs = screen.getByRole('button', { name: 'Tabs' });
  // A lookup by text finds the covered copy too, so those within an inert cell are taken out here.
  const withinReach = () =>
    screen
      .getByText('Tabs')
      .elements()
      .filter((element) => !element.closest('[inert]'));
  const scroller = screen.getByTestId('list').element();
  // 'Tabs' is the second row and reaches the top at 60. The offsets stand before that point, right
  // on it, beyond it, far down, and at the start again, where the copy has to go.
  for (const top of [0, 60, 200, 1500, 0]) {
    scroller.scrollTop = top;
    // Picks a row that is well in view and below the stuck one. At 200 it is Game 5, since 200 /
    // 60 rounds up to 4: with two rows before the games it begins at 7 × 60 = 420, which is 220
    // below the top of the list.
    await expect.element(screen.getByText(`Game ${Math.ceil(top / 60) + 1}`, { exact: true })).toBeInViewport();
    await expect.element(tabs).toBeInViewport();
    expect(withinReach()).toHaveLength(1);
  }
});

test('a row that is filled late leaves the one that stays in sight in its place', async () => {
  // Set by `News` once it is mounted, so that the test can fill the row without touching the list.
  let fill = () => {};
  function News() {
    const [isFilled, setIsFilled] = useState(false);
    useLayoutEffect(() => {
      fill = () => setIsFilled(true);
    }, []);
    return isFilled && <Column height={120} />;
  }
  const { screen } = await renderInApp(
    <List
      fill
      height={300}
      items={['News', 'Tabs', ...Array.from({ length: 30 }, (_, row) => `Game ${row}`)]}
      itemRenderer={(label) =>
        label === 'News' ? (
          <News />
        ) : (
          <Column height={60}>
            <Text>{label}</Text>
          </Column>
        )
      }
      keyExtractor={(label) => label}
      stickyIndices={[1]}
      useFlashList
    />,
  );
  const tabs = () => screen.getByText('Tabs').elements();
  // While 'News' is empty, 'Tabs' lies at offset 0 and is already held in sight: its own row and
  // the copy make two.
  await expect.poll(tabs).toHaveLength(2);
  // The rows farther down are drawn by now.
  await expect.element(screen.getByText('Game 25')).toBeInTheDocument();
  fill();
  // The 120 of news push 'Tabs' down from the top. Nobody scrolls, so the list has to notice by
  // itself that the copy must go.
  await expect.poll(tabs).toHaveLength(1);
});

const fillingLists = {
  recycling: (props: ListProps<string>) => <List {...props} useFlashList />,
  'keyboard avoiding': (props: ListProps<string>) => <KeyboardAvoidingList {...props} />,
};

/**
 * Grows from 50 to 300 at a press and stays so. The rows move down by 250 without any scrolling,
 * which a list must reckon with when it works out where a row lies.
 */
function GrowingHeader() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Touchable height={isOpen ? 300 : 50} onInteraction={() => setIsOpen(true)}>
      <Text>Offers</Text>
    </Touchable>
  );
}

/**
 * A press on any row switches the list between 600 and 300 high, as if a panel took its lower
 * half. 'Sheet' does the same from outside the list.
 */
function ListWithPanel({ Filling, games = 40 }: { Filling: ComponentType<ListProps<string>>; games?: number }) {
  const [height, setHeight] = useState(600);
  // Another one after each press, as where a price gives way to a padlock.
  const drawSwitch = (name: string) => (
    <Touchable key={height} height={50} onInteraction={() => setHeight(height === 600 ? 300 : 600)}>
      <Text>{name}</Text>
    </Touchable>
  );
  return (
    <>
      <Filling
        fill
        height={height}
        headerComponent={GrowingHeader}
        items={Array.from({ length: games }, (_, row) => `Game ${row}`)}
        itemRenderer={drawSwitch}
      />
      {drawSwitch('Sheet')}
    </>
  );
}

test.each(Object.entries(fillingLists))(
  'a panel that a press has called leaves what was pressed in view, and gives the list back as it was (%s list)',
  async (_kind, Filling) => {
    const { screen } = await renderInApp(<ListWithPanel Filling={Filling} />);
    const game = screen.getByText('Game 4', { exact: true });
    const top = () => game.element().getBoundingClientRect().top;
    await screen.getByText('Offers').click();
    // The open header puts Game 4 at 300 + 4 × 50 = 500. A list of 300 would cut it off unless it
    // scrolls.
    await expect.poll(top).toBeGreaterThan(300);
    const place = top();
    async function openPanel() {
      // Noted with the place that the row has before the click, since the list moves it
      // afterwards.
      notePress({ pageX: 20, pageY: top(), time: performance.now() });
      await game.click();
      await expect.poll(top).toBeLessThan(300 - 20);
    }
    const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
    await openPanel();
    await game.click();
    await expect.poll(top).toBe(place);

    // Once the list has come to rest, and while it is on its way.
    for (const { after, by } of [
      { after: 1000, by: 30 },
      { after: 0, by: 200 },
    ]) {
      await openPanel();
      await pause(after);
      let list = game.element();
      // Climbs from the row to the element that scrolls, known by its offset, which the opened
      // panel has moved away from 0.
      while (list.scrollTop === 0 && list.parentElement) list = list.parentElement;
      list.scrollTop += by;
      // Both rounds thus last 1100 ms from the opening, long enough for the list to end a movement
      // of its own.
      await pause(1100 - after);
      const chosen = top();
      // Closes the panel. Somebody has scrolled in the meantime, so the list must stay at the
      // chosen place and not go back to the old one.
      await game.click();
      await pause(500);
      expect(top()).toBe(chosen);
      // `place` was read at offset 0, so this sets the list up for the next round.
      list.scrollTop = 0;
      await expect.poll(top).toBe(place);
    }
    // What lies over the list is no part of it.
    notePress({ pageX: 20, pageY: top(), time: performance.now() });
    // The note names a point where a row lies, and the press makes the list smaller, yet it must
    // not scroll for a press outside it.
    await screen.getByText('Sheet').click();
    await pause(500);
    expect(top()).toBe(place);
  },
);

test.each(Object.entries(fillingLists))(
  'a short list, too, comes back as it was after a press at its lower edge (%s list)',
  async (_kind, Filling) => {
    const { screen } = await renderInApp(<ListWithPanel Filling={Filling} games={8} />);
    const game = screen.getByText('Game 5', { exact: true });
    const top = () => game.element().getBoundingClientRect().top;
    await screen.getByText('Offers').click();
    // Game 5 begins at 300 + 5 × 50 = 550, in the last row's height of the list of 600.
    await expect.poll(top).toBeGreaterThan(500);
    const place = top();
    notePress({ pageX: 20, pageY: place, time: performance.now() });
    await game.click();
    // The row of 50 ends 26 above the new lower edge: its top goes from 550 to 224, an offset of
    // 326.
    await expect.poll(top).toBe(300 - 76);
    // Until the list has come to rest.
    await new Promise((resolve) => setTimeout(resolve, 1000));
    // The contents are 300 + 8 × 50 = 700 high. Back at 600, the list has only 100 left to scroll,
    // so the browser cuts the 326 down by itself. That must not pass for somebody's own scrolling:
    // the list still has to return to 0.
    await game.click();
    await expect.poll(top).toBe(place);
  },
);

test('a panel leaves what was pressed in view also where games above have ended since the last scroll', async () => {
  let endGames = () => {};
  function LiveGames() {
    const [isOpen, setIsOpen] = useState(false);
    const [first, setFirst] = useState(0);
    useLayoutEffect(() => {
      // Takes the first four games away, 200 in height, all of them above the visible part by
      // then.
      endGames = () => setFirst(4);
    }, []);
    return (
      <List
        fill
        useFlashList
        height={isOpen ? 300 : 600}
        items={Array.from({ length: 40 - first }, (_, row) => `Game ${first + row}`)}
        keyExtractor={(label) => label}
        itemRenderer={(label) => (
          <Touchable height={50} onInteraction={() => setIsOpen(true)}>
            <Text>{label}</Text>
          </Touchable>
        )}
      />
    );
  }
  const { screen } = await renderInApp(<LiveGames />);
  const silence = new AbortController();
  const game = screen.getByText('Game 16', { exact: true });
  const top = () => game.element().getBoundingClientRect().top;
  await expect.element(game).toBeInTheDocument();
  let list = game.element();
  // The offset is still 0 here, so the scrolling element is known by contents higher than itself.
  while (list.scrollHeight <= list.clientHeight && list.parentElement) list = list.parentElement;
  list.scrollTop = 400;
  await expect.poll(top).toBeLessThan(500);
  await new Promise((resolve) => setTimeout(resolve, 300));
  // The library tells of no scrolling of its own.
  window.addEventListener('scroll', (event) => event.stopImmediatePropagation(), {
    capture: true,
    signal: silence.signal,
  });
  endGames();
  // The library moves the list from 400 to 200 by itself, which keeps Game 16 where it was on the
  // screen: 12 × 50 - 200 = 400.
  await expect.poll(() => list.scrollTop).toBe(200);
  notePress({ pageX: 20, pageY: top(), time: performance.now() });
  await game.click();
  await new Promise((resolve) => setTimeout(resolve, 1000));
  // Lets scroll events through again before the check, so that a failure doesn't leave them
  // stopped for the tests that follow.
  silence.abort();
  // From 400 to 224 the list has to scroll on by 176, to 376. Counted from the old offset of 400
  // it would go to 576, and the row would end up at 24.
  expect(top()).toBe(300 - 76);
});

test('after scrolling, the rows are still gone through from top to bottom', async () => {
  const items = Array.from({ length: 300 }, (_, index) => `Row ${index}`);
  const { screen } = await renderInApp(
    <List
      fill
      height={300}
      items={items}
      itemRenderer={(item) => (
        <Touchable height={50}>
          <Text>{item}</Text>
        </Touchable>
      )}
      keyExtractor={(item) => item}
      useFlashList
      testID="list"
    />,
  );
  await expect.element(screen.getByText('Row 1', { exact: true })).toBeVisible();
  // In the order of the document, which is the order in which the Tab key reaches them.
  const rows = () => [...screen.container.querySelectorAll('[tabindex="0"]')].map((row) => row.textContent);
  const scroller = screen.getByTestId('list').element();
  // Long jumps, the last one upwards, make the list use its views again for other rows, so the
  // order in which they were made no longer fits.
  for (const top of [2000, 3000, 4500, 2500]) {
    scroller.scrollTop = top;
    // The second row from the top: at 2000 it is Row 41, which begins at 2050.
    await expect.element(screen.getByText(`Row ${top / 50 + 1}`, { exact: true })).toBeInViewport();
  }
  const places = () => rows().map((row) => items.indexOf(row));
  // Each row must come after the one before it. Polled, since the order may be put right a moment
  // after the rows are in view.
  await expect
    .poll(() => places().every((place, index, all) => index === 0 || place > (all[index - 1] ?? 0)))
    .toBe(true);
});
