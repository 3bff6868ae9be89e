/** How far an event is; services write it in any letter case. */
export const EventStatus = {
  LIVE: 'inprogress',
  NOT_STARTED: 'notstarted',
  SCHEDULED: 'scheduled',
  COMPLETE: 'complete',
  FINISHED: 'finished',
} as const;

const over: readonly (string | undefined)[] = [EventStatus.COMPLETE, EventStatus.FINISHED];

export const isOver = (status: string | undefined) => over.includes(status?.toLowerCase());
