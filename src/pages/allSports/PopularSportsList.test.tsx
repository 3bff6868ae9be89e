/*
 * Presses an ordinary popular link and then the assistant's, and expects a single event about the
 * assistant.
 */
import { expect, test } from 'vitest';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { PopularSportsList } from './PopularSportsList';

test('analytics learn when the betting assistant is opened from among the popular links', async () => {
  // The key is what marks a link as the assistant's; an ordinary link goes without one.
  const link = (id: number, title: string, url: string, key?: string) =>
    ({ id, linkType: 'EXTERNAL', linkIdentifier: { url, options: { title } }, key }) as const;
  const { screen, log } = await renderInApp(
    <PopularSportsList
      popularSports={[link(1, 'Refer', '/refer'), link(101, 'ZibAI', `/${RouteNames.ZIB_AI}`, 'zib-pop-nav')]}
    />,
  );
  await screen.getByText('Refer').click();
  await screen.getByText('ZibAI').click();
  // Presses may log other events as well, so the calls are narrowed to this name. Comparing the
  // whole list then also proves that the first link added none.
  const opened = log.mock.calls.filter(([name]) => name === EventNames.ZIB_OPENED);
  expect(opened).toEqual([[EventNames.ZIB_OPENED, { Module: 'popular', 'Event Label': 'zib_ai' }]]);
});
