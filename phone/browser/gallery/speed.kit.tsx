/*
 * Measures speed in the running page. PricePush times a change of prices from the store to the
 * laid-out buttons and compares it with writing the same number of texts directly into the DOM;
 * LongList scrolls a list and counts the steps at which its middle is empty. Both draw Prices,
 * which reads the store and the current route, so each section is wrapped in a route context. Each
 * writes its result into a text with a test id.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentType, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import type { FlatList } from 'react-native';
import { useStore } from 'react-redux';
import { OddsButtonGrid } from '#/content-components/oddsGrid/OddsButtonGrid';
import { RouteNames } from '#/config/routes/routeNames';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { List } from '#/design-system/sportsbook/lists/List';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useGetOddsButtonData } from '#/markets/odds/useGetOddsButtonData';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { marketOf, oddsOf, openMarkets } from '#/testing/marketRecords';
import type { GalleryKit } from './galleryTypes.ts';

/**
 * A push carries 350 markets while 100 are on show, so 250 of them cost work in the store without
 * changing a button.
 */
const MARKETS_SHOWN = 100;
const MARKETS_IN_PUSH = 350;
const ROUNDS = 30;
const ROWS = 2000;

const marketIds = Array.from({ length: MARKETS_IN_PUSH }, (_, index) => `734.${9000 + index}`);
/** Of every second market one price moves in each round. */
const marketsOf = (round: number) =>
  marketIds.map((marketId, index) =>
    marketOf(
      marketId,
      { selectionId: 1, runnerName: 'Home', winRunnerOdds: oddsOf(110 + (index % 2 ? 0 : round)) },
      { selectionId: 2, runnerName: 'Away', winRunnerOdds: oddsOf(-120) },
    ),
  );

/**
 * The median keeps a single slow round from spoiling the result. Of 30 values it takes index 15,
 * the upper of the middle two, and an empty list gives 0. toSorted leaves the caller's array as it
 * is.
 */
const median = (values: readonly number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/**
 * Only for synchronous work: a promise would be timed up to its first await.
 */
function time(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/**
 * Selection ids 1 and 2 must match those that marketsOf gives its runners.
 */
function Prices({ marketId }: { marketId: string }) {
  const odds = useGetOddsButtonData({
    marketGrid: [[1, 2].map((selectionId) => ({ marketId, selectionId }))],
    marketLayoutType: 'headToHead',
    routeName: RouteNames.HOME,
  });
  return <OddsButtonGrid {...odds} />;
}

/** A push of prices into the store until the page shows it, beside the same texts written straight into the page. */
function PricePush() {
  const store = useStore();
  const frame = useRef<HTMLElement>(null);
  const [result, setResult] = useState('');
  const pushOf = (round: number) => {
    const markets = Object.fromEntries(marketsOf(round).map((market) => [market.marketId, market]));
    return receiveMarkets({ markets, marketsIdsToRemove: [] }, true, ReceiveMarketSource.SMP);
  };

  // Round 0 has to be drawn before the buttons are looked up, and the observer starts after that,
  // so the first drawing isn't counted as a change. Buttons and text nodes are collected once and
  // reused, which relies on React updating them in place.
  function measure() {
    flushSync(() => openMarkets(store, ...marketsOf(0)));
    const buttons = [...(frame.current?.querySelectorAll('[role=button]') ?? [])];
    const texts = buttons.map((button) => document.createTreeWalker(button, NodeFilter.SHOW_TEXT).nextNode());
    const changed = new Set<Element | undefined>();
    const watch = new MutationObserver((records) => {
      for (const { target } of records) changed.add(buttons.find((button) => button.contains(target)));
    });
    if (frame.current) watch.observe(frame.current, { subtree: true, characterData: true, childList: true });
    // Reading the rectangle forces layout at once; otherwise the browser would put it off until
    // after the clock has stopped.
    const layOut = () => void frame.current?.getBoundingClientRect();
    const drawn: number[] = [];
    const bare: number[] = [];
    for (let round = 1; round <= ROUNDS; round++) {
      // Built outside the timed part, so that making 350 records doesn't count.
      const push = pushOf(round);
      drawn.push(
        time(() => {
          // flushSync makes React finish rendering before it returns, so the time covers the
          // update and not just the dispatch.
          flushSync(() => store.dispatch(push));
          layOut();
        }),
      );
      bare.push(
        time(() => {
          // With two buttons per market, every fourth is the home price of an even market, the
          // ones a push moves: 50 of 200.
          texts.forEach((text, index) => {
            // Other prices than those on show: the page does nothing for a text that stays.
            if (text && index % 4 === 0) text.nodeValue = `+${210 + round}`;
          });
          layOut();
        }),
      );
    }
    // Observer callbacks run as microtasks after this function ends, and disconnect would drop
    // waiting records, so the count is read in a later task. Undefined stands for changes outside
    // any button.
    setTimeout(() => {
      watch.disconnect();
      changed.delete(undefined);
      const [inApp, inPage] = [median(drawn), median(bare)];
      setResult(
        `${buttons.length} buttons, ${changed.size} of them changed by a push of ${MARKETS_IN_PUSH} markets: ` +
          `${inApp.toFixed(1)} ms, the same texts straight into the page ${inPage.toFixed(1)} ms`,
      );
    });
  }
  return (
    <Box>
      <Button text="Measure prices" onInteraction={measure} />
      <Text testID="price-push-result">{result}</Text>
      <Row ref={frame as never} flexWrap="wrap" gap="smaller">
        {marketIds.slice(0, MARKETS_SHOWN).map((marketId) => (
          <Prices key={marketId} marketId={marketId} />
        ))}
      </Row>
    </Box>
  );
}

/**
 * Markets repeat after 100 rows, so row 100 has the id of row 0 and the list needs the index as
 * key.
 */
const rows = Array.from({ length: ROWS }, (_, index) => marketIds[index % MARKETS_SHOWN] ?? '');
const ROW_HEIGHT = 60;

/** Scrolls a long list of prices a screen at a time and looks at each frame whether its middle is blank. */
function LongList() {
  const list = useRef<FlatList<string>>(null);
  const frame = useRef<HTMLElement>(null);
  const [result, setResult] = useState('');

  async function measure() {
    // Comes before the measuring because elementFromPoint works in window coordinates.
    frame.current?.scrollIntoView();
    const box = frame.current?.getBoundingClientRect();
    if (!box) return;
    let frames = 0;
    let blank = 0;
    // Moves by a quarter of the frame: 600 / 4 = 150, so 120,000 pixels take 800 steps. The height
    // must stay above zero for the loop to end.
    for (let offset = 0; offset < ROWS * ROW_HEIGHT; offset += box.height / 4) {
      list.current?.scrollToOffset({ offset, animated: false });
      // The first callback runs before its frame is painted; waiting for the second lets that
      // paint happen.
      await new Promise(requestAnimationFrame);
      await new Promise(requestAnimationFrame);
      frames += 1;
      const element = document.elementFromPoint(box.x + 40, box.y + box.height / 2);
      if (!element?.textContent) blank += 1;
    }
    setResult(`${ROWS} rows scrolled in ${frames} steps, ${blank} of them blank`);
  }
  return (
    <Box>
      <Button text="Measure scrolling" onInteraction={() => void measure()} />
      <Text testID="long-list-result">{result}</Text>
      <Box ref={frame as never} height={600}>
        <List
          listRef={list}
          items={rows}
          keyExtractor={(_marketId, index) => String(index)}
          itemRenderer={(marketId, index) => (
            <Row height={ROW_HEIGHT} alignChildren="center">
              <Text fill>{`Game ${index + 1}`}</Text>
              <Prices marketId={marketId} />
            </Row>
          )}
          useFlashList
          fill
        />
      </Box>
    </Box>
  );
}

const route = { key: 'speed', name: RouteNames.HOME, params: {} };
/** Prices ask on which screen they stand. */
const onScreen = (Content: ComponentType) =>
  function OnScreen() {
    return (
      <NavigationRouteContext value={route}>
        <Content />
      </NavigationRouteContext>
    );
  };

export default {
  title: 'Speed',
  sections: { 'A push of prices': onScreen(PricePush), 'A long list': onScreen(LongList) },
} satisfies GalleryKit;
