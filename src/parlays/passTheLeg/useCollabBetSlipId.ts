import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { SharedBetListEntry } from '#/services/sharedBets/sharedBetsMethods';

/** A link names the group build. The customer's own list hands over what it knows of it. */
export interface GroupBuildParams {
  collabBetSlipId?: string;
  collabBetSlip?: SharedBetListEntry;
  /** Its number in that list. */
  groupBuildNumber?: number;
}

/** The group build that the screen is about; the empty text for none. */
export function useCollabBetSlipId(): string {
  const { collabBetSlipId, collabBetSlip } = useScreenRouteParams<GroupBuildParams>();
  return collabBetSlipId ?? collabBetSlip?.id ?? '';
}
