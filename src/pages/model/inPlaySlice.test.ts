/*
 * Checks how the live page's reducer keeps its chosen tab valid while tabs change. Each test
 * starts from the reducer's initial state and feeds every result into the next action, so the
 * order of the steps is part of what is tested.
 */
import { expect, test } from 'vitest';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { type InPlayPage, parseInPlayResponse } from '#/services/documents/pages/inPlayPage';
import { inPlayActions, inPlayReducer } from './inPlaySlice';

/**
 * The first sport given is also the default tab: page(TENNIS, GOLF) opens on tennis.
 */
const page = (...sports: number[]): InPlayPage =>
  parseInPlayResponse(undefined, {
    layout: {
      cards: {},
      tabs: Object.fromEntries(sports.map((id) => [id, { id, title: `Sport ${id}` }])),
      tabsDisplayOrder: sports,
      defaultTab: String(sports[0]),
    },
    attachments: { markets: {}, competitions: {} },
  });

test('sports come and go while the live page is open; who follows one that has ended sees another', () => {
  const { TENNIS, BASKETBALL, GOLF } = EventTypeId;
  // Tab ids are text in the state but numbers in EventTypeId, so both are converted before
  // comparing.
  const tabsAndChoice = ({ tabs, selectedTab }: ReturnType<typeof inPlayReducer>) => [
    tabs.tabRecords.map(({ id }) => Number(id)),
    Number(selectedTab),
  ];
  const first = inPlayReducer(undefined, inPlayActions.receiveInPlayTabs(page(TENNIS, BASKETBALL)));
  const chosen = inPlayReducer(first, inPlayActions.selectTab(String(BASKETBALL)));
  const more = { ...page(TENNIS, BASKETBALL, GOLF), eventTypeId: BASKETBALL };
  const later = inPlayReducer(chosen, inPlayActions.receiveInPlayContent(more));
  expect(tabsAndChoice(later)).toEqual([[TENNIS, BASKETBALL, GOLF], BASKETBALL]);
  // The answer is for basketball but no longer lists it, so the choice falls back to the default,
  // tennis.
  const less = { ...page(TENNIS), eventTypeId: BASKETBALL };
  expect(tabsAndChoice(inPlayReducer(later, inPlayActions.receiveInPlayContent(less)))).toEqual([[TENNIS], TENNIS]);
});

test('recommended bets that come before the sports don’t take the place of the first sport', () => {
  const { TENNIS, BASKETBALL, PULSE } = EventTypeId;
  // Standing alone, the pulse tab gets selected without anyone choosing it. The sports that follow
  // must undo that.
  const early = inPlayReducer(undefined, inPlayActions.receivePulseTab('The Pulse'));
  const first = inPlayReducer(early, inPlayActions.receiveInPlayTabs(page(TENNIS, BASKETBALL)));
  expect(first.selectedTab).toBe(String(TENNIS));
  const chosen = inPlayReducer(first, inPlayActions.selectTab(String(PULSE)));
  // This time pulse was chosen with sports present, so it stays, although the new page doesn't
  // list it.
  expect(inPlayReducer(chosen, inPlayActions.receiveInPlayTabs(page(TENNIS))).selectedTab).toBe(String(PULSE));
});
