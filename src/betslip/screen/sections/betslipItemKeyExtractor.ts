/*
 * Turns each row of the betslip into a string key for the list that draws it. A switch on the
 * row's type picks the parts that tell it from its neighbours, and the exported function joins
 * them with dashes. A leg's place in the order stays out of its key, since a list takes a row with
 * a new key for a new row.
 */
import type { BetLeg } from '../../model/betslipTypes';
import type { BetslipItem } from './betslipItem';
import { VM } from './VM';

const runnerPart = ({ marketId, selectionId }: BetLeg) => `${marketId}.${selectionId}`;

function getKeyParts(item: BetslipItem): (string | number)[] {
  switch (item.type) {
    case VM.TrendingLegs:
      return ['trending-legs'];
    case VM.Selection:
      return [item.marketSelectionId];
    case VM.ParlayRunner: {
      // State and section are both in the key, but the sequence is not: when the first of three
      // legs goes, the other two keep their keys although their numbers change.
      const state = item.isInSuspendedSection ? 'suspended' : 'active';
      return [state, item.type, item.sectionName, runnerPart(item.runner)];
    }
    case VM.Separator:
      return ['separator', item.sectionName, item.isFullLength ? 'full' : 'partial', item.sequence];
    case VM.JoiningSeparator:
      return ['joining-separator', item.sectionName, item.sequence];
    case VM.SectionSpace: {
      // Several 'between' spaces in one section need different sequences, because those without
      // one fall back to 0 and would share a key.
      const place = item.position === 'between' ? ['between', item.sequence ?? 0] : [item.position];
      return ['section-space', item.sectionName, ...place];
    }
    case VM.SameGameParlayExpansion:
      return ['sgp-expansion', item.type, item.eventId];
    case VM.SameGameParlayDetails:
      return ['sgp-details', item.eventId];
    case VM.SameGameParlayPlusDetails:
      return ['sgp-plus-details', item.sectionName, item.eventId];
    case VM.SameGameParlayInputs:
      return ['sgp-inputs', item.eventId];
    case VM.SameGameParlayRunner:
      return ['sgp-runner', item.sectionName, runnerPart(item)];
    case VM.SameGameParlayRunnerConflict:
      return ['sgp-conflict', item.sectionName, runnerPart(item)];
    case VM.ConflictsCell:
      return ['conflicts', item.sectionName, item.eventId];
    case VM.BonusFunds:
      return ['bonus-funds'];
    case VM.BetFeeRow:
      return ['bet-fee', item.sectionName, item.betKey];
    case VM.OverviewAccessibilityLabel:
      return ['overview-accessibility', item.betslipContainerKey];
    case VM.SuspendedSelectionsMessage:
      return ['suspended-selections-message'];
    default:
      // With the type alone as key, a row that ends up here can stand in a list once at most.
      return [item.type];
  }
}

/** The same for an item that stays, whatever comes and goes around it: its row keeps what was typed there. */
export const betslipItemKeyExtractor = (item: BetslipItem): string => getKeyParts(item).join('-');
