/*
 * Lists the legs that a bet leaves out under a single message. The conflict type chooses the
 * message, the background and the look of the legs; the legs and their deletion callbacks belong
 * to the caller.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { Box } from '#/design-system/talvora';
import { ConflictLeg, type ConflictLegRecord } from './ConflictLeg';
import { LegWarningMessage } from './LegWarningMessage';

export const ConflictType = { Uncombinable: 'Uncombinable', Unavailable: 'Unavailable' } as const;
export type ConflictType = (typeof ConflictType)[keyof typeof ConflictType];

interface BetslipConflictsProps {
  /**
   * Holds for the whole list, so legs of both types need two lists.
   */
  conflictType: ConflictType;
  legs: readonly ConflictLegRecord[];
}

/** The selections that the bet leaves out: they can't be combined with the others, or not be bet on at the moment. */
export function BetslipConflicts({ conflictType, legs }: BetslipConflictsProps) {
  // Otherwise the message would stand there with nothing below it.
  if (legs.length === 0) return null;
  // Uncombinable legs also get their place: the second of three becomes position 2 of 3.
  const isUncombinable = conflictType === ConflictType.Uncombinable;
  const message = isUncombinable ? 'betslip.betslip.uncombinableSelections' : 'betslip.betslip.unavailableSelections';
  return (
    <Box bg={isUncombinable ? 'systemWarningBackgroundSubtle' : 'backgroundSurface'}>
      <Box px="space2" pt="space2">
        <LegWarningMessage message={LocalisedString(message)} />
      </Box>
      {legs.map((leg, index) => (
        <ConflictLeg
          key={leg.id}
          {...leg}
          isSuspended={!isUncombinable}
          {...(isUncombinable && { positionInList: index + 1, listLength: legs.length })}
        />
      ))}
    </Box>
  );
}
