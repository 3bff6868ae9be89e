/*
 * Draws one selection with its connector, odds, event line, rewards and stake, and removes it in
 * two steps. A press only sets isDeleted, which starts the wrapper's deletion; the owner hears of
 * it through onDeleteLeg when the wrapper calls onCompletion. If the owner dropped the leg before
 * that, the row would vanish without finishing its slide-out.
 */
import { useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { BodyText, Box, Flex } from '#/design-system/talvora';
import { AnimatedDeletionWrapper } from '#/betslip/deletion/AnimatedDeletionWrapper';
import { LegConnector } from '#/betslip/deletion/LegConnector';
import type { LegRecord } from '../betslipRecords';
import { BetslipOdds } from '#/bet-builder/odds/BetslipOdds';
import { StakeRow } from './StakeRow';

const SLIDE_OUT_MS = 300;

interface BetslipLegProps extends LegRecord {
  /** The leg stands alone. */
  hideJoiningLines?: boolean;
  /** Its place among legs that exclude each other, from 1. */
  positionInList?: number;
  listLength?: number;
}

/**
 * The right-hand side holds one thing at most: the suspended mark wins over the odds, and without
 * either the description has the row to itself.
 */
function LegDetails({ description, isSuspended, betslipOddsProps }: LegRecord) {
  return (
    <Flex justify="space-between" align="flex-start" gap="space2">
      <BodyText strong flex={1} color={isSuspended ? 'contentDisabled' : 'contentDefault'}>
        {description}
      </BodyText>
      {isSuspended ? (
        <BodyText size="sm" strong case="uppercase" color="systemWarningContentAccent">
          {LocalisedString('betslip.betslip.leg.suspended')}
        </BodyText>
      ) : (
        betslipOddsProps && <BetslipOdds {...betslipOddsProps} />
      )}
    </Flex>
  );
}

function EventDetails({ eventName, formattedEventTime, isSuspended }: LegRecord) {
  if (!eventName && !formattedEventTime) return null;
  return (
    <Flex justify="space-between" align="center" gap="space2">
      <BodyText size="sm" flex={1} numberOfLines={1} color={isSuspended ? 'contentDisabled' : 'contentDefault'}>
        {eventName}
      </BodyText>
      <BodyText size="sm" case="uppercase" color={isSuspended ? 'contentDisabled' : 'contentSubtle'}>
        {formattedEventTime}
      </BodyText>
    </Flex>
  );
}

/** One selection of a betslip, and the ways to remove it. */
export function BetslipLeg(leg: BetslipLegProps) {
  // Only the identity fields go back through onDeleteLeg, so the owner gets its own status again
  // but none of the display props.
  const { id, sportexEventId, rampEventId, description, status, onDeleteLeg } = leg;
  const { hideJoiningLines = false, isFirstItem, isLastItem, positionInList, listLength } = leg;
  // Nothing here sets it back to false, so a leg that the owner keeps under the same key stays in
  // its deleted state.
  const [isDeleted, setIsDeleted] = useState(false);
  // Positions start at 1, so testing for truthiness loses no real place. Position 2 of 2 for Foxes
  // reads "Selection 2 of 2: Foxes", and the box around the details then becomes one accessible
  // element with that label.
  const place =
    positionInList && listLength
      ? LocalisedString('betslip.accessibility.summary.leg.label', { positionInList, listLength, description })
      : undefined;
  // On Android a middle leg passes true as the wrapper's isLastItem, but its bottom joining line
  // still follows the leg's own isLastItem.
  return (
    <AnimatedDeletionWrapper
      delete={isDeleted}
      // Android doesn't close the gap of a bet's legs smoothly: there the rows below move up at once.
      isLastItem={isLastItem || isAndroidDevice}
      slideOutInMs={SLIDE_OUT_MS}
      onCompletion={() => onDeleteLeg?.({ id, sportexEventId, rampEventId, description, status })}
    >
      <Flex
        bg={leg.uncombinable ? 'systemWarningBackgroundSubtle' : 'backgroundSurface'}
        px="space2"
        testID="betslip-leg"
      >
        <LegConnector
          accessibilityLabel={LocalisedString('betslip.accessibility.summary.leg.delete', { description })}
          onDelete={() => setIsDeleted(true)}
          showTopJoiningLine={!hideJoiningLines && !isFirstItem}
          showBottomJoiningLine={!hideJoiningLines && !isLastItem}
        />
        <Flex direction="column" flex={1} py="space2" pr="space2" gap="space2">
          <Box accessible={place !== undefined} accessibilityLabel={place} gap="space1">
            <LegDetails {...leg} />
            <EventDetails {...leg} />
          </Box>
          {leg.rewards}
          <StakeRow wagerInputProps={leg.wagerInputProps} toWinInputProps={leg.toWinInputProps} />
        </Flex>
      </Flex>
    </AnimatedDeletionWrapper>
  );
}
