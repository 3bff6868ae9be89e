/*
 * Checks in a rendered app that a tab bar keeps its tabs and selection while rows are mounted and
 * unmounted, and that a link followed early is honoured. `Bars` prints the ids of the list's
 * items, so "bar Row b" means that the content of tab b stands under the bar. Requests stay open
 * until a test answers them, which lets it change the screen in between.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { DduiScreenProvider, useDduiScreenContext } from '../screenState/DduiScreenContext';
import { BaseTabBarComponent } from './BaseTabBarComponent';

/**
 * `deepLinkId` equals the id, so the param `tab: 'b'` names tab b, and the row's id shows whose
 * content is drawn.
 */
const tab = (id: string) => ({
  id,
  label: `Tab ${id}`,
  deepLinkId: id,
  content: [{ component: 'Text', id: `Row ${id}` }],
});

/** A list that recycles its rows: each press draws the bar at the next of these places. */
const places = [['list'], ['list', 'top'], ['top'], ['list', 'top'], [], ['top']];

/**
 * The place is the key, so a bar lives on through steps that both contain it. From step 0 to 2,
 * "list" is joined by "top" and then goes, while "top" stays.
 */
function Bars() {
  const { dispatch } = useStore();
  const [step, setStep] = useState(0);
  const rows = useDduiScreenContext().state.listData?.items ?? [];
  return (
    <>
      <button onClick={() => setStep(step + 1)}>Scroll</button>
      {places[step]?.map((place) => (
        <BaseTabBarComponent
          key={place}
          testID={place}
          index={0}
          routeName={RouteNames.HOME}
          dispatch={dispatch}
          dataDrivenUiKey="home"
          endpoint="/tabs"
          pollingInterval={60}
          maxRequestRetryAttempts={0}
          retryDelayInMs={0}
        />
      ))}
      <p>{rows.map(({ id }) => id).join(' ')}</p>
    </>
  );
}

test('a list may draw the bar anew at any time: its tabs come, and the customer stays on theirs', async () => {
  // Holds the resolver of the latest request; each new fetch replaces it.
  let answer = (_tabs: object) => {};
  const fetch = () => ({ promise: new Promise((resolve) => (answer = resolve)) });
  const { screen } = await renderInApp(
    <OnlyScreen params={{ tab: 'b' }}>
      <DduiScreenProvider routeName={RouteNames.HOME} items={[{ component: 'TabBar', id: 'bar' }]}>
        <Bars />
      </DduiScreenProvider>
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        methods: { [HostType.GATEWAY_BASE_URL]: { getDataDrivenContent: { fetch } } },
      },
    },
  );
  const scroll = () => screen.getByRole('button', { name: 'Scroll' }).click();
  // After two steps the bar that was there when the request began is gone and only "top" is left,
  // which has to receive the answer all the same.
  await scroll();
  await scroll();
  answer({ tabs: [tab('a'), tab('b')] });
  // Tab a is first in the answer, so b can be open only because of the screen's params.
  await expect.element(screen.getByText('bar Row b')).toBeVisible();

  await screen.getByText('Tab a').click();
  await expect.element(screen.getByText('bar Row a')).toBeVisible();
  // Brings "list" back beside "top". No new answer is given, so the newcomer has to show the tabs
  // already in the shared state.
  await scroll();
  await expect.element(screen.getByTestId('list')).toBeVisible();
  await expect.element(screen.getByText('bar Row a')).toBeVisible();

  // Passes through the step without bars, so the one drawn next starts with no other beside it.
  await scroll();
  await scroll();
  answer({ tabs: [tab('a'), tab('b')] });
  // The params still name b: the customer's own choice has to win over the link.
  await expect.element(screen.getByText('bar Row a')).toBeVisible();
});

/**
 * The params start empty and gain the tab on a press, while the provider and its bars stay
 * mounted.
 */
function Page() {
  const [params, setParams] = useState({});
  return (
    <NavigationRouteContext value={{ key: 'home', name: RouteNames.HOME, params }}>
      <button onClick={() => setParams({ tab: 'b' })}>Follow a link</button>
      <DduiScreenProvider routeName={RouteNames.HOME} items={[{ component: 'TabBar', id: 'bar' }]}>
        <Bars />
      </DduiScreenProvider>
    </NavigationRouteContext>
  );
}

test('a link that comes before the tabs opens the one that it names', async () => {
  // Collects each resolver, so the test doesn't depend on how many requests are made.
  const answers: ((tabs: object) => void)[] = [];
  const fetch = () => ({ promise: new Promise<object>((resolve) => void answers.push(resolve)) });
  const { screen } = await renderInApp(<Page />, {
    dependencies: {
      featureFlags: createTestFlags(),
      methods: { [HostType.GATEWAY_BASE_URL]: { getDataDrivenContent: { fetch } } },
    },
  });
  // Comes before any answer, when there is no tab yet that the link could select.
  await screen.getByText('Follow a link').click();
  // Requests from before and after the link get the same list, and b has to open whichever of them
  // is used.
  for (const answer of answers) answer({ tabs: [tab('a'), tab('b')] });
  await expect.element(screen.getByText('bar Row b')).toBeVisible();
});
