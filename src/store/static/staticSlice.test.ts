import { expect, test } from 'vitest';
import type { EventType } from './stateJson';
import { staticActions, staticReducer } from './staticSlice';

test('the navigation data may come again and again, also with gaps: known sports stay', () => {
  const answer = (id: number, name?: string) =>
    staticActions.reduceNavDataSuccess({
      eventTypes: { [id]: { eventTypeId: id, name } as EventType },
      AZ_BETTING: [id],
    });
  const empty = staticActions.reduceNavDataSuccess({
    eventTypes: null,
    AZ_BETTING: null,
    QUICK_LINKS: null,
    OBP_CONTEXT: {},
  });
  const actions = [answer(1, 'Soccer'), answer(2, 'Tennis'), empty, answer(4), answer(3, 'Golf')];
  const state = actions.reduce(staticReducer, staticReducer(undefined, { type: '' }));
  expect([1, 2, 3].map((id) => state.eventTypes[id]?.mappedName)).toEqual(['Soccer', 'Tennis', 'Golf']);
  expect(state.obpMapping.supportedRouteTabs).toEqual({});
});
