/*
 * Holds the height calculation of market lists against rows that the browser has drawn. The sample
 * rows are rendered once for each set of settings, then the store receives the event and its
 * markets, and measuring starts only when a price shows. The cell and createHeightForRow get the
 * same rows and settings, which is what makes their heights comparable. Texts that spill out of
 * their button are a second check after that.
 */
import { NavigationContext } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { expect } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { createHeightForRow } from '#/markets/list/listGeometry';
import { ContentRowCell } from '#/markets/list/ContentRowCell';
import { DisplayEventDate } from '#/markets/model/layout/displayOptions';
import { defaultMarketLayoutDisplayConfig } from '#/markets/model/layout/layoutDisplayConfig';
import { receiveEventRecords } from '#/store/content/contentActions';
import { openMarkets } from './marketRecords';
import { renderInApp } from './renderInApp';
import { sampleEvent, sampleLayouts, sampleMarkets } from './sampleMarkets';

/**
 * Just enough navigation for rows that ask for focus or subscribe: it is always focused, and
 * addListener hands back an unsubscribe that does nothing.
 */
const navigation = { isFocused: () => true, addListener: () => () => undefined } as never;
const analytics = { log: () => undefined, getCurrentScreenParams: () => undefined };

/** The texts that reach beyond the button that they stand on. */
function listCutTexts(place: Element): string[] {
  return [...place.querySelectorAll('[role="button"]')].flatMap((button) => {
    const room = button.getBoundingClientRect();
    const texts = document.createTreeWalker(button, NodeFilter.SHOW_TEXT);
    const cut: string[] = [];
    while (texts.nextNode()) {
      // A range gives the box of the text itself, which can reach beyond its parent element; the
      // element's own box wouldn't show that.
      const range = document.createRange();
      range.selectNodeContents(texts.currentNode);
      const { left, right, top, bottom } = range.getBoundingClientRect();
      // Touching the edge still counts as inside. Nothing is rounded, so a text that is a fraction
      // of a pixel too wide is listed.
      const isInside = left >= room.left && right <= room.right && top >= room.top && bottom <= room.bottom;
      if (!isInside) cut.push(texts.currentNode.textContent ?? '');
    }
    return cut;
  });
}

/** Draws a row of every kind, closed and showing all, with and without its date. */
export async function expectRowsAsReckoned() {
  // Taken once and shared by drawing and measuring, since the row ids become part of the test ids.
  const rows = sampleLayouts().flatMap((layout) => layout.rows);
  const settingsOf = (hasDate: boolean, isShowingAll: boolean) => ({
    layoutConfig: { ...defaultMarketLayoutDisplayConfig, displayWithDate: new DisplayEventDate(hasDate) },
    isHeaderIdExpanded: () => true,
    toggleHeaderIdExpansion: () => undefined,
    toggleShowAllSelections: () => undefined,
    isMarketShowingAllSelections: () => isShowingAll,
  });
  // Three of the four combinations: showing all is tried only together with the date.
  const cases = [
    { name: 'closed', settings: settingsOf(false, false) },
    { name: 'with date', settings: settingsOf(true, false) },
    { name: 'showing all', settings: settingsOf(true, true) },
  ];
  const { store, screen } = await renderInApp(
    <NavigationContext value={navigation}>
      <ScrollView>
        {cases.flatMap(({ name, settings }) =>
          rows.map((row) => (
            <Box key={`${name} ${row.id}`} testID={`${name} ${row.id}`}>
              <ContentRowCell row={row} settings={settings} />
            </Box>
          )),
        )}
      </ScrollView>
    </NavigationContext>,
    { dependencies: { analytics, featureFlags: createTestFlags() } },
  );
  // The store is filled only after rendering. Waiting for a +150, the default price of the sample
  // runners, keeps the measuring below from starting on rows that have no prices yet.
  store.dispatch(receiveEventRecords({ events: { [sampleEvent.eventId]: sampleEvent } }));
  openMarkets(store, ...sampleMarkets);
  await expect.element(screen.getByText('+150').first()).toBeInTheDocument();

  const differences = cases.flatMap(({ name, settings }) => {
    // The height function takes the layout config under another name than the cell does. Both must
    // get the same object, or the date could count on one side only.
    const heightForRow = createHeightForRow({ ...settings, marketLayoutConfig: settings.layoutConfig });
    return rows.flatMap((row) => {
      const reckoned = heightForRow(row);
      const drawn = screen.getByTestId(`${name} ${row.id}`).element().getBoundingClientRect().height;
      // Undefined means that no height was reckoned for this row, so there is nothing to compare.
      return reckoned === undefined || reckoned === drawn ? [] : [`${name} ${row.id}: ${reckoned} drawn ${drawn}`];
    });
  });
  expect(differences).toEqual([]);
  // Reached only when the heights agree, so a failure above hides any cut texts until it is
  // solved.
  const cut = cases.flatMap(({ name }) =>
    rows.flatMap(({ id }) => {
      const texts = listCutTexts(screen.getByTestId(`${name} ${id}`).element());
      return texts.map((text) => `${name} ${id}: ${text}`);
    }),
  );
  expect(cut).toEqual([]);
}
