/*
 * Runs the poller in a rendered app with a stubbed service and watches the store. One test hides
 * and shows it again to see that news already applied isn't applied twice. The other puts three
 * games on the betslip and checks which of them are requested again.
 */
import { Activity, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Status } from '#/services/betBuilder/experienceDocuments';
import { renderInApp } from '#/testing/renderInApp';
import { obpActions } from '../model/obpSlice';
import { INITIAL_OBP_STATE } from '../model/obpState';
import { EventStatusPoller } from './EventStatusPoller';

/**
 * A hidden Activity keeps the poller's state but takes down its effects, which is how a page left
 * and reopened behaves. It starts hidden, so the first turn shows it.
 */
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
  // The suspension is answered once and each later poll brings nothing, so after the return only
  // the old answer could overwrite the store.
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
  // The poller asks only about games found in experiencesV2; without this entry it would never
  // poll.
  store.dispatch(obpActions.setInitialChapiExperience({ experience: { eventId: '1' } }));

  await turn();
  await expect.poll(getStatus).toBe(Status.Suspended);
  await turn();
  store.dispatch(obpActions.setLogicalClock({ eventId: '1', status: Status.Closed }));
  await turn();
  // The second call shows that the poller is running again. Checking the status before it could
  // pass merely because nothing had happened yet.
  await expect.poll(() => getEventsStatusDelta.mock.calls.length).toBe(2);
  expect(getStatus()).toBe(Status.Closed);
});

test('a game on the betslip is asked for anew until it has begun, also where no clock says that it has', async () => {
  const answerWith = (answer: object) => ({ promise: Promise.resolve(answer), cancelToken: { cancel: vi.fn() } });
  // The start is a string of milliseconds, as isOverdue turns it into a number. With -1 hours the
  // game should have begun an hour ago.
  const startOf = (eventId: string, hours: number, inPlay = false) => ({
    eventId,
    inPlay,
    startTime: String(Date.now() + hours * 3_600_000),
  });
  // Game 1 is overdue and not in play, and gets no clock from the service. Game 2 starts in an
  // hour but its structure moves. Game 3 moves too, yet is already in play.
  const late = startOf('1', -1);
  const leftByCustomer = { ...startOf('2', 1), content: {} };
  const getInitialExperience = vi.fn(({ eventId }) => answerWith({ experience: { ...late, eventId, inPlay: true } }));
  const moved = { logicalClock: { structure: 1 } };
  // No event is selected, so interest comes from the choices alone: a, b and c belong to games 1,
  // 2 and 3.
  const { store } = await renderInApp(<EventStatusPoller />, {
    state: {
      obp: {
        ...INITIAL_OBP_STATE,
        storeKey: 'all',
        selectedChoices: { all: ['a', 'b', 'c'] },
        choices: Object.fromEntries(['a', 'b', 'c'].map((id, index) => [id, { id, sportexEventId: index + 1 }])),
        experiencesV2: Object.fromEntries(
          [late, leftByCustomer, startOf('3', -1, true)].map((experience) => [
            experience.eventId,
            { kelvora: { state: {}, cardGroups: {}, experience } },
          ]),
        ),
      } as never,
    },
    dependencies: {
      featureFlags: { get: (flag: string) => flag === Flag.ZEP_ENABLE_CHAPI_STRUCTURE_CHANGE },
      methods: {
        [HostType.CHAPI]: { getEventsStatusDelta: () => answerWith({ 2: moved, 3: moved }), getInitialExperience },
      },
    },
  });
  await expect.poll(() => store.getState().obp.experiencesV2[1]?.kelvora.experience?.inPlay).toBe(true);
  // Once game 3 has its clock, its news has been handled, so its absence from the calls below
  // means it was passed over and not merely late.
  await expect.poll(() => store.getState().obp.experiencesV2[3]?.logicalClock).toEqual({ structure: 1 });
  // Game 1 is asked for by the overdue check, game 2 because of its clock.
  expect(getInitialExperience.mock.calls).toEqual([[{ eventId: '1' }], [{ eventId: '2' }]]);
});
