import { expect, test } from 'vitest';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { findTracker } from './findTracker';

const { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL } = EventTypeId;
const WNBA = 11295025;
const config = { features: { PlayerCards: true } };
const experiments = {
  football: { supportedCompetitions: [512770, 7] },
  basketball: { supportedCompetitions: [WNBA, 8] },
  configs: { datavizConfigs: [{ competitionIds: [8], config }] },
};

test.each([
  ['an unlisted league as that of its sport', BASKETBALL, 8, { sport: 'BASKET', comp: 'NBA', featuresConfig: config }],
  ['a league that is known by name', BASKETBALL, WNBA, { sport: 'BASKET', comp: 'WNBA', featuresConfig: undefined }],
  ['football', AMERICAN_FOOTBALL, 7, { sport: 'FOOTBALL', comp: 'NFL', featuresConfig: undefined }],
  ['no league that only the other sport’s experiment names', AMERICAN_FOOTBALL, 8, undefined],
  ['no other sport', BASEBALL, 8, undefined],
  ['no game without a competition', BASKETBALL, undefined, undefined],
])('our own tracker serves %s', (_name, eventTypeId, competitionId, tracker) => {
  expect(findTracker({ eventTypeId, competitionId }, experiments)).toEqual(tracker);
});

test('without experiments there is none', () => {
  const none = { football: false, basketball: false, configs: false } as const;
  expect(findTracker({ eventTypeId: BASKETBALL, competitionId: 8 }, none)).toBeUndefined();
});
