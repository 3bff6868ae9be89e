import { Activity, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { Status } from '#/services/betBuilder/experienceDocuments';
import { renderInApp } from '#/testing/renderInApp';
import { obpActions } from '../model/obpSlice';
import { EventStatusPoller } from './EventStatusPoller';

function Page() {
  const [isBuilder, setIsBuilder] = useState(false);
  return (
    <>
      <button onClick={() => setIsBuilder(!isBuilder)}>Turn</button>
      <Activity mode={isBuilder ? 'visible' : 'hidden'}>
        <EventStatusPoller selectedEventId="1" />
      </Activity>
    </>
  );
}

test('who comes back to a game keeps what has been learned of it meanwhile', async () => {
  const answerWith = (news: object) => ({ promise: Promise.resolve(news), cancelToken: { cancel: vi.fn() } });
  const getEventsStatusDelta = vi
    .fn(() => answerWith({}))
    .mockReturnValueOnce(answerWith({ 1: { status: Status.Suspended } }));
  const { screen, store } = await renderInApp(<Page />, {
    dependencies: {
      featureFlags: { get: () => undefined },
      methods: { [HostType.CHAPI]: { getEventsStatusDelta } },
    },
  });
  const turn = () => screen.getByRole('button', { name: 'Turn' }).click();
  const getStatus = () => store.getState().obp.experiencesV2[1]?.status;
  store.dispatch(obpActions.setInitialChapiExperience({ experience: { eventId: '1' } }));

  await turn();
  await expect.poll(getStatus).toBe(Status.Suspended);
  await turn();
  store.dispatch(obpActions.setLogicalClock({ eventId: '1', status: Status.Closed }));
  await turn();
  await expect.poll(() => getEventsStatusDelta.mock.calls.length).toBe(2);
  expect(getStatus()).toBe(Status.Closed);
});
