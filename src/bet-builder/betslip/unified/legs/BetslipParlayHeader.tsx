/*
 * Draws the heading of a same game parlay: icon, game and odds in one row, the selection count and
 * the time in the next. Whether the heading is joined to other rows decides its left side, and the
 * kind of section decides whether rewards appear below.
 */
import type { ReactNode } from 'react';
import { LegConnector } from '#/betslip/deletion/LegConnector';
import LocalisedString from '#/config/copy/LocalisedString';
import { BodyText, Box, Flex } from '#/design-system/talvora';
import type { ParlayHeaderRecord } from '../betslipRecords';
import { BetslipOdds } from '#/bet-builder/odds/BetslipOdds';
import { SGPMultiBetIcon } from '#/betslip/betCell/SGPMultiBetIcon';

interface BetslipParlayHeaderProps extends ParlayHeaderRecord {
  isFirstItem: boolean;
  /** The legs are joined to one bet. */
  isSummarySection: boolean;
  /**
   * Shown only outside summary sections, even when the header is joined as part of a multi parlay.
   */
  rewards?: ReactNode;
}

/** The game of a same game parlay, how many selections it has, and its price. */
export function BetslipParlayHeader(props: BetslipParlayHeaderProps) {
  const { eventName, formattedEventTime, selectionCount, betslipOddsProps, isMultiParlay, rewards } = props;
  const { isSummarySection, isFirstItem } = props;
  // Either reason is enough, so a header with isMultiParlay gets a connector in StraightBets too.
  // When joined, space2 sits left of the connector and the text has no left padding; otherwise the
  // text alone is set in by space4.
  const isJoined = isMultiParlay || isSummarySection;
  // The count needs a ternary: with `&&` a selectionCount of 0 would itself be rendered.
  return (
    <Flex bg="backgroundSurface" pr="space2" pl={isJoined ? 'space2' : 'space0'}>
      {isJoined && <LegConnector showTopJoiningLine={!isFirstItem} />}
      <Flex
        direction="column"
        flex={1}
        py="space2"
        pr="space3"
        pl={isJoined ? 'space0' : 'space4'}
        gap="space1"
        accessibilityRole="header"
      >
        <Flex align="center" gap="space2">
          <SGPMultiBetIcon betType="SGP" />
          <BodyText strong flex={1} numberOfLines={1}>
            {eventName}
          </BodyText>
          <BetslipOdds {...betslipOddsProps} />
        </Flex>
        <Flex justify="space-between" gap="space2">
          {selectionCount ? (
            <BodyText size="sm" flex={1} case="uppercase" color="contentSubtle">
              {LocalisedString(
                {
                  quantity: selectionCount,
                  one: 'betslip.betslip.SGP.selectionCount.one',
                  other: 'betslip.betslip.SGP.selectionCount.other',
                },
                { count: selectionCount },
              )}
            </BodyText>
          ) : null}
          <BodyText size="sm" case="uppercase" color="contentSubtle">
            {formattedEventTime}
          </BodyText>
        </Flex>
        {!isSummarySection && rewards ? (
          <Box pt="space2" testID="rewards-content">
            {rewards}
          </Box>
        ) : null}
      </Flex>
    </Flex>
  );
}
