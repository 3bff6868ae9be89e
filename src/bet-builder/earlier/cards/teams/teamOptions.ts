import type { TeamDescription } from '#/services/betBuilder/graphExperience';

/** An option stands for one team, or for several together. */
export const getSelectedTeamOption = (
  teams: Readonly<Record<string, TeamDescription>>,
  selectedIds: readonly string[] = [],
): TeamDescription | undefined =>
  selectedIds.length === 0
    ? undefined
    : Object.values(teams).find(
        ({ compositeIds }) =>
          compositeIds?.length === selectedIds.length && compositeIds.every((id) => selectedIds.includes(id)),
      );
