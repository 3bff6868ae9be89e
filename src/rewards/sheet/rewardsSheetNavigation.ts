/** The rewards sheet and the two that open from its cards take turns: each waits until the one before has gone. */
export type RewardsSheetStage =
  | 'AllClosed'
  | 'RewardsOpen'
  | 'RewardsClosing'
  | 'InformationOpen'
  | 'InformationClosing'
  | 'RestrictionsOpen'
  | 'RestrictionsClosing';

export type RewardsSheetEvent =
  | 'openRewards'
  | 'closeRewards'
  | 'closeAll'
  | 'openInformation'
  | 'closeInformation'
  | 'afterCloseInformation'
  | 'openRestrictions'
  | 'closeRestrictions'
  | 'afterCloseRestrictions';

const transitions: Readonly<Record<RewardsSheetStage, Partial<Record<RewardsSheetEvent, RewardsSheetStage>>>> = {
  AllClosed: { openRewards: 'RewardsOpen' },
  RewardsOpen: {
    openInformation: 'RewardsClosing',
    openRestrictions: 'RewardsClosing',
    closeRewards: 'RewardsClosing',
    closeAll: 'RewardsClosing',
  },
  RewardsClosing: {
    openInformation: 'InformationOpen',
    openRestrictions: 'RestrictionsOpen',
    closeRewards: 'AllClosed',
    closeAll: 'AllClosed',
  },
  InformationOpen: { closeInformation: 'InformationClosing' },
  InformationClosing: { afterCloseInformation: 'RewardsOpen' },
  RestrictionsOpen: { closeRestrictions: 'RestrictionsClosing', closeAll: 'RestrictionsClosing' },
  RestrictionsClosing: { afterCloseRestrictions: 'RewardsOpen', closeAll: 'AllClosed' },
};

export interface RewardsSheetNavigation {
  stage: RewardsSheetStage;
  /** What was asked for last, also when it changed nothing. */
  lastEvent?: RewardsSheetEvent;
}

export const navigateRewardsSheet = (
  { stage }: RewardsSheetNavigation,
  event: RewardsSheetEvent,
): RewardsSheetNavigation => ({ stage: transitions[stage][event] ?? stage, lastEvent: event });
