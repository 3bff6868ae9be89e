import type { RootState } from '../storeTypes';

/** Part by part: not every phone knows the ready-made styles. */
const LOGIN_TIME = { month: 'short', day: 'numeric', year: 'numeric', hour: 'numeric', minute: '2-digit' } as const;

/** When the customer was here before, as the dialogs say it; the empty text at the first visit. */
export function getLastLoginDateFormatted(state: RootState): string {
  const { priorSessionTime } = state.account.session;
  if (!priorSessionTime || Number.isNaN(Date.parse(priorSessionTime))) return '';
  return new Date(priorSessionTime).toLocaleString('en-US', LOGIN_TIME);
}
