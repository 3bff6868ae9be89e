import { expect, test } from 'vitest';
import { navigateRewardsSheet, type RewardsSheetEvent, type RewardsSheetStage } from './rewardsSheetNavigation';

/** Each event with the stage that it leads to, from a sheet that is closed. */
const ways: [what: string, way: [RewardsSheetEvent, RewardsSheetStage][]][] = [
  [
    'to how a reward works and back',
    [
      ['openRewards', 'RewardsOpen'],
      ['openInformation', 'RewardsClosing'],
      ['openInformation', 'InformationOpen'],
      ['closeAll', 'InformationOpen'],
      ['closeInformation', 'InformationClosing'],
      ['afterCloseInformation', 'RewardsOpen'],
    ],
  ],
  [
    'to the restrictions, back, and out of all sheets from there',
    [
      ['openRewards', 'RewardsOpen'],
      ['openRestrictions', 'RewardsClosing'],
      ['openRestrictions', 'RestrictionsOpen'],
      ['openRestrictions', 'RestrictionsOpen'],
      ['closeRestrictions', 'RestrictionsClosing'],
      ['afterCloseRestrictions', 'RewardsOpen'],
      ['openRestrictions', 'RewardsClosing'],
      ['openRestrictions', 'RestrictionsOpen'],
      ['closeAll', 'RestrictionsClosing'],
      ['closeAll', 'AllClosed'],
    ],
  ],
  [
    'out, and what a closed sheet ignores',
    [
      ['openInformation', 'AllClosed'],
      ['closeRewards', 'AllClosed'],
      ['openRewards', 'RewardsOpen'],
      ['afterCloseInformation', 'RewardsOpen'],
      ['closeRewards', 'RewardsClosing'],
      ['closeRewards', 'AllClosed'],
    ],
  ],
];

test.each(ways)('%s', (_what, way) => {
  let stage: RewardsSheetStage = 'AllClosed';
  for (const [event, expected] of way) {
    const next = navigateRewardsSheet({ stage }, event);
    expect(next).toEqual({ stage: expected, lastEvent: event });
    ({ stage } = next);
  }
});
