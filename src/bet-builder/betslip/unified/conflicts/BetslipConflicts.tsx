import { WarningBox } from '#/betslip/notices/WarningBox';
import LocalisedString from '#/config/copy/LocalisedString';
import { Box } from '#/design-system/talvora';
import { type ConflictsRecord, ConflictType } from '../betslipRecords';
import { BetslipLeg } from '../legs/BetslipLeg';

/** The selections that the bet leaves out: they can't be combined with the others, or not be bet on at the moment. */
export function BetslipConflicts({ conflictType, legs }: ConflictsRecord) {
  if (legs.length === 0) return null;
  const isUncombinable = conflictType === ConflictType.Uncombinable;
  const message = isUncombinable ? 'betslip.betslip.uncombinableSelections' : 'betslip.betslip.unavailableSelections';
  return (
    <Box bg={isUncombinable ? 'systemWarningBackgroundSubtle' : 'backgroundSurface'}>
      <Box px="space2" pt="space2">
        <WarningBox icon="warningDiamond" text={LocalisedString(message)} />
      </Box>
      {legs.map((leg, index) => (
        <BetslipLeg
          key={leg.id}
          {...leg}
          hideJoiningLines
          isSuspended={!isUncombinable}
          uncombinable={isUncombinable}
          // They can't be bet on: what belongs to a bet is left out.
          betslipOddsProps={undefined}
          rewards={undefined}
          wagerInputProps={undefined}
          {...(isUncombinable && { positionInList: index + 1, listLength: legs.length })}
        />
      ))}
    </Box>
  );
}
