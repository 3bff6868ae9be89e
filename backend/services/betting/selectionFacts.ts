/*
 * Collects the descriptive fields of one selection for the lists that show bets. It works from the
 * market and parent that the bet part carries, and looks up the competition name in the world.
 * Pictures stand apart from the facts, so that a caller can spread the facts into its answer and
 * name the pictures itself.
 */
import { AVB_EVENT, OUTRIGHT_EVENT } from '#/services/documents/content';
import type { BetPart } from '../../world/book/bookTypes.ts';
import { isEvent } from '../../world/parents.ts';
import type { World } from '../../world/worldTypes.ts';
import { availabilityOf, leagueCodeOf } from '../live/leagues.ts';
import { describeRunner } from '../wire/markets.ts';

/** What lists of bets show of a selection, also when its event is long over. */
export function describeSelection(world: World, { market, parent, selectionId, handicap }: BetPart) {
  // May be undefined when the market no longer has the selection. The name and pictures are then
  // missing, and the other facts still come through.
  const runner = market.runners.find((candidate) => candidate.selectionId === selectionId);
  const { logo, secondaryLogo } = (runner && describeRunner(runner, parent)) ?? {};
  // A parent that isn't an event, or no parent at all, makes the selection an outright: it is
  // never in play and has no score.
  const event = isEvent(parent) ? parent : undefined;
  const isTotal = runner?.side === 'over' || runner?.side === 'under';
  return {
    pictures: { logo, secondaryLogo },
    isTotal,
    facts: {
      marketId: market.marketId,
      externalMarketId: market.marketId,
      marketLevel: event ? AVB_EVENT : OUTRIGHT_EVENT,
      marketType: market.marketType,
      eventMarketDescription: market.marketName,
      selectionId,
      selectionName: runner?.name,
      handicap,
      ...(isTotal && { overOrUnder: runner.side === 'over' ? 'OVER' : 'UNDER' }),
      eventDescription: parent?.name,
      eventTypeId: parent?.eventTypeId,
      competitionId: parent?.competitionId,
      competitionName: parent && world.competitions.get(parent.competitionId)?.name,
      comp: parent && leagueCodeOf(parent),
      startTime: parent?.openDate,
      inPlay: event?.phase === 'live',
      isScoreAvailable: event !== undefined && availabilityOf(event).isScoreAvailable,
    },
  };
}
