import type { MyBetDetails, MyBetLeg } from '#/services/documents/myBetRecords';
import type { SelectionReference } from './rows/rowTypes';

const singleUseCompetitions = ['quorvel acquisition offer', 'quorvel special offer'];

/** Offers that each customer gets once. */
export const isSingleUseCompetition = (competitionName: string | null | undefined) =>
  singleUseCompetitions.includes((competitionName ?? '').toLowerCase());

export const hasBlockedCompetitions = ({ legs }: Pick<MyBetDetails, 'legs'>) =>
  legs.some(({ parts }) => parts.some(({ competitionName }) => isSingleUseCompetition(competitionName)));

/** What of a bet can be bet on once more, under the ids by which its markets are found again. */
export const buildReuseSelections = (
  _isSettled: boolean | undefined,
  legs: readonly MyBetLeg[] | undefined,
): SelectionReference[] =>
  (legs ?? []).flatMap(({ parts }) =>
    parts.flatMap(({ result, externalMarketId, competitionName, selectionId }) =>
      !result && externalMarketId && competitionName && !isSingleUseCompetition(competitionName)
        ? [{ marketId: externalMarketId, selectionId: selectionId ?? 0 }]
        : [],
    ),
  );

export const buildAddToBetslip = (legs: readonly MyBetLeg[]): SelectionReference[] =>
  legs.flatMap(({ parts }) => parts.map(({ marketId = '', selectionId = 0 }) => ({ marketId, selectionId })));
