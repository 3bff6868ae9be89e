/** What is on screen, or about to be. Only one sheet is there at a time: the next one opens when the last has gone. */
export const ModalNavigationState = {
  REWARDS_DRAWER: 'REWARDS_DRAWER',
  OPENING_INFO: 'OPENING_INFO',
  INFO: 'INFO',
  OPENING_REWARDS_DRAWER: 'OPENING_REWARDS_DRAWER',
  /** The drawer shows the legs that an early win can be for. */
  EARLY_WIN: 'EARLY_WIN',
  /** The customer has left; the drawer is on its way down. */
  NONE: 'NONE',
} as const;
export type ModalNavigationState = (typeof ModalNavigationState)[keyof typeof ModalNavigationState];

export type DrawerEvent =
  | 'infoWanted'
  | 'drawerClosed'
  | 'infoLeft'
  | 'infoClosed'
  | 'legsWanted'
  | 'legsLeft'
  | 'drawerLeft';

const transitions: Record<ModalNavigationState, Partial<Record<DrawerEvent, ModalNavigationState>>> = {
  REWARDS_DRAWER: { infoWanted: 'OPENING_INFO', legsWanted: 'EARLY_WIN', drawerLeft: 'NONE' },
  OPENING_INFO: { drawerClosed: 'INFO' },
  INFO: { infoLeft: 'OPENING_REWARDS_DRAWER' },
  OPENING_REWARDS_DRAWER: { infoClosed: 'REWARDS_DRAWER' },
  EARLY_WIN: { legsLeft: 'REWARDS_DRAWER' },
  NONE: {},
};

/** What comes at another time changes nothing: a sheet on its way down still takes presses. */
export const navigateDrawer = (state: ModalNavigationState, event: DrawerEvent): ModalNavigationState =>
  transitions[state][event] ?? state;
